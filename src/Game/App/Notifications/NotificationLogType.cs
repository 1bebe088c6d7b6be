/*
 * Tells what a notification is about; an entry whose type nobody sets counts as None, the zero
 * value.
 */
namespace Game;

public enum NotificationLogType
{
    None = 0, BaseAttacked, ServerNotification, DailyEvent, FriendRequest, ClanRequest, ClaimResource, ClaimUpgrade,
}
