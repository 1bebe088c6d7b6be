namespace Game;

/// <summary>Shows a badge while there is news for it. No panel has one yet.</summary>
public sealed partial class NotificationListener : Component
{
    private const string Badge = "Prefabs/GUI/NotificationObject";
    private const int UpperRight = 2;

    public ID notificationEventToListen;
    public NotificationType notificationType;
    /// <summary>The picture of the badge; none stands for the green one.</summary>
    public LoadedImageId notificationImage;
    /// <summary>Added to the scale of a badge with a text.</summary>
    public Vector3 notificationScaleDiff;
    public string arg = "";
    /// <summary>Where the badge hangs; the listener's own rectangle when none is set.</summary>
    public UiRect? targetObject;
    public bool destroyNotificationOnClick;
    public bool destroyNotificationOnDisable;

    private NotificationEventRecord? current;
    private Node? badge;

    /// <summary>True when the listener has taken the news, whether or not it can show it.</summary>
    public bool handleAndRemoveNotification(NotificationEventRecord notification)
    {
        if (this != null && Enabled && !(current is not null && current.arg == notification.arg && current.arg2 == notification.arg2))
        {
            current = notification;
            ShowBadge();
        }
        return true;
    }

    public void removeNotificationObject()
    {
        if (current is null) return;
        RemoveBadge();
        current = null;
    }

    protected override void OnCreate()
    {
        if (targetObject == null) targetObject = Node.Get<UiRect>();
    }

    protected override void OnEnable() => NotificationSystem.instance.Live()?.registerNotificationListener(this);
    protected override void OnStart() => NotificationSystem.instance.Live()?.registerNotificationListener(this);
    protected override void OnDisable() => Leave();

    protected override void OnDestroy()
    {
        if (Node.Active) Leave();
    }

    private void Leave()
    {
        NotificationSystem.instance.Live()?.removeNotificationListener(this);
        if (destroyNotificationOnDisable) removeNotificationObject();
    }

    private void ShowBadge()
    {
        bool had = badge != null;
        RemoveBadge();
        LoadedImageId image = notificationImage == LoadedImageId.None ? LoadedImageId.GreenIndicator : notificationImage;
        if (notificationType == NotificationType.EXCLAMATION_MARK) badge = MakeBadge(image);
        if (notificationType != NotificationType.AVAILABLE_COUNT) return;

        string? text = current!.arg2;
        if (text == "!") image = LoadedImageId.YellowIndicator;
        else if (!int.TryParse(text, NumberStyles.Integer, CultureInfo.InvariantCulture, out int count)) return;
        else if (count < 1)
        {
            if (destroyNotificationOnClick && had) current = null;
            return;
        }
        badge = MakeBadge(image);
        if (badge == null) return;
        badge.LocalScale += notificationScaleDiff;
        badge.Child(0).Get<UiText>()!.Text = text!;
    }

    private Node? MakeBadge(LoadedImageId image) =>
        Tools.addNotificationObject(Badge, targetObject!, UpperRight, ResLoad.GetLoadedImage(image));

    private void RemoveBadge()
    {
        Tools.Destroy(badge);
        badge = null;
    }

    private void SetVisible(bool visible)
    {
        if (badge != null) badge.Active = visible;
    }
}
