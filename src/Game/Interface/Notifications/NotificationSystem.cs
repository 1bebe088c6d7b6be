namespace Game;

/// <summary>
/// Brings news to the badges that listen for them. What nobody takes waits for the next listener. Nothing in the game
/// brings news yet.
/// </summary>
public sealed partial class NotificationSystem : Component
{
    private readonly List<NotificationEventRecord> pendingNotifications = [];
    private readonly List<NotificationListener> listeners = [];
    private int lastNotificationID;

    public static NotificationSystem? instance { get; private set; }

    /// <summary>Takes a listener in, and offers it the newest of what waits first.</summary>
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

    /// <summary>Takes back one registration of the listener.</summary>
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
