namespace Game;

/// <summary>What a touch does when no part of the interface has taken it.</summary>
/// <remarks>
/// Run: touches drive the runner.<br/>
/// Menu: touches turn, move and zoom what is shown.<br/>
/// Preview (in App): moves and zooms the camera of the model preview.
/// </remarks>
public sealed partial class InputActions : InputActionsBase
{
    public static InputActions? instance { get; private set; }

    // The runner writes both at the start of a run.
    public bool ProcessHolds;
    /// <summary>A finger that has swiped may go on to hold.</summary>
    public bool ProcessHoldAfterSwipe;

    private static GameState State => Main.instance.Live()?.RuntimeStatisticsValues.GameState ?? default;

    public override void HandleTouch(SwipeTouchRecord record)
    {
        if (State == GameState.Game) HandleGameTouch(record, record.currentPhase);
        else HandleMenuTouch(record, record.currentPhase);
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        instance = this;
    }
}
