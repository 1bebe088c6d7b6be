/*
 * Holds the state of a run for the reports, and adds a mission's goal to their parameters.
 */
namespace Game;

public sealed partial class Analytics
{
    private const string KeepRunningTimesUsedKey = "keeprunning_times_used";

    /// <summary>The mission's stars when the run began.</summary>
    private int stars_start;

    public bool runOngoing { get; private set; }

    private static void AddGoal(Dictionary<string, object> parameters, PlayMode mode, int goal, int progress)
    {
        // Other modes get neither key; keys already there are overwritten.
        if (mode == PlayMode.mission) (parameters["mission_goal"], parameters["mission_progress"]) = (goal, progress);
    }
}
