namespace Game;

public sealed class MissionFixesAsset : DataAsset
{
    public Fixable[] FixablesFirstPos = [];
    public RepairableLevel[] RepairableLevels = [];

    // Nothing in the game reads these yet.
    public Fixable[] FixablesSecondPos = [];
    public Fixable[] FixablesThirdPos = [];
}
