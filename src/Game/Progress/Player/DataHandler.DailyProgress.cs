namespace Game;

public sealed partial class DataHandler
{
    /// <summary>
    /// Counts towards the mission of that place, whatever the kind and its argument. During a run the player hears of it in steps.
    /// </summary>
    public void UpdateDailyMissionProgress(int slot, int amount, bool allowComplete, DailyMissionType type, int argument)
    {
        if (FindDailyMission(slot) is not { } mission) return;
        int result = mission.AddProgress(amount, allowComplete);
        if (Main.instance.Live()?.RuntimeStatisticsValues.GameState == GameState.Game)
        {
            if (result == MissionBase.Completed) AnnounceCompleted(slot, mission);
            else if (result == MissionBase.Progressed) AnnounceProgress(slot, mission);
        }
        SaveDailyMission(slot, mission);
    }

    private void AnnounceCompleted(int slot, DailyMission mission)
    {
        userData.addInt(SaveItemId.DailyEventsCompleted, 1);
        Announce(slot, mission.progress, mission.previousTarget,
            userData.getInt(DailyMissions.CurrentDailyMissions[slot].MissionIndexSaveValue));
    }

    private void AnnounceProgress(int slot, DailyMission mission)
    {
        if (mission.ProgressInterval < 1) return;
        int shown = mission.progress / mission.ProgressInterval * mission.ProgressInterval;
        if (shown == mission.progressShownGameplay) return;
        mission.progressShownGameplay = shown;
        Announce(slot, shown, mission.currentTarget, completed: null);
    }

    private void Announce(int slot, int progress, int target, int? completed)
    {
        // In his first mission the player has enough to learn.
        if (GetCompletedMissionsCount() > 0) ProgressScreens.ShowDailyProgress(DailyMissions.GetSlotIcon(slot), progress, target, completed);
    }
}
