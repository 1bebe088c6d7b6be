namespace Game;

/// <summary>A notice that waits for its turn in the run.</summary>
public abstract class RewardQueueItem(GameplayUiQueueItemType itemType)
{
    public GameplayUiQueueItemType itemType { get; } = itemType;
    public float displayTime { get; set; }
    public float minDisplayTime { get; set; }
}
