// Nothing in the game calls these yet.
using System.Text;

namespace Game;

public sealed partial class Analytics
{
    /// <summary>
    /// Shared by RunEnded and both popup reports, so a new name changes all three.
    /// </summary>
    private const string KeepRunningTimesUsedKey = "keeprunning_times_used";

    /// <summary>The mission's stars when the run began.</summary>
    private int stars_start;

    /// <summary>
    /// RunStartClicked sets it and RunEnded clears it; while IsSilent holds, neither touches it.
    /// </summary>
    public bool runOngoing { get; private set; }

    public void RunStartClicked(PlayMode mode)
    {
        if (IsSilent) return;
        Report("GAME_LEVEL_STARTED", new() { ["mode"] = mode.ToString(), ["from"] = gameStartedFrom });
        runOngoing = true;
        // Without a current mission the former value stays. RunEnded reports it only in mission
        // mode, as the count to compare with.
        if (SlowMotionController.CurrentMission is { } mission) stars_start = mission.completion;
    }

    /// <summary>
    /// Gathers the report from the run's statistics and the entry strings as they are at this
    /// moment, so call it before they are reset. Unless IsSilent holds, Main.instance and
    /// LevelController.instance must exist.
    /// </summary>
    public void RunEnded(PlayMode mode, RunEndReason reason, string deathObstacle, int deathBlockId)
    {
        if (IsSilent) return;
        RunStatistics run = Main.instance!.RuntimeStatisticsValues;
        // No bonus is reported as an empty string, so the key is present in every report of an
        // ended run.
        RunBonusType bonus = run.CurrentRunBonus.RunBounusType;
        Dictionary<string, object> parameters = new()
        {
            ["mode"] = mode.ToString(),
            ["result"] = reason.ToString(),
            ["run_duration"] = GameStateFlags.GetRunStatistic(StatId.SecondsRunned),
            ["death_block_id"] = deathBlockId,
            ["sites_encountered"] = SitesEncounteredString.ToString(),
            ["average_fps"] = LevelController.instance!.averageFpsString.ToString(),
            [KeepRunningTimesUsedKey] = GameStateFlags.GetRunStatistic(StatId.KeepRunningUsed),
            ["glove_times_used"] = GameStateFlags.GetRunStatistic(StatId.GlovesUsed),
            ["death_obstacle_id"] = deathObstacle,
            ["current_speed"] = SpeedLevel,
            ["powerups_missed"] = PowerupsMissedString.ToString(),
            ["powerups_collected"] = PowerupsCollectedString.ToString(),
            ["sites_missed"] = SitesMissedString.ToString(),
            ["stunts"] = StuntsString.ToString(),
            ["stars_collected"] = GameStateFlags.GetRunStatistic(StatId.StarsGained),
            ["nearly_miss_times"] = GameStateFlags.GetRunStatistic(StatId.NearMiss),
            ["single_run_bonus"] = bonus == RunBonusType.None ? "" : bonus.ToString(),
            ["ad_available"] = AdAvailable,
        };
        if (mode == PlayMode.mission)
        {
            // True for mission_complete alone. The same answer goes to the target and the
            // progress, so that both numbers speak of the same case.
            bool reached = reason == RunEndReason.mission_complete;
            AddGoal(parameters, mode, run.GetMissionTarget(-1, reached), run.GetMissionProgress(-1, reached));
            // These keys exist only in mission mode; a reader of the report must not expect them
            // elsewhere.
            parameters["mission_goal_missed"] = MissionGoalMissedString.ToString();
            parameters["mission_goal_collected"] = MissionGoalCollectedString.ToString();
            parameters["stars_start"] = stars_start;
        }
        Report("GAME_LEVEL_COMPLETED", parameters);
        runOngoing = false;
    }

    public void KeepRunningPopupShow(PlayMode mode, int missionGoal, int missionProgress)
    {
        Dictionary<string, object> parameters = new()
        {
            ["mode"] = mode.ToString(), [KeepRunningTimesUsedKey] = GameStateFlags.GetRunStatistic(StatId.KeepRunningUsed),
            ["ad_available"] = AdAvailable,
        };
        // The goal and progress come from the caller here, while RunEnded asks the statistics for
        // them. For a mission, 20 and 15 become mission_goal 20 and mission_progress 15.
        AddGoal(parameters, mode, missionGoal, missionProgress);
        Report("KEEPRUNNING_POPUP_SHOWN", parameters);
    }

    /// <summary>
    /// Sends the choice under the key "reason", and unlike the report of the popup's showing it
    /// leaves out ad_available.
    /// </summary>
    public void KeepRunningPopupPress(PlayMode mode, KeepRunningChoice choice, int missionGoal, int missionProgress)
    {
        Dictionary<string, object> parameters = new()
        {
            ["mode"] = mode.ToString(), ["reason"] = choice.ToString(),
            [KeepRunningTimesUsedKey] = GameStateFlags.GetRunStatistic(StatId.KeepRunningUsed),
        };
        AddGoal(parameters, mode, missionGoal, missionProgress);
        Report("KEEPRUNNING_POPUP_PRESSED", parameters);
    }

    public void MissionGoalMissed(Block? block, Vector3 position) => AddEntry(MissionGoalMissedString, block, position);
    public void MissionGoalCollected(Block? block, Vector3 position) => AddEntry(MissionGoalCollectedString, block, position);
    /// <summary>
    /// The type is passed as before, so it stands ahead of the place in the entry; a stunt's value
    /// stands after it.
    /// </summary>
    public void PowerupMissed(Block? block, int type, Vector3 position) => AddEntry(PowerupsMissedString, block, position, type);
    public void PowerupCollected(Block? block, int type, Vector3 position) => AddEntry(PowerupsCollectedString, block, position, type);

    private static void AddGoal(Dictionary<string, object> parameters, PlayMode mode, int goal, int progress)
    {
        // The check of the mode lives here, so callers may pass a goal in any mode and it is
        // ignored outside missions.
        if (mode == PlayMode.mission) (parameters["mission_goal"], parameters["mission_progress"]) = (goal, progress);
    }

    /// <summary>Names a block in the reports; negative for a mirrored one.</summary>
    public static int GetBlockIdentifier(Block block) =>
        (int)block.MyBlockTemplate.BlockIdentifier * (block.LaneObjectPosMult < 0 ? -1 : 1);

    /// <summary>
    /// A stunt of value 5 in mirrored block 12 at speed level 3, at X -0.5 and Z 40.7 from the
    /// block, is written as [-12,3,-1,40,5].
    /// </summary>
    public void Stunt(Block? block, int value, Vector3 position) => AddEntry(StuntsString, block, position, after: value);

    /// <summary>An entry names its block, the level of speed, and the place in the block.</summary>
    private void AddEntry(StringBuilder text, Block? block, Vector3 position, int? before = null, int? after = null)
    {
        // The length is tested before writing, so the last entry may pass the limit but is never
        // cut in the middle. Once the limit is reached, further entries are dropped.
        if (IsSilent || block == null || text.Length >= AnalyticsMaxStringLength) return;
        // Measured from the block's own position, so the same spot in a block gives the same
        // numbers wherever the block lies in the run.
        Vector3 offset = position - block.MyTransform.Position;
        // The comma goes before each entry but the first, so the text never ends with one.
        if (text.Length > 0) text.Append(',');
        // The invariant culture keeps the signs and numbers alike on devices of every language.
        text.Append(CultureInfo.InvariantCulture, $"[{GetBlockIdentifier(block)},{SpeedLevel}");
        if (before is { } first) text.Append(CultureInfo.InvariantCulture, $",{first}");
        // Rounds down before the cast, which alone would turn both -0.5 and 0.5 into 0; this way
        // they become -1 and 0. The height is left out.
        text.Append(CultureInfo.InvariantCulture, $",{(int)MathF.Floor(offset.X)},{(int)MathF.Floor(offset.Z)}");
        if (after is { } last) text.Append(CultureInfo.InvariantCulture, $",{last}");
        text.Append(']');
    }
}
