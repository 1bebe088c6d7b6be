/*
 * Names the ways to unlock something; GetUnlockPrice treats CompleteMissions apart.
 */
namespace Game;

public enum UnlockType
{
    None = 0, Tokens, TimeInSeconds, CompleteMissions, MysteryUnlock, Coins, OnlySingleRun, Only_IAP, Coins_AfterTimedIAP,
    OnlySingleRun_AfterTimedIAP = 9,
}
