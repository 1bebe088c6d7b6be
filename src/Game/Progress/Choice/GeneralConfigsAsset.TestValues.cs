/*
 * Writes single values of a test group into this configuration. The two Apply overloads pick the
 * target by type, one for fractions and one for whole numbers; helpers cover the cases that touch
 * several settings, an entry of a list or the player's save. Changes are made in place and the old
 * value is not kept, so undoing them rests on ResLoad.ApplyAbTests, which keeps the original and
 * tunes a fresh copy.
 */
namespace Game;

public sealed partial class GeneralConfigsAsset
{
    /// <summary>
    /// A type without a case changes nothing and raises no error. Movement settings are changed
    /// through their own objects, so a tuned copy must not share them with the original.
    /// </summary>
    private void Apply(AbTestFloatType type, float value)
    {
        switch (type)
        {
            case AbTestFloatType.MovementSpeedMult_Basic: BasicRunnerSettings.MultiplyMovementSpeed(value); break;
            case AbTestFloatType.MovementSpeedMultMax_Basic: BasicRunnerSettings.MultiplyMaxMovementSpeed(value); break;
            case AbTestFloatType.MovementSpeedMult_WallRun: WallRunSettings.MultiplyMovementSpeed(value); break;
            case AbTestFloatType.MovementSpeedMultMax_WallRun: WallRunSettings.MultiplyMaxMovementSpeed(value); break;
            case AbTestFloatType.MovementSpeedMult_SuperHero: SuperHeroSettings.MultiplyMovementSpeed(value); break;
            case AbTestFloatType.MovementSpeedMultMax_SuperHero: SuperHeroSettings.MultiplyMaxMovementSpeed(value); break;
            // The factor works on what is already there, so it comes on top of one that a single
            // mode got earlier, and applying it twice counts twice.
            case AbTestFloatType.MovementSpeedMultEverything:
                foreach (BaseMovementSettings settings in AllMovement)
                {
                    settings.MultiplyMaxMovementSpeed(value);
                    settings.MultiplyMovementSpeed(value);
                }
                break;
            case AbTestFloatType.MovementSpeedAbs_Basic: BasicRunnerSettings.SetMovementSpeed(value); break;
            case AbTestFloatType.MovementSpeedAbsMax_Basic: BasicRunnerSettings.SetMaxMovementSpeed(value); break;
            case AbTestFloatType.MovementSpeedAbs_WallRun: WallRunSettings.SetMovementSpeed(value); break;
            case AbTestFloatType.MovementSpeedAbsMax_WallRun: WallRunSettings.SetMaxMovementSpeed(value); break;
            case AbTestFloatType.MovementSpeedAbs_SuperHero: SuperHeroSettings.SetMovementSpeed(value); break;
            case AbTestFloatType.MovementSpeedAbsMax_SuperHero: SuperHeroSettings.SetMaxMovementSpeed(value); break;
            // Speed and maximum of the three modes are handed the same number, so differences
            // between the modes are not carried over.
            case AbTestFloatType.MovementSpeedAbsEverything:
                foreach (BaseMovementSettings settings in AllMovement)
                {
                    settings.SetMaxMovementSpeed(value);
                    settings.SetMovementSpeed(value);
                }
                break;
            case AbTestFloatType.CharacterScale: CharacterScale = value; break;
            case AbTestFloatType.JunctionRotationTime: JunctionRotationTime = value; break;
            case AbTestFloatType.StuntBlockSpacing: StuntBlockSpacing = value; break;
            case AbTestFloatType.MissionWinFlashOnDuration: uiSettings.MissionWinFlashOnDuration = value; break;
            case AbTestFloatType.MissionWinFlashOffDuration: uiSettings.MissionWinFlashOffDuration = value; break;
        }
    }

    private void Apply(AbTestIntType type, int value)
    {
        switch (type)
        {
            case AbTestIntType.MissionEnergyMax: MissionEnergyMax = value; break;
            case AbTestIntType.MissionEnergyRecoveryInterval: MissionEnergyRecoveryInterval = value; break;
            case AbTestIntType.ChestTimerHours: ChestTimerInHours = value; break;
            case AbTestIntType.SpeedIncreaseSteps: SpeedIncreaseSteps = value; break;
            case AbTestIntType.RunSpeedIncreaseDistance: RunSpeedIncreaseDistance = value; break;
            case AbTestIntType.MaxBlocksAvailableInList: siteValues.maxBlocksInAvailableList = value; break;
            case AbTestIntType.GameEndAdMultiplier: gameEndAdMultiplier = value; break;
            case AbTestIntType.SingleRunBonusCoins: singleRunBonusCoins = value; break;
            case AbTestIntType.MissionDefaultMinSpeed1: missionSettings.defaultMinSpeed1 = value; break;
            case AbTestIntType.MissionDefaultMaxSpeed1: missionSettings.defaultMaxSpeed1 = value; break;
            case AbTestIntType.MissionDefaultMinSpeed2: missionSettings.defaultMinSpeed2 = value; break;
            case AbTestIntType.MissionDefaultMaxSpeed2: missionSettings.defaultMaxSpeed2 = value; break;
            case AbTestIntType.MissionDefaultMinSpeed3: missionSettings.defaultMinSpeed3 = value; break;
            case AbTestIntType.MissionDefaultMaxSpeed3: missionSettings.defaultMaxSpeed3 = value; break;
            case AbTestIntType.SetAllCharacterPrices: characterUnlocks.allCharacterOverridePrice = value; break;
            case AbTestIntType.MissionEnergyInitialAmount: SetInitialEnergy(value); break;
            // From here on the value is the place of an offer.
            case AbTestIntType.SetOfferUnAvailable: SetAvailability(shop.SpecialOffers, value, IAPAvailability.UnAvailable); break;
            case AbTestIntType.SetOfferRestorableOnly: SetAvailability(shop.SpecialOffers, value, IAPAvailability.RestorableOnly); break;
            case AbTestIntType.SetOfferAvailable: SetAvailability(shop.SpecialOffers, value, IAPAvailability.Available); break;
            // Here too the value is only the place in the list; the number of hours does not come
            // through this call.
            case AbTestIntType.SetOfferAvailableForHours:
                SetAvailability(shop.SpecialOffers, value, IAPAvailability.AvailableForHours);
                break;
            case AbTestIntType.SetSubscriptionUnAvailable: SetAvailability(shop.Subscriptions, value, IAPAvailability.UnAvailable); break;
            case AbTestIntType.SetSubscriptionRestorable: SetAvailability(shop.Subscriptions, value, IAPAvailability.RestorableOnly); break;
            case AbTestIntType.SetSubscriptionAvailable: SetAvailability(shop.Subscriptions, value, IAPAvailability.Available); break;
            // This value is stored as it is and is not a place in a list.
            case AbTestIntType.RunCountForForcedAd: RunCountForForcedAd = value; break;
        }
    }

    /// <summary>
    /// Built anew at each call from the current settings objects, so a loop over it changes those
    /// objects themselves. A mode left out here would be skipped by both cases for everything.
    /// </summary>
    private BaseMovementSettings[] AllMovement => [BasicRunnerSettings, WallRunSettings, SuperHeroSettings];

    /// <summary>
    /// The start value belongs to the configuration, the energy to the player's save, which
    /// restoring the configuration does not touch. With 5, a player without runs gets 5 in both;
    /// one with 3 runs keeps his energy and only the start value becomes 5.
    /// </summary>
    private void SetInitialEnergy(int value)
    {
        MissionEnergyStartValue = value;
        // A player who has not yet run has only the energy that he was given at the start.
        if (Saved.getStat(StatId.CountRuns) == 0) Saved.setInt(SaveItemId.Mission_Energy, value);
    }

    /// <summary>
    /// The cast to uint turns a negative index into a huge number, so one comparison guards both
    /// ends. With 3 items, 0 to 2 are accepted, while 3 and −1, which becomes 4294967295, change
    /// nothing. The list itself must not be null.
    /// </summary>
    private static void SetAvailability(ShopItem[] items, int index, IAPAvailability availability)
    {
        if ((uint)index < (uint)items.Length) items[index].availability = availability;
    }
}
