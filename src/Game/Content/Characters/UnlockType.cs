/*
 * Says by what means something is unlocked. For accessories it also sets the unit of the price:
 * 3600 with TimeInSeconds is one hour.
 */
namespace Game;

public enum UnlockType
{
    None = 0,
    Tokens = 1,
    TimeInSeconds = 2,
    CompleteMissions = 3,
    MysteryUnlock = 4,
    Coins = 5,
    OnlySingleRun = 6,
    Only_IAP = 7,
    Coins_AfterTimedIAP = 8,
    OnlySingleRun_AfterTimedIAP = 9,
}
