namespace Game;

/// <summary>Steers a runner, or what he runs after, around obstacles.</summary>
public sealed partial class AutopilotController : Component
{
    public bool onlyFollowTriggers;
    public BasicRunnerController? basicRunner;
    public MissionObject? missionObject;
}
