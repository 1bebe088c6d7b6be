/*
 * Identifies the occasions for a local notification by fixed numbers: None is 0, the kinds run
 * from 1 to 12, and COUNT is one past the last.
 */
namespace Game;

public enum LocalNotificationKind : byte
{
    None = 0,
    DailyGeneric = 1,
    EnergyFull = 2,
    ChestUnlocked = 3,
    HeroicCapeUnlock = 4,
    MysteryChest = 5,
    DailyMissionsUnDone = 6,
    RobokidUnlocked = 7,
    HourLeftForLeaderboard = 8,
    LeaderboardReward = 9,
    WheelOfFortune = 10,
    FreeShopItem = 11,
    LoginCalendar = 12,
    COUNT = 13,
}
