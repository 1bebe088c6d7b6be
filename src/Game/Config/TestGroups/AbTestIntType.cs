/*
 * Numbers the settings of A/B tests that are whole numbers. MAX comes after the last setting and
 * is 25, None included. The explicit numbers 6, 11, 16 and 21 agree with the running count, so a
 * value inserted before one of them would make two names share a number.
 */
namespace Game;

public enum AbTestIntType
{
    None = 0, MissionEnergyMax, MissionEnergyRecoveryInterval, ChestTimerHours, SpeedIncreaseSteps, RunSpeedIncreaseDistance,
    MaxBlocksAvailableInList = 6, GameEndAdMultiplier, SingleRunBonusCoins, MissionDefaultMinSpeed1, MissionDefaultMaxSpeed1,
    MissionDefaultMinSpeed2 = 11, MissionDefaultMaxSpeed2, MissionDefaultMinSpeed3, MissionDefaultMaxSpeed3, SetAllCharacterPrices,
    MissionEnergyInitialAmount = 16, SetOfferUnAvailable, SetOfferRestorableOnly, SetOfferAvailable, SetOfferAvailableForHours,
    SetSubscriptionUnAvailable = 21, SetSubscriptionRestorable, SetSubscriptionAvailable, RunCountForForcedAd, MAX,
}
