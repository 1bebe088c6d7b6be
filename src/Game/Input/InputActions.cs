namespace Game;

public sealed partial class InputActions : InputActionsBase
{
    public static InputActions? instance { get; private set; }

    // The runner writes both at the start of a run.
    public bool ProcessHolds;
    /// <summary>A finger that has swiped may go on to hold.</summary>
    public bool ProcessHoldAfterSwipe;

    public override void HandleMenuTouch(SwipeTouchRecord record, TouchPhase phase) => NotYet.Say();
    public override void HandleGameTouch(SwipeTouchRecord record, TouchPhase phase) => NotYet.Say();

    protected override void OnCreate() => instance = this;
}
