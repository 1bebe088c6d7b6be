/*
 * Publishes the component through the static instance, which OnCreate sets; it is null until then,
 * and a later creation replaces it. The registering, removing and destroying calls hand over to
 * NotYet.Say and touch no state here.
 */
namespace Game;

/// <summary>Brings events to the badges that listen for them.</summary>
public sealed partial class NotificationSystem : Component
{
    public static NotificationSystem? instance { get; private set; }

    public void registerNotificationEvent(ID notificationEvent, bool canHaveMultipleListeners, string? arg, string? arg2,
        bool replaceExisting) =>
        NotYet.Say();
    public void destroyNotificationObjectWithEvent(ID notificationEvent, string? arg, bool removePending, bool removeAll) =>
        NotYet.Say();
    public void registerNotificationListener(NotificationListener listener) => NotYet.Say();
    public void removeNotificationListener(NotificationListener listener) => NotYet.Say();

    protected override void OnCreate() => instance = this;
}
