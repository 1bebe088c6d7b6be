namespace Game;

public sealed class MissionFixesAsset : DataAsset
{
    public Fixable[] FixablesFirstPos = [];
    public Fixable[] FixablesSecondPos = [];
    public Fixable[] FixablesThirdPos = [];
    public RepairableLevel[] RepairableLevels = [];
}
