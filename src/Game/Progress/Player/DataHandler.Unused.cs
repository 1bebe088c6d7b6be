// Nothing in the game calls these yet.
namespace Game;

public sealed partial class DataHandler
{
    public UserData getUserData() => userData;

    public bool TrySpendCharacterTokens(int amount)
    {
        bool spent = TrySpendCharactTokens(amount);
        ProgressScreens.ShowAmount(GlobalType.Currency_CharacterToken);
        return spent;
    }

    public void CharacterTokensGiven(int amount) =>
        GiveCurrency(GlobalType.Currency_CharacterToken, amount, CurrencyGainReason.none, updateUi: true);

    public void FillEnergy(EnergyGainReason source)
    {
        if (GetEnergyAmount() < MaxEnergy) userData.setInt(SaveItemId.Mission_Energy, MaxEnergy);
        ProgressScreens.ShowAmount(GlobalType.Currency_Energy);
    }

    /// <summary>For the store, once it has sold the product or given it back. An offer comes before an item of the shop.</summary>
    public void RealMoneyPurchaseDone(string productId, bool restored)
    {
        CurrencyGainReason source = restored ? CurrencyGainReason.iap_store_restore : CurrencyGainReason.bought_real_money;
        int offer = Array.FindIndex(Configs.shop.SpecialOffers, item => item.shopID == productId);
        HandlePurchase(offer >= 0 ? offer : Array.FindIndex(Configs.shop.ShopItems, item => item.shopID == productId),
            isFreeItem: false, isSpecialOffer: offer >= 0, source);
    }

    public int HasFreeRevievesCount => userData.getInt(SaveItemId.FreeRevivesCount);

    /// <summary>Without the first character, whom everybody has, and those who come for single runs.</summary>
    public int GetUnlockedCharacterCount()
    {
        int count = 0;
        for (CharacterType character = CharacterType.Korvel + 1; character < CharacterType.COUNT; character++)
            if (userData.getFlag(Characters.GetUnlockSaveValue(character))
                && Characters.GetUnlockType(character) != UnlockType.OnlySingleRun) count++;
        return count;
    }

    public string GetCharacterString(CharacterType character, AccessoryType accessory) =>
        accessory == AccessoryType.None ? character.ToString() : character + "_" + accessory;

    /// <summary>The character and what he wears, as one name.</summary>
    public string GetCharacterString(CharacterType character) =>
        GetCharacterString(character, GetCharactersEquippedAccessory(character));

    public int GetCharacterUnlockedStuntCount(CharacterType character)
    {
        int count = 0;
        foreach (Stunt stunt in Characters.GetStunts(character))
            if (IsCharacterStuntUnlocked(character, stunt.StuntType)) count++;
        return count;
    }

    /// <summary>The stunts of a character who may use the values of another one.</summary>
    public int GetUnlockedStuntCount(CharacterType character) => GetCharacterUnlockedStuntCount(Loader.GetCharacterOriginalType(character));

    /// <summary>0 also for a power-up that the character lacks.</summary>
    public int GetCharacterPowerUpLevel(CharacterType character, GlobalType type) =>
        userData.getInt(Characters.GetPowerUpSaveValue(Loader.GetCharacterOriginalType(character), type));

    /// <summary>The power-up is known by what brings it in a run.</summary>
    public int GetCharacterPowerUpLevel(CharacterType character, LaneObjectType collectable) =>
        userData.getInt(Characters.GetPowerUpSaveValue(Loader.GetCharacterOriginalType(character), collectable));

    /// <summary>−1 when there is no next level.</summary>
    public int GetCharacterPowerUpNextLevelPrice(CharacterType character, GlobalType type)
    {
        CharacterPowerUps powerUp = FindPowerUp(character, type);
        int level = userData.getInt(powerUp.PowerUpSaveValue);
        return level >= 0 && level < powerUp.PowerUpLevels.Length - 1 ? powerUp.PowerUpLevels[level].Price : -1;
    }

    /// <summary>Each power-up can have a currency of its own.</summary>
    public bool TrySpendPowerUpTokens(GlobalType currencyType, int amount) => TryTake(currencyType, amount);

    /// <summary>
    /// Takes the price of the last level, too, though nothing lies behind it: ask <see cref="GetCharacterPowerUpNextLevelPrice"/> first.
    /// </summary>
    public bool TryUpgradePowerUp(CharacterType character, GlobalType type)
    {
        CharacterPowerUps powerUp = FindPowerUp(character, type);
        int level = userData.getInt(powerUp.PowerUpSaveValue);
        if (powerUp.PowerUpSaveValue == SaveItemId.None || powerUp.PriceCurrency == GlobalType.None
            || (uint)level >= (uint)powerUp.PowerUpLevels.Length
            || !TrySpendPowerUpTokens(powerUp.PriceCurrency, powerUp.PowerUpLevels[level].Price)) return false;
        userData.addInt(powerUp.PowerUpSaveValue, 1);
        return true;
    }

    public int GetSuperHeroCount() => userData.getInt(SaveItemId.SuperHero_Count);

    /// <summary>−1 when all missions are completed.</summary>
    public int GetNextMissionIndex() =>
        MissionsAsset.Find(GetCompletedMissionsCount()) is null ? -1 : GetCompletedMissionsCount();

    /// <summary>The target before the current one; the first has none before it and answers itself.</summary>
    public int GetMissionPreviousTargetValue(int index) => MissionsAsset.Find(index) is { } mission
        ? mission.targetMax[Math.Clamp(mission.completion - 1, 0, mission.targetMax.Length - 1)] : -1;

    /// <summary>For development. The first missions, as many as are asked for, are completed once they are loaded again.</summary>
    public void SetMissionCompleteCount(int count)
    {
        userData.setInt(SaveItemId.MissionsCompletedCount, count);
        userData.setInt(SaveItemId.MissionsClaimedCount, count);
    }

    /// <summary>
    /// Adds to the progress of the mission in that place, whatever the kind and its argument. During a run the player hears of it in steps.
    /// </summary>
    public void UpdateDailyMissionProgress(int slot, int amount, bool allowComplete, DailyMissionType type, int argument)
    {
        if (FindDailyMission(slot) is not { } mission) return;
        int result = mission.AddProgress(amount, allowComplete);
        if (Main.instance.Live()?.RuntimeStatisticsValues.GameState == GameState.Game)
        {
            if (result == MissionBase.Completed) AnnounceCompleted(slot, mission);
            else if (result == MissionBase.Progressed) AnnounceProgress(slot, mission);
        }
        SaveDailyMission(slot, mission);
    }

    public bool IsCurrentDailyMissionClaimed(int slot) => FindDailyMission(slot)?.claim > 0;

    /// <summary>Looks at the first mission of that kind, wherever it stands.</summary>
    public bool isDailyMissionComplete(DailyMissionType type) =>
        Array.Find(DailyMissions.Missions, mission => mission.DailyMissionType == type)?.isMissionCompleted == true;

    public bool TryClaimDailyMission(int slot)
    {
        if (FindDailyMission(slot) is not { } mission || !mission.TryClaim()) return false;
        SaveDailyMission(slot, mission);
        return true;
    }
}
