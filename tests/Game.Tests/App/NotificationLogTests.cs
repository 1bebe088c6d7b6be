/*
 * Tests that a notification log gives out ids from 0 and removes entries by them.
 */
namespace Game.Tests;

public sealed class NotificationLogTests
{
    [Fact]
    public void Removing_goes_by_id_and_ends_what_is_shown()
    {
        using TestHost host = new();
        FakePlayerNames log = new();
        NotificationLogEntry twice = new();
        log.AddNotification(new NotificationLogEntry());
        log.AddNotification(twice);
        log.AddNotification(twice);
        log.activeNotification = twice;

        log.RemoveNotification(twice);
        // The same object was added twice and carries the later id, 2. Removal takes one of its
        // two places.
        Assert.Equal([0, 2], log.listNotifications.Select(entry => entry.id));
        Assert.Null(log.activeNotification);

        log.activeNotification = twice;
        // An unknown id removes nothing, yet still ends the active notification.
        log.RemoveNotification(new NotificationLogEntry { id = 99 });
        Assert.Equal(2, log.listNotifications.Count);
        Assert.Null(log.activeNotification);
    }
}
