namespace Game;

public sealed partial class UiCanvas_GamePlay
{
    /// <summary>Notices stay in it until the last one has been shown.</summary>
    internal List<RewardQueueItem> rewardQueue { get; } = new(5);
    /// <summary>The notice on show; −1 while there is none.</summary>
    internal int rewardQueueIndex { get; set; } = -1;
    internal RoutineHandle rewardQueueRoutine { get; set; }

    public void ShowRewardQueueItem(RewardQueueItem item) => NotYet.Say();
    public void ShowDailyMissionRewards(int dailyMissionIndex) => NotYet.Say();
    public void ShowNearMissScore(int points) => NotYet.Say();
}
