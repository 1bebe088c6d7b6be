/*
 * Numbers the kinds of local notification in a byte, from None at 0 to COUNT at 13, one past the
 * last kind.
 */
namespace Game;

public enum LocalNotificationKind : byte
{
    None = 0, DailyGeneric, EnergyFull, ChestUnlocked, HeroicCapeUnlock, MysteryChest, DailyMissionsUnDone, RobokidUnlocked,
    HourLeftForLeaderboard = 8, LeaderboardReward, WheelOfFortune, FreeShopItem, LoginCalendar, COUNT,
}
