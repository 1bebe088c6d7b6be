namespace Varnel.Skills;

/// <summary>A value that grows with the level, and an addition that skills may change while the game runs.</summary>
public struct LevelableFloat
{
    [Stored] private float value;
    /// <summary>The growth for each level: a share in percent or an amount.</summary>
    public float levelingValue;
    public LevelingType levelingType;
    public ushort maxLevel;
    [NotStored] public float runtimeValueFlat;
    /// <summary>Has no effect.</summary>
    [NotStored] public float runtimeValueMult;

    public LevelableFloat(float value, float levelingValue, LevelingType levelingType, ushort maxLevel)
    {
        this.value = value;
        this.levelingValue = levelingValue;
        this.levelingType = levelingType;
        this.maxLevel = maxLevel;
    }

    public readonly float GetValue(int level)
    {
        float start = value + runtimeValueFlat;
        float steps = Math.Min(level, maxLevel);
        return levelingType switch
        {
            LevelingType.Percentage => start + start * (levelingValue / 100) * steps,
            LevelingType.Flat => start + levelingValue * steps,
            // The growth comes on top of the start, so that level 0 has twice the value.
            LevelingType.Exponential => start + start * MathF.Pow(1 + levelingValue / 100, steps),
            _ => start,
        };
    }

    // Nothing in the game calls these yet.
    public readonly float GetNextLevelValue(int level) => GetValue(level + 1);
    public readonly bool IsMaxLevel(int level) => level == maxLevel;
    public readonly bool IsNextLevelMax(int level) => level + 1 == maxLevel;
}
