namespace Game;

/// <summary>What is counted in a boss stage. Messages bring the values in this order.</summary>
public enum BossCounter
{
    block = 0, combo, blocker, extra, special, striped, bomb, bee, star, specialCombination, match, damage1, damage2, damage3, damage4,
    COUNT,
}
