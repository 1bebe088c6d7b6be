namespace Game;

public sealed class RunBonuses
{
    public RunBonus[] runBonuses = [];

    public RunBonus this[int index] { get => runBonuses[index]; set => runBonuses[index] = value; }

    // Nothing in the game reads these yet.
    public int improvedValueChanceWhenAllUnlocked;
}
