/*
 * Adds progress to the daily mission of a slot, shows it to the player during a run and then saves
 * the mission. The result of AddProgress chooses the path: a completed target is counted and
 * announced at once, plain progress only when it enters a new step. Both paths end in Announce,
 * which puts a notice on the gameplay screen.
 */
namespace Game;

public sealed partial class DataHandler
{
    /// <summary>
    /// Counts towards the mission of that place, whatever the kind and its argument. During a run the player hears of it in steps.
    /// </summary>
    public void UpdateDailyMissionProgress(int slot, int amount, bool allowComplete, DailyMissionType type, int argument)
    {
        // Without a mission in the slot nothing is counted or saved.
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
        // The target just reached is shown, because currentTarget is 0 once all targets are done.
        Announce(slot, mission.progress, mission.previousTarget, completed: true);
    }

    private void AnnounceProgress(int slot, DailyMission mission)
    {
        // Also keeps the division below from dividing by zero.
        if (mission.ProgressInterval < 1) return;
        // Integer division rounds down to a whole step: with an interval of 5, progress 17 gives
        // 15, and 18 or 19 give 15 again and stay silent.
        int shown = mission.progress / mission.ProgressInterval * mission.ProgressInterval;
        if (shown == mission.progressShownGameplay) return;
        // Remembered before Announce, so a step counts as shown even when no screen is there to
        // show it.
        mission.progressShownGameplay = shown;
        Announce(slot, shown, mission.currentTarget, completed: false);
    }

    private void Announce(int slot, int progress, int target, bool completed)
    {
        // In his first mission the player has enough to learn.
        if (GetCompletedMissionsCount() < 1
            || LevelController.instance.Live()?.energyController.gameplayCanvas.Live() is not UiCanvas_GamePlay screen) return;
        screen.ShowRewardQueueItem(new RewardNoticeItem
        {
            image = DailyMissions.GetSlotIcon(slot), text = ByteOrderUtil.IntToText(progress) + "/" + ByteOrderUtil.IntToText(target),
            showOkMark = completed, showGlow = completed,
        });
        if (completed) screen.ShowDailyMissionRewards(userData.getInt(DailyMissions.CurrentDailyMissions[slot].MissionIndexSaveValue));
    }
}
