/*
 * Shows the short notices of a run one at a time from a single coroutine. ShowRewardQueueItem
 * appends an item and starts ShowQueue only while rewardQueueIndex is −1; ShowQueue walks the list
 * by index, so items added during the walk are reached by the same coroutine. After the
 * appearance, which depends on the kind of item, a common loop waits out the display time and Hide
 * takes the item away. CountScore also advances shownTime, so counting up a stunt score uses up
 * part of that stunt's display time.
 */
namespace Game;

// Short notices come one after another at the same place.
public sealed partial class UiCanvas_GamePlay
{
    private const float LongestDisplay = 10;

    public UiRect RewardQueueTemplate = null!;
    public Image RewardQueueGlow = null!;
    public Image RewardQueueIcon = null!;
    public UiText RewardQueueText = null!;
    public Image RewardQueueCheckmark = null!;
    public ClipPlayer RewardQueueAnimation = null!;

    /// <summary>The notices, which stay in the queue until the last one has been shown.</summary>
    internal List<RewardQueueItem> rewardQueue { get; } = new(5);
    /// <summary>The place of the notice on show; −1 while there is none.</summary>
    internal int rewardQueueIndex { get; private set; } = -1;
    /// <summary>
    /// Held so that OnCloseStarted can kill a queue that is still running.
    /// </summary>
    private RoutineHandle rewardQueueRoutine;
    /// <summary>Seconds that the notice on show has been there.</summary>
    private float shownTime;

    /// <summary>
    /// The numeric value of the item type is the index, so queueSettings must have its entries in
    /// the order of the enum.
    /// </summary>
    private static GameplayUiQueue TimesOf(RewardQueueItem item) => Configs.gameplayUiSettings.queueSettings[(int)item.itemType];

    public void ShowRewardQueueItem(RewardQueueItem item)
    {
        // One failure says it for all.
        if (item.itemType == GameplayUiQueueItemType.StuntFailed && rewardQueue.Exists(other => other.itemType == item.itemType)) return;
        // The times come from the settings and replace what the caller has set; a setting of 12
        // becomes 10, one of −1 becomes 0.
        item.displayTime = Math.Clamp(TimesOf(item).displayTime, 0, LongestDisplay);
        item.minDisplayTime = Math.Clamp(TimesOf(item).minDisplayTime, 0, LongestDisplay);
        rewardQueue.Add(item);
        // A running ShowQueue compares with rewardQueue.Count again after each item and so finds
        // this one. Otherwise the index must be 0 before ShowQueue first reads the list with it.
        if (rewardQueueIndex >= 0) return;
        rewardQueueIndex = 0;
        rewardQueueRoutine = Routines.Shared.Run(ShowQueue(), Segment.Late);
    }

    public void ShowDailyMissionRewards(int dailyMissionIndex)
    {
        // Queues one notice per reward: two groups of two rewards give four notices, shown in
        // turn.
        foreach (Mission.Rewards rewards in ResLoad.instance!.dailyMissionsAsset.Missions[dailyMissionIndex].MissionRewards)
            foreach (Mission.Reward reward in rewards.TargetRewards)
                ShowRewardQueueItem(new RewardNoticeItem
                {
                    image = ResLoad.instance.globalTypeInfoAsset.infos[(int)reward.RewardType].image,
                    text = NumberText.Plus(reward.RewardValue), showGlow = true,
                });
    }

    public void ShowNearMissScore(int points)
    {
        GameStateFlags.AddRunStatistic(StatId.StuntScoreGained, points);
        if (RunValues.CurrentMissionType == MissionType.Get_StuntPoints) UpdateStuntPointsValueAndUi(true);
        // Takes the text colour of the last timing band, so stuntThresholds must not be empty.
        ShowRewardQueueItem(new NearMissQueueItem
        {
            nameTextColor = stuntThresholds[^1].textColor, scoreText = ByteOrderUtil.IntToText(points),
        });
    }

    private IEnumerator<Wait> ShowQueue()
    {
        for (; ; rewardQueueIndex++)
        {
            RewardQueueItem item = rewardQueue[rewardQueueIndex];
            shownTime = 0;
            // Stays null for notices and stars, which tells Hide that there is no floating copy to
            // fade.
            Node? score = null;
            switch (item)
            {
                case RewardNoticeItem notice:
                    // Without a picture load is null, the comparison below is false, and the
                    // notice appears without waiting.
                    BundleLoadRequest? load = notice.image == SpriteId.None ? null : ResLoad.GetImageAsync(notice.image);
                    while (load?.IsDone == false) yield return Wait.NextFrame;
                    ShowNotice(notice, load?.asset.Live() as Sprite);
                    break;
                case NearMissQueueItem near: score = ShowNearMiss(near); break;
                case StuntQueueItem stunt:
                    score = ShowStunt(stunt);
                    // Stepped through here instead of run as a routine of its own: the count ends
                    // together with the queue when that is killed, and the display loop below
                    // begins only when the full score stands.
                    foreach (Wait wait in CountScore(stunt, ScoreOf(score))) yield return wait;
                    break;
                case StarsQueueItem stars:
                    // While the player reads something else, time stands still.
                    while (Time.Scale == 0) yield return Wait.NextFrame;
                    int panel = GUIPanels.instance!.ShowGuiPanelAsync(
                        PanelId.UiCanvas_MissionTargetReched, stars.args, linkedItem: null, stars.linkedLoads);
                    // Also ends when the panel is neither loading nor active, so a panel that does
                    // not come up cannot hold the queue. The display time begins after this wait.
                    while (GUIPanels.instance.isPanelActiveOrLoading(panel) && !GUIPanels.instance.isPanelActive(panel))
                        yield return Wait.NextFrame;
                    break;
            }

            bool isQuick = false;
            // With displayTime 3 and minDisplayTime 1, an item goes after about 1 second if
            // another waits behind it, and otherwise after 3. The check is made each frame, so an
            // item queued in the meantime can still shorten the one on show.
            for (; shownTime < item.displayTime && !isQuick; shownTime += Time.Delta)
            {
                yield return Wait.NextFrame;
                isQuick = rewardQueueIndex + 1 < rewardQueue.Count && shownTime >= item.minDisplayTime;
                // "You win!" stays until the winner can be glad.
                if (item is StarsQueueItem && LevelController.instance.Live() is { IsWon: true, RunEnding: false }) shownTime = 0;
            }

            Hide(item, score);
            // The extra pause follows only an item that was cut short, and only if the setting is
            // above zero.
            if (isQuick && Configs.gameplayUiSettings.delayAfterQuickItemChange is > 0 and float delay) yield return Wait.Seconds(delay);
            // Once the run is ending, the stars are the last thing shown: notices still waiting
            // behind them are dropped by the Clear below.
            if (rewardQueueIndex + 1 >= rewardQueue.Count || item is StarsQueueItem && LevelController.instance!.RunEnding) break;
            yield return Wait.NextFrame;
        }
        // Items stay listed until here because JudgeStunt asks the list whether its stunt may
        // still be shown. The index of −1 then lets the next item start a new ShowQueue.
        rewardQueue.Clear();
        rewardQueueIndex = -1;
        rewardQueueRoutine = default;
    }

    /// <summary>Shows a notice. One whose picture is missing only takes its time.</summary>
    private void ShowNotice(RewardNoticeItem notice, Sprite? picture)
    {
        RewardQueueIcon.Sprite = picture;
        RewardQueueIcon.Enabled = picture != null;
        // Returns before the template is switched on if a picture was asked for but did not load.
        // A notice with SpriteId.None goes on and shows its text alone.
        if (picture == null && notice.image != SpriteId.None) return;
        RewardQueueText.Text = notice.text;
        RewardQueueGlow.Enabled = notice.showGlow;
        RewardQueueCheckmark.Enabled = notice.showOkMark;
        RewardQueueTemplate.Node.Active = true;
        RewardQueueAnimation.Play();
    }

    private void Hide(RewardQueueItem item, Node? score)
    {
        if (item is RewardNoticeItem) RewardQueueTemplate.Node.Active = false;
        else if (item is StarsQueueItem) GUIPanels.instance!.CloseGUIPanel(PanelId.UiCanvas_MissionTargetReched,
            immediate: false, destroyBackground: false);
        if (score == null) return;
        // Fades in a separate routine, so the next item can appear while the old score is still
        // vanishing.
        Routines.Shared.Run(FadeOut(score, TimesOf(item).fadeDurationOutSeconds), Segment.Late);
        // The sum of the stunt points counts up, and then the coins come back.
        UIController.instance.Live()?.UpdateStuntPointsText();
    }

    private static IEnumerator<Wait> FadeOut(Node node, float seconds)
    {
        List<Graphic> graphics = [];
        node.GetAllBelow(graphics);
        Color[] colors = [.. graphics.Select(static graphic => graphic.Color)];
        // The loss is subtracted from each starting alpha, not multiplied: a graphic that starts
        // at 0.5 is gone after half the time. At 0.01 seconds or less, lost jumps to 1 after a
        // single frame. Graphics destroyed in the meantime are skipped.
        for (float lost = 0; lost < 1; lost += seconds > 0.01f ? Time.Delta / seconds : 1)
        {
            for (int i = 0; i < colors.Length; i++)
                if (graphics[i] != null) graphics[i].Color = colors[i].WithAlpha(MathF.Max(0, colors[i].A - lost));
            yield return Wait.NextFrame;
        }
        Tools.Destroy(node);
    }
}
