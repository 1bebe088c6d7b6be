namespace Game;

/// <summary>How long one kind of notice shows in the run, in seconds.</summary>
public struct GameplayUiQueue
{
    public GameplayUiQueueItemType itemType;
    public float displayTime;
    public float minDisplayTime;
    public float fadeDurationOutSeconds;
}
