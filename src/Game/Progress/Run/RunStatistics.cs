namespace Game;

/// <summary>How the current run began, what it is for and what it has brought.</summary>
public sealed partial class RunStatistics : GameStateFlags
{
    public PlayMode PlayMode { get; set; }
    public LevelStartType levelStartType { get; set; }
    public Site levelStartingSite { get; set; }

    /// <summary>−1 without a mission.</summary>
    public int CurrentMissionIndex { get; set; } = -1;
    public MissionType CurrentMissionType { get; set; }

    /// <summary>How far a mission that goes on from run to run had come before this one.</summary>
    public int GrindProgressAtStart { get; set; }

    /// <summary>The run has reached a target of its mission.</summary>
    public bool StarsGained { get; set; }
    public Structs.Value[] MissionRewards { get; set; } = [];
    public ActiveRunBonus CurrentRunBonus { get; set; }
    public int FreeRunDistanceTargetsCompleted { get; set; }
    /// <summary>The player's score as he last saw it.</summary>
    public int PlayerLeaderboardScoreBeforeRun { get; set; }

    /// <summary>One place for each of the day's missions.</summary>
    public RunDailyMission[] DailyMissions { get; } = new RunDailyMission[3];
    /// <summary>The kinds of all the day's missions.</summary>
    public DailyMissionType DailyMissionTypes { get; private set; }

    /// <summary>The free run has led further than all before it.</summary>
    public bool HasNewBestDistance { get; private set; }

    /// <summary>The window can be closed in the middle of a run.</summary>
    public override void CommitRunStatistics(bool clear, bool subtract)
    {
        if (!subtract) RecordDistance();
        base.CommitRunStatistics(clear, subtract);
    }

    public void RecordDistance()
    {
        UserValueStore saved = MainBase.UserDataInstance;
        int distance = getStatValue(StatId.FreeRunDistanceRunned);
        if (PlayMode != PlayMode.free_run || distance <= saved.getInt(SaveItemId.BestScore_FreeRun)) return;
        saved.setInt(SaveItemId.BestScore_FreeRun, distance);
        // A run that was given up counts, too.
        saved.setInt(SaveItemId.FreeRunLeaderboardScore, Math.Max(saved.getInt(SaveItemId.FreeRunLeaderboardScore), distance));
        HasNewBestDistance = true;
    }

    public void ResetRunResult()
    {
        HasNewBestDistance = false;
        StarsGained = false;
        FreeRunDistanceTargetsCompleted = 0;
        CurrentMissionIndex = -1;
        CurrentMissionType = MissionType.None;
        GrindProgressAtStart = 0;
    }
}
