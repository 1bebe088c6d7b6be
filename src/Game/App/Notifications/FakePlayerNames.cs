/*
 * Keeps the session's notifications, numbers them, and has the panels refreshed when one is added.
 * Entries are found again by their id, not as objects. The sample methods build an entry each and
 * send it through AddNotification like any other.
 */
namespace Game;

/// <summary>The notifications of this session, with made-up players who send some of them. Nothing in the game adds any yet.</summary>
public sealed class FakePlayerNames
{
    private static readonly string[] randomNames =
    [
        "Mila", "Pepperjack", "Otto77", "Kite_Runner", "Sanna", "MossyBoots", "Theo", "Quillfeather", "Jun", "BellTower9", "Ines",
        "Puddle", "Cobbler",
    ];

    /// <summary>
    /// Only counts up, so the id of a removed entry is not given out again.
    /// </summary>
    private int nextNotificationId;

    public List<NotificationLogEntry> listNotifications { get; } = new(5);
    public List<NotificationLogEntry> unClaimedItems { get; } = [];
    public NotificationLogEntry? activeNotification { get; set; }

    public void AddNotification(NotificationLogEntry entry)
    {
        // Replaces whatever id the entry had. One object added twice stands in the list twice
        // under its latest id, and a removal takes out only the first.
        entry.id = nextNotificationId++;
        listNotifications.Add(entry);
        GUIPanels.instance.Live()?.UpdateAllGUIPanelsData(PanelUpdateKind.Notification);
    }

    /// <summary>Removes the entry of that id from the game's log, whichever log is asked.</summary>
    public void RemoveNotification(NotificationLogEntry entry)
    {
        FakePlayerNames log = Main.instance.Live()?.notificationLog ?? this;
        int at = log.listNotifications.FindIndex(other => other.id == entry.id);
        if (at >= 0) log.listNotifications.RemoveAt(at);
        // Cleared even if the entry was not found or another one was active.
        log.activeNotification = null;
    }

    /// <summary>
    /// Relies on Range leaving out its upper bound; the length itself is no valid index.
    /// </summary>
    public string GetRandomName() => randomNames[Rng.Shared.Range(0, randomNames.Length)];

    public void AddServerNotificationSample() => AddNotification(new NotificationLogEntry
    {
        type = NotificationLogType.ServerNotification, title = "Notification", fullText = "Server room is running bit hot.",
    });

    public void AddFriendRequestSample() => AddNotification(new NotificationLogEntry
    {
        type = NotificationLogType.FriendRequest, title = "Friend invite", fullText = GetRandomName() + " added you as a friend.",
    });
}
