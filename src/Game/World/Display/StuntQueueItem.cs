/*
 * Carries the judgement of one stunt through the queue of notices. The flag given at construction
 * also fixes the queue type, StuntPoints when true and StuntFailed when false, and neither can be
 * changed afterwards.
 */
namespace Game;

/// <summary>How a stunt was judged.</summary>
public sealed class StuntQueueItem(bool validTiming)
    : RewardQueueItem(validTiming ? GameplayUiQueueItemType.StuntPoints : GameplayUiQueueItemType.StuntFailed)
{
    /// <summary>The stunt was performed in time.</summary>
    public bool validTiming { get; } = validTiming;
    public TextId nameId { get; set; }
    public Color32 nameTextColor { get; set; }
    public int score { get; set; }
    public int maxScore { get; set; }
    public float waitBeforeScore { get; set; }
    public EffectId performedEffectType { get; set; }
    public EffectPlayer? performedEffect { get; set; }
    public bool scoreShown { get; set; }
}
