namespace Game;

public sealed partial class RunStatistics
{
    public void SetMission(int index)
    {
        MissionRewards = [];
        if (MissionsAsset.Find(index) is not { } mission) return;
        CurrentMissionIndex = index;
        CurrentMissionType = ResLoad.instance!.missionsInfoAsset.GetMissionType(mission.MissionGoal);
        GrindProgressAtStart = CurrentMissionType != MissionType.Grind ? 0
            // Who has all stars does the way to the last one again.
            : mission.isMissionCompleted ? mission.targetMax.ElementAtOrDefault(mission.targetMax.Length - 2) : mission.currentProgress;
    }

    /// <summary>One run can reach several targets, and shows what all of them have brought.</summary>
    public void CompleteTarget() => MissionRewards = [.. MissionRewards, .. DataHandler.instance!.TryCompleteMission(CurrentMissionIndex)];

    public void ClearDailyMissions()
    {
        Array.Clear(DailyMissions);
        DailyMissionTypes = DailyMissionType.None;
    }

    /// <summary>Lets the run count for the day's mission of that place, if there is still something to do.</summary>
    public void TrackDailyMission(int missionIndex, int slot)
    {
        if (ResLoad.instance.Live()?.dailyMissionsAsset.Live() is not DailyMissionsAsset asset) return;
        if ((uint)missionIndex >= asset.Missions.Length) return;
        DailyMission mission = asset.Missions[missionIndex];
        if (mission.isMissionCompleted || !asset.RefreshSlot(slot)) return;
        if ((uint)slot < DailyMissions.Length)
            DailyMissions[slot] = new RunDailyMission(mission.DailyMissionType, mission.DailyMissionTypeArg, missionIndex);
        DailyMissionTypes |= mission.DailyMissionType;
        if (ResLoad.instance!.generalConfigsAsset.IsFlagEnabled(GeneralConfigFlags.ResetDailyMissionProgressShownEveryRun))
            mission.progressShownGameplay = 0;
    }

    /// <summary>What the mission asks for; −1 means the run's own. With <paramref name="previous"/>, what was reached last.</summary>
    public int GetMissionTarget(int index, bool previous)
    {
        if (PlayMode != PlayMode.mission || MissionsAsset.Find(index < 0 ? CurrentMissionIndex : index) is not { } mission) return 0;
        if (CurrentMissionType != MissionType.Collect_Letters) return previous ? mission.previousTarget : mission.currentTarget;
        bool hasWord = previous ? mission.completion > 0 : mission.completion < mission.targetMax.Length;
        return hasWord ? mission.GetCurrentTargetString().Length : 0;
    }

    /// <summary>How much of <see cref="GetMissionTarget"/> the run has done.</summary>
    public int GetMissionProgress(int index, bool previous) => Math.Min(GetMissionTarget(index, previous), CurrentMissionType switch
    {
        MissionType.Run => getStatValue(StatId.MissionDistanceRan),
        MissionType.Refill_Timed => getStatValue(StatId.SecondsRunned),
        MissionType.Collect or MissionType.Grind => getStatValue(StatId.CountMissionItemCollected),
        MissionType.Collect_Letters => CountLetters(MissionsAsset.Find(index < 0 ? CurrentMissionIndex : index)),
        MissionType.Get_StuntPoints => getStatValue(StatId.StuntsPerformed),
        _ => 0,
    });

    private static int CountLetters(Mission? mission)
    {
        if (mission is null || LevelController.instance == null) return 0;
        string word = mission.GetCurrentTargetString();
        System.Text.StringBuilder collected = LevelController.instance.energyController.lettersCollected;
        int count = 0;
        for (int i = 0; i < word.Length && i < collected.Length; i++)
            if (collected[i] == word[i]) count++;
        return count;
    }
}
