namespace Game;

/// <summary>Shows a badge while there is news for it.</summary>
public sealed partial class NotificationListener : Component
{
    public ID notificationEventToListen;
    public NotificationType notificationType;
    /// <summary>None stands for the green one.</summary>
    public LoadedImageId notificationImage;
    /// <summary>Added to the scale of a badge with a text.</summary>
    public Vector3 notificationScaleDiff;
    public string arg = "";
    /// <summary>The badge hangs there, or on the listener's own rectangle.</summary>
    public UiRect? targetObject;
    public bool destroyNotificationOnClick;
    public bool destroyNotificationOnDisable;

    /// <summary>True when the listener has taken the news.</summary>
    public bool handleAndRemoveNotification(NotificationEventRecord notification) => NotYet.Answer(false);
    public void removeNotificationObject() => NotYet.Say();
    /// <summary>Buttons call it by name.</summary>
    public void parentObjectClicked() => NotYet.Say();
}
