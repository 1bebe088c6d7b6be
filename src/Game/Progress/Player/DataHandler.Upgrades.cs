/*
 * Brings older saves up to version 8, with a switch case for each target version that has
 * something to do. Steps that clear progress name the two ends of a range of save ids, so the
 * order of those ids matters. A save from version 6 is wiped and sent through steps 1 to 5 again
 * by the same switch.
 */
namespace Game;

public sealed partial class DataHandler
{
    // Old saves meet these steps as they were: what is written here stays.
    private const int FirstEnergy = 5;

    /// <summary>
    /// Raise this together with a new case below. A version without one, such as 3 or 6, changes
    /// nothing.
    /// </summary>
    protected override int GetUserDataVersion() => 8;

    protected override void UpgradeUserData(int fromVersion, int toVersion)
    {
        GameLog.Write(this, GameLogLevel.DDatabase, "update user data to version " + ByteOrderUtil.IntToText(toVersion));
        switch (toVersion)
        {
            case 1: UpgradeUserDataToVersion1(); break;
            case 2: userData.setInt(SaveItemId.InstallDate, Tools.getSecondsSinceEpoch()); break;
            case 4:
                TrySetCharacterEquippedAccessory(CharacterType.Korvel, AccessoryType.None);
                TrySetCharacterEquippedAccessory(CharacterType.Yandle, AccessoryType.None);
                break;
            case 5: UpgradeUserDataToVersion5(fromVersion); break;
            case 7:
                if (fromVersion == 6) BeginAnew(fromVersion);
                // Comes after the wipe, so that a wiped save gets its free stunts too. Stunts
                // already at level 1 or above are passed over.
                UnlockAllFreeStunts();
                break;
            case 8:
                // Until then the bundle's own flag was not kept.
                if (fromVersion == 7 && userData.getInt(SaveItemId.Shop_OffersMissedOrBought) > 0
                    && Configs.GetSpecialOfferIndexByFlag(SaveFlagId.Offer_CharacterBundle_Bought) >= 0)
                    userData.setFlag(SaveFlagId.Offer_CharacterBundle_Bought, true);
                break;
        }
    }

    protected override void UpgradeUserDataToVersion1()
    {
        base.UpgradeUserDataToVersion1();
        userData.setFlag(SaveFlagId.Site_MiniTown_Unlocked, true);
        userData.setInt(SaveItemId.Mission_Energy, Configs.MissionEnergyStartValue);
    }

    /// <summary>Missions, characters and shop were made anew for this version, and old progress means nothing to them.</summary>
    private void UpgradeUserDataToVersion5(int fromVersion)
    {
        // From version 0 there is no progress to clear, and the energy from step 1 stays. A save
        // from version 3 loses these ranges and starts with 5.
        if (fromVersion > 0)
        {
            SetIntRange(SaveItemId.UserLeaderboard_Score, SaveItemId.PowerUp_Token, 0);
            userData.setInt(SaveItemId.Mission_Energy, FirstEnergy);
            SetIntRange(SaveItemId.BestScore_FreeRun, SaveItemId.MissionFixesDoneCount, 0);
            SelectedCharacter = CharacterType.Korvel;
            SetIntRange(SaveItemId.Korvel_MagnetLevel, SaveItemId.Currency_TokenReserved, 0);
            SetIntRange(SaveItemId.LoginCalendarCycleStart, SaveItemId.LoginRewardsClaimed, 0);
            SetFlagRange(SaveFlagId.PowerUp_DoubleCoins_Unlocked, SaveFlagId.PowerUp_Pogostick_Unlocked, false);
            SetFlagRange(SaveFlagId.Site_SweetTown_Unlocked, SaveFlagId.Character_Character6Unlocked, false);
            SetFlagRange(SaveFlagId.Accessory_CapeUnlocked, SaveFlagId.Accessory_GasMaskUnlocked, false);
            SetFlagRange(SaveFlagId.Daily_Mission_Easy_Active, SaveFlagId.Daily_Mission_Hard_Active, false);
            // Kept under a SaveStringId, which the int and flag ranges do not reach.
            userData.setLong(SaveStringId.Mission_Timer, 0);
        }
        userData.setInt(SaveItemId.WheelOfFortune_Spins_Left, Configs.WheelOfFortune.freeSpinsAmount);
        userData.setInt(SaveItemId.WheelOfFortune_Spin_Count, 0);
        userData.setInt(SaveItemId.SuperHero_Count, 0);
    }

    private void BeginAnew(int fromVersion)
    {
        SetIntRange(SaveItemId.BooleanFlags1, SaveItemId.DailyLaunchCount, 0);
        userData.setLong(SaveStringId.Mission_Timer, 0);
        // The old number is passed on unchanged: with 6, step 5 takes its clearing branch, and
        // step 2 sets the install date to now. Steps 1 to 5 do not call BeginAnew, so this ends.
        for (int version = 1; version <= 5; version++) UpgradeUserData(fromVersion, version);
    }
}
