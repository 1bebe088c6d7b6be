namespace Game;

// Only UpdateDailyMissionProgress announces anything, and nothing in the game calls that yet.
public sealed partial class DataHandler
{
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
        if (GetCompletedMissionsCount() > 0)
            ProgressScreens.ShowDailyProgress(DailyMissions.GetSlotIcon(slot), progress, target, completed);
    }
}
