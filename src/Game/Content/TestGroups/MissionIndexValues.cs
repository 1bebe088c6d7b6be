namespace Game;

/// <summary>Where a mission of a test group takes its task and its rewards from.</summary>
public struct MissionIndexValues
{
    public int goalIndex;
    public int rewardIndex;
}
