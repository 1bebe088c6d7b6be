// Nothing in the game calls these yet.
namespace Game;

public sealed partial class NotificationListener
{
    /// <summary>Buttons can call this by its name.</summary>
    public void parentObjectClicked()
    {
        if (destroyNotificationOnClick && badge != null) removeNotificationObject();
    }

    public void setNotificationVisible() => SetVisible(true);
    public void hideNotification() => SetVisible(false);
}
