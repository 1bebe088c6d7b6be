namespace Game;

public sealed partial class CharacterInfoAsset
{
    private static CharacterUnlocks Unlocks => ResLoad.instance!.GeneralConfigs.characterUnlocks;
    private static ref readonly CharacterUnlockValues UnlockValues(CharacterType character) =>
        ref Unlocks.unlockValues[(int)character - 1];

    public UnlockType GetUnlockType(CharacterType character) => UnlockValues(character).UnlockType;

    /// <summary>What the unlock type counts. Characters that missions give are never for sale, so no common price touches them.</summary>
    public int GetUnlockPrice(CharacterType character)
    {
        ref readonly CharacterUnlockValues values = ref UnlockValues(character);
        if (values.UnlockType == UnlockType.CompleteMissions) return values.UnlockPriceRuntime;
        return Unlocks.allCharacterOverridePrice is >= 0 and int common ? common : values.UnlockPrice;
    }

    /// <summary>What the character asks for, as his buttons say it. Null where there is nothing to say.</summary>
    public string? GetUnlockText(CharacterType character)
    {
        int price = GetUnlockPrice(character);
        return GetUnlockType(character) switch
        {
            UnlockType.TimeInSeconds =>
                Tools.returnTimeInHoursMinutesSecondsFormat(price - DataHandler.instance!.getSecondsSinceFirstLaunch()),
            UnlockType.CompleteMissions => LocalizationTable.Format(TextId.txt_mission_arg, price + 1),
            UnlockType.Coins => ByteOrderUtil.IntToText(price),
            _ => null,
        };
    }

    /// <summary>−1 for a power-up that the character lacks.</summary>
    public int GetPowerUpIndex(CharacterType character, GlobalType powerUp)
    {
        CharacterPowerUps[] powerUps = Of(character).PowerUps;
        for (int i = 0; i < powerUps.Length; i++)
            if (powerUps[i].PowerUp == powerUp) return i;
        return -1;
    }
}
