/*
 * Carries the text, picture and two display switches of a notice queued as OldRewardQueueItem.
 */
namespace Game;

public sealed class RewardNoticeItem() : RewardQueueItem(GameplayUiQueueItemType.OldRewardQueueItem)
{
    public string text { get; set; } = "";
    public SpriteId image { get; set; }
    public bool showOkMark { get; set; }
    public bool showGlow { get; set; }
}
