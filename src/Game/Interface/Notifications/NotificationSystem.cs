namespace Game;

/// <summary>Brings news to the badges that listen for them. What nobody takes waits for the next listener.</summary>
public sealed class NotificationSystem : Component
{
    private readonly List<NotificationEventRecord> pendingNotifications = [];
    private readonly List<NotificationListener> listeners = [];
    private int lastNotificationID;

    public static NotificationSystem? instance { get; private set; }

    public void registerNotificationEvent(ID notificationEvent, bool canHaveMultipleListeners, string? arg, string? arg2,
        bool replaceExisting)
    {
        NotificationEventRecord news = new(++lastNotificationID, notificationEvent, canHaveMultipleListeners, arg, arg2);
        if (Deliver(news)) return;
        int same = replaceExisting ? pendingNotifications.FindIndex(pending => IsAbout(pending, notificationEvent, arg)) : -1;
        if (same >= 0) pendingNotifications[same] = news;
        else pendingNotifications.Add(news);
    }

    /// <summary>Takes back the last badge for it, or all, and what still waits if that is wanted.</summary>
    public void destroyNotificationObjectWithEvent(ID notificationEvent, string? arg, bool removePending, bool removeAll)
    {
        for (int i = listeners.Count - 1; i >= 0; i--)
        {
            if (!Hears(listeners[i], notificationEvent, arg)) continue;
            listeners[i].removeNotificationObject();
            if (!removeAll) break;
        }
        for (int i = pendingNotifications.Count - 1; removePending && i >= 0; i--)
        {
            if (!IsAbout(pendingNotifications[i], notificationEvent, arg)) continue;
            pendingNotifications.RemoveAt(i);
            if (!removeAll) break;
        }
    }

    /// <summary>Offers the newest of what waits first.</summary>
    public void registerNotificationListener(NotificationListener listener)
    {
        listeners.Add(listener);
        for (int i = pendingNotifications.Count - 1; i >= 0; i--)
        {
            NotificationEventRecord news = pendingNotifications[i];
            if (!Hears(listener, news.notificationEvent, news.arg) || !listener.handleAndRemoveNotification(news)
                || news.canHaveMultipleListeners) continue;
            pendingNotifications.RemoveAt(i);
            break;
        }
    }

    /// <summary>Once for each time that it was registered.</summary>
    public void removeNotificationListener(NotificationListener listener)
    {
        int last = listeners.FindLastIndex(known => ReferenceEquals(known, listener));
        if (last >= 0) listeners.RemoveAt(last);
    }

    protected override void OnCreate() => instance = this;

    /// <summary>False when the news is to wait.</summary>
    private bool Deliver(NotificationEventRecord news)
    {
        bool taken = false, refused = false;
        for (int i = 0; i < listeners.Count; i++)
        {
            if (!Hears(listeners[i], news.notificationEvent, news.arg)) continue;
            if (listeners[i].handleAndRemoveNotification(news)) taken = true;
            else refused = true;
            if (!news.canHaveMultipleListeners) break;
        }
        return taken && !refused;
    }

    private static bool Hears(NotificationListener listener, ID notificationEvent, string? arg) =>
        listener.notificationEventToListen == notificationEvent && listener.arg == arg;

    private static bool IsAbout(NotificationEventRecord news, ID notificationEvent, string? arg) =>
        news.notificationEvent == notificationEvent && news.arg == arg;
}
