namespace Game;

/// <summary>Opens the panel of a reached target.</summary>
public sealed class StarsQueueItem() : RewardQueueItem(GameplayUiQueueItemType.Stars)
{
    public BundleLoadRequest[]? linkedLoads { get; set; }
    public object?[]? args { get; set; }
}
