namespace Game;

public sealed class RunBonuses
{
    public int improvedValueChanceWhenAllUnlocked;
    public RunBonus[] runBonuses = [];

    public RunBonus this[int index] { get => runBonuses[index]; set => runBonuses[index] = value; }
}
