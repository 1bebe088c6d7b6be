namespace Game;

/// <summary>When a touch counts as a swipe or a hold: centimetres of screen, and seconds.</summary>
public sealed class SwipeSettings
{
    public float SwipeThresholdCentimeter = 0.2f;
    public float HoldConfirmDelay = 0.1f;
    public bool SwipeCanInterruptHold;
    public float SwipeDownCmPerSecondThreshold = 2.5f;
    public float SwipeUpCmPerSecondThreshold = 2.5f;
    public float SwipeLeftRightCmPerSecondThreshold = 2.5f;
    public float CooldownAfterSwipeLeftRight = 0.35f;
    public float CooldownAfterSwipeDown = 0.4f;
    public float CooldownAfterSwipeUp = 0.5f;
    /// <summary>In pixels.</summary>
    public int UiPixelDragThreshold = 30;

    // Nothing in the game reads these yet.
    public float SwipeThreshold = 40;
}
