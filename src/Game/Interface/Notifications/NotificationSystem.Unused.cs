// Nothing in the game calls these yet.
namespace Game;

public sealed partial class NotificationSystem
{
    public void registerNotificationEvent(ID notificationEvent, bool canHaveMultipleListeners, string? arg, string? arg2,
        bool replaceExisting)
    {
        NotificationEventRecord news = new(++lastNotificationID, notificationEvent, canHaveMultipleListeners, arg, arg2);
        if (Deliver(news)) return;
        int same = replaceExisting ? pendingNotifications.FindIndex(pending => IsAbout(pending, notificationEvent, arg)) : -1;
        if (same >= 0) pendingNotifications[same] = news;
        else pendingNotifications.Add(news);
    }

    /// <summary>
    /// Takes back the last badge for an action, or all, and with <paramref name="removePending"/> the news that still waits.
    /// </summary>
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
}
