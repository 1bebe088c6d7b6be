namespace Game;

public sealed partial class MainCharacterController
{
    public SwipeType lastSwipeType { get; set; }
    /// <summary>The active controller has taken a hold that has not ended.</summary>
    internal bool holdInProgress { get; set; }

    public SwipeType HandleSwipeInput(float x, float y) => NotYet.Answer<SwipeType>(default);
    public void HandleTapStart() => NotYet.Say();
    public bool HandleHold() => NotYet.Answer(false);
    public void HandleTapEnd() => NotYet.Say();
    public void CheckKeyboardInput() => NotYet.Say();
}
