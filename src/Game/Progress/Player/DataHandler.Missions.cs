namespace Game;

public sealed partial class DataHandler
{
    public int SelectedMissionIndex
    {
        get => userData.getInt(SaveItemId.SelectedMissionIndex);
        set => userData.setInt(SaveItemId.SelectedMissionIndex, value);
    }

    /// <summary>The last mission comes again when all are completed.</summary>
    public void SelectNextMission() => SelectedMissionIndex = Math.Min(GetCompletedMissionsCount(), LastMission);
    /// <summary>A save can name a mission that is no more.</summary>
    public void LimitSelectedMission() => SelectedMissionIndex = Math.Min(SelectedMissionIndex, LastMission);

    private static int LastMission => Loader.missionsAsset.Missions.Length - 1;

    public int GetCompletedMissionsCount() => userData.getInt(SaveItemId.MissionsCompletedCount);
    public int GetClaimedMissionsCount() => userData.getInt(SaveItemId.MissionsClaimedCount);

    /// <summary>−1 without such a mission, as with the modifier.</summary>
    public int GetMissionTargetValue(int index) => MissionsAsset.Find(index)?.GetDisplayTarget() ?? -1;
    public float GetMissionDifficultyModifier(int index) => MissionsAsset.Find(index)?.MissionDifficultyModifier ?? -1;
    public bool GetIfMissionHelpsWithFixes(int index) => MissionsAsset.Find(index)?.HelpsWithFixes ?? false;

    /// <summary>Gives the missions the state that the save holds.</summary>
    public void loadMissions()
    {
        if (ResLoad.instance.Live()?.missionsAsset.Live() is not MissionsAsset asset) return;
        for (int i = 0; i < asset.Missions.Length; i++)
        {
            Mission mission = asset.Missions[i];
            mission.LoadSaveValue(userData.getInt(mission.SaveValueInt));
            // Missions can have changed their places since.
            if (i < GetCompletedMissionsCount() && mission.completion == 0) mission.SetProgress(mission.currentTarget, allowComplete: true);
            if (i < GetClaimedMissionsCount() && mission.claim == 0) mission.TryClaim();
        }
        LoadDailyMissions();
    }

    public void UpdateMissionProgress(int index, int amount, bool allowComplete)
    {
        if (MissionsAsset.Find(index) is not { } mission) return;
        int stars = mission.completion;
        // What the player has found counts, whether or not he has claimed the stars before.
        mission.SetProgress(mission.progress + amount, allowComplete);
        SaveProgress(mission, stars);
    }

    /// <summary>
    /// Completes the mission's current target. Answers what it brings: the first one the mission's rewards, further ones those of
    /// their stars once the mission is claimed.
    /// </summary>
    public Structs.Value[] TryCompleteMission(int index)
    {
        if (MissionsAsset.Find(index) is not { isMissionCompleted: false } mission) return [];
        int stars = mission.completion;
        mission.SetProgress(mission.currentTarget, allowComplete: true);
        Structs.Value[] rewards = [];
        if (stars == 0 && index >= GetCompletedMissionsCount())
        {
            userData.addInt(SaveItemId.MissionsCompletedCount, 1);
            rewards = GiveMissionRewards(mission);
            if (index == 0) userData.setFlag(SaveFlagId.PowerUp_SuperHero_Unlocked, true);
            if (Configs.IsFlagEnabled(GeneralConfigFlags.SimplifiedUIFlow)) TryClaimMission(index, silent: false);
        }
        else if (index < GetClaimedMissionsCount()) rewards = ClaimFurtherStars(mission, silent: true);
        userData.setInt(SaveItemId.CurrentMissionAttempts, 0);
        SaveProgress(mission, stars);
        return rewards;
    }

    private void SaveProgress(Mission mission, int starsBefore)
    {
        GameStateFlags.AddRunStatistic(StatId.StarsGained, mission.completion - starsBefore);
        userData.setInt(mission.SaveValueInt, mission.GetSaveValue());
    }
}
