namespace Game;

public sealed partial class BasicRunnerController
{
    public bool JumpInProgress { get; set; }
    internal bool JumpRequestPending { get; set; }
    /// <summary>The jump ends where he is.</summary>
    internal bool JumpCancelRequested { get; set; }
    /// <summary>How steeply the jump rises, in degrees; below 0 it falls.</summary>
    public float JumpAngle { get; set; }
    public bool DropInProgress { get; set; }
    public bool GlideInProgress { get; set; }
    public bool GlidingEnabled { get; private set; } = true;
    internal RoutineHandle JumpLoopHandle { get; set; }
    internal RoutineHandle VerticalSpeedLoopHandle { get; set; }

    public bool IsInAir => NotYet.Answer(false);

    internal void StopJump() => NotYet.Say();
    public void SetGlidingEnabled(bool enabled) => GlidingEnabled = enabled;
    public bool CheckEnableProcessHolds() => NotYet.Answer(false);
    internal IEnumerator<Wait> JumpLoop() => NotYet.Routine();
    /// <summary>Falls, glides and lands.</summary>
    internal IEnumerator<Wait> VerticalSpeedLoop() => NotYet.Routine();
}
