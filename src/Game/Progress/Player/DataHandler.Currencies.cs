namespace Game;

public sealed partial class DataHandler
{
    public int CurrentCoinAmount => userData.getInt(SaveItemId.Coins);
    public int CurrentCharacterTokenAmount => userData.getInt(SaveItemId.Character_Token);
    public int GetResourceAmount(GlobalType type) => userData.getInt(GetCurrencySaveKey(type));

    public bool CheckIfEnoughResource(Structs.Value value) => GetResourceAmount(value.Type) >= value.Amount;

    /// <summary>Looks at each entry alone, also when several ask for the same.</summary>
    public bool CheckIfEnoughResources(Structs.Value[] values)
    {
        foreach (Structs.Value value in values)
            if (!CheckIfEnoughResource(value)) return false;
        return true;
    }

    /// <summary>
    /// Gives a currency, a chest or what a reward unlocks; then the amount is the number of the character, accessory, site or power-up.
    /// </summary>
    public void GiveCurrency(GlobalType type, int amount, CurrencyGainReason source, bool updateUi)
    {
        if (amount < 1) return;
        switch (type)
        {
            case GlobalType.Reward_UnlockCharacter: TryToUnlockCharacter((CharacterType)amount, CharacterUnlockReason.coins); return;
            case GlobalType.Reward_UnlockAccessory: TryUnlockAccessory((AccessoryType)amount); return;
            case GlobalType.Reward_UnlockSite: UnlockSite((Site)amount); return;
            case GlobalType.Reward_UnlockPowerUp: UnlockPowerUp((GlobalType)amount); return;
        }
        if (Loader.currenciesAsset.IsChest(type))
        {
            AddNewChest(type, ChestGainReason.mission_reward);
            return;
        }
        userData.addInt(GetCurrencySaveKey(type), amount);
        if (type == GlobalType.Currency_Coins) userData.addInt(SaveItemId.TotalCoinsGained, amount);
        if (updateUi) ProgressScreens.ShowAmount(type);
    }

    public void CoinsGiven(int amount, CurrencyGainReason source, bool ignored) =>
        GiveCurrency(GlobalType.Currency_Coins, amount, source, updateUi: true);
}
