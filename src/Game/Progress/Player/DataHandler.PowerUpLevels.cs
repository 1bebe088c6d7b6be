namespace Game;

public sealed partial class DataHandler
{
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

    /// <summary>An empty record when the character lacks the power-up.</summary>
    private static CharacterPowerUps FindPowerUp(CharacterType character, GlobalType type)
    {
        int index = Characters.GetPowerUpIndex(character, type);
        return index < 0 ? new CharacterPowerUps() : Characters.GetCharacterInfo(character).PowerUps[index];
    }
}
