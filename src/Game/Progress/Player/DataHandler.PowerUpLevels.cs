namespace Game;

public sealed partial class DataHandler
{
    /// <summary>0 also for a power-up that the character lacks.</summary>
    public int GetCharacterPowerUpLevel(CharacterType character, GlobalType type) =>
        userData.getInt(Characters.GetPowerUpSaveValue(Loader.GetCharacterOriginalType(character), type));

    /// <summary>By what brings the power-up in a run.</summary>
    public int GetCharacterPowerUpLevel(CharacterType character, LaneObjectType collectable) =>
        userData.getInt(Characters.GetPowerUpSaveValue(Loader.GetCharacterOriginalType(character), collectable));

    /// <summary>Seconds at the level that the player has; 0 for a power-up that the character lacks.</summary>
    public float GetCharacterPowerUpCurrentDuration(CharacterType character, GlobalType type)
    {
        CharacterPowerUps powerUp = FindPowerUp(Loader.GetCharacterOriginalType(character), type);
        PowerUpLevel[] levels = powerUp.PowerUpLevels;
        if (levels.Length == 0) return 0;
        // Nothing keeps a level from going above the last one.
        int level = userData.getInt(powerUp.PowerUpSaveValue), known = Math.Clamp(level, 0, levels.Length - 1);
        if (level != known) GameLog.Write(this, $"{type} has no level {level}, so it lasts as at {known}.");
        return levels[known].Duration;
    }

    /// <summary>−1 when there is no next level.</summary>
    public int GetCharacterPowerUpNextLevelPrice(CharacterType character, GlobalType type)
    {
        CharacterPowerUps powerUp = FindPowerUp(character, type);
        int level = userData.getInt(powerUp.PowerUpSaveValue);
        return level >= 0 && level < powerUp.PowerUpLevels.Length - 1 ? powerUp.PowerUpLevels[level].Price : -1;
    }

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

    /// <summary>An empty record when the character lacks it.</summary>
    private static CharacterPowerUps FindPowerUp(CharacterType character, GlobalType type)
    {
        int index = Characters.GetPowerUpIndex(character, type);
        return index < 0 ? new CharacterPowerUps() : Characters.GetCharacterInfo(character).PowerUps[index];
    }
}
