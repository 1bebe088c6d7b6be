namespace Game;

public sealed partial class DataHandler
{
    private static CharacterInfoAsset Characters => Loader.characterInfoAsset;

    public CharacterType SelectedCharacter
    {
        get
        {
            int saved = userData.getInt(SaveItemId.CurrentCharacter);
            if (IsCharacter(saved)) return (CharacterType)saved;
            SelectedCharacter = CharacterType.Korvel;
            return CharacterType.Korvel;
        }
        set
        {
            if (userData.getInt(SaveItemId.CurrentCharacter) != (int)value) userData.setInt(SaveItemId.CurrentCharacter, (int)value);
        }
    }

    /// <summary>Every character is part of this version.</summary>
    public bool IsCharacterAvailable(CharacterType character) => true;

    public bool IsCharacterUnlocked(CharacterType character)
    {
        CharacterType original = Loader.GetCharacterOriginalType(character);
        return original == CharacterType.Korvel || userData.getFlag(Characters.GetUnlockSaveValue(original));
    }

    /// <summary>A character who was bought, is a present or is for development comes at once; all others ask for what they cost.</summary>
    public bool TryToUnlockCharacter(CharacterType character, CharacterUnlockReason source)
    {
        if (!IsCharacter((int)character)) return false;
        bool atOnce = source is CharacterUnlockReason.debug_window or CharacterUnlockReason.bought_real_money
            or CharacterUnlockReason.iap_store_restore or CharacterUnlockReason.shop_free;
        if (!atOnce && (IsCharacterUnlocked(character) || !TryToPay(character))) return false;
        userData.setFlag(Characters.GetUnlockSaveValue(character), true);
        // Whoever pays with coins gets his free stunts at the next start.
        if (atOnce || Characters.GetUnlockType(character) != UnlockType.Coins) UnlockAllFreeStuntsForCharacter(character);
        return true;
    }

    public void UnlockAllCharacters()
    {
        for (CharacterType character = CharacterType.Korvel + 1; character < CharacterType.COUNT; character++)
            userData.setFlag(Characters.GetUnlockSaveValue(character), true);
    }

    private bool TryToPay(CharacterType character)
    {
        UnlockType type = Characters.GetUnlockType(character);
        int price = Characters.GetUnlockPrice(character);
        return type == UnlockType.Tokens ? TrySpendCharactTokens(price) : TryToPay(type, price, CurrencySpendReason.unlock_character);
    }

    /// <summary>The prices that characters and accessories share: time and missions are had or not, coins are spent.</summary>
    private bool TryToPay(UnlockType type, int price, CurrencySpendReason reason) => type switch
    {
        UnlockType.TimeInSeconds => getSecondsSinceFirstLaunch() >= price,
        UnlockType.CompleteMissions => GetCompletedMissionsCount() >= price,
        UnlockType.Coins => TrySpendCoins(price, reason),
        _ => false,
    };

    private static bool IsCharacter(int number) => number is > (int)CharacterType.None and < (int)CharacterType.COUNT;
}
