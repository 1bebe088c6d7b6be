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
}
