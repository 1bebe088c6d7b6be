namespace Game;

public sealed partial class BasicRunnerController
{
    public StuntAreaState InStuntArea { get; set; }
    public StuntPhase StuntState { get; set; }
    /// <summary>Where in its area a stunt began, from 0 to 1.</summary>
    public float StuntTiming { get; set; }
    internal float StuntAreaStart { get; set; }
    internal float StuntAreaEnd { get; set; }
    /// <summary>So far a stunt that comes too late is still looked for.</summary>
    internal float StuntAreaEndLate { get; set; }
    internal float StuntAreaX { get; set; }
    public LaneAsset? StuntLaneAsset { get; set; }
    internal Block? StuntBlock { get; set; }
    internal int StuntClipOverrideCount { get; set; }
    /// <summary>The next landing clears the road ahead.</summary>
    internal bool LandingImpactPending { get; set; }
    public RoutineHandle PerformStuntHandle { get; set; }

    public bool StuntInProgress => StuntState != StuntPhase.None;

    public float GetCurrentStuntTiming() => NotYet.Answer(0f);
    public int GetStuntAreaIndex() => NotYet.Answer(0);
    /// <summary>What a jump does: in a stunt area it is a stunt.</summary>
    internal void RequestJump()
    {
        if (InStuntArea != StuntAreaState.No) NotYet.Say();
        // A lane that was asked for before comes first: the jump waits for it.
        JumpRequestPending = true;
        StopSlideAndRoll();
        if (GlidingEnabled) MainController.HandleTapEnd();
    }

    private void TrackStuntArea()
    {
        if (InStuntArea != StuntAreaState.No) NotYet.Say();
    }

    private static void EnterStuntArea(LevelTrigger trigger, BoxCollider box) => NotYet.Say();
    internal IEnumerator<Wait> PerformStunt(bool waitForLanding) => NotYet.Routine();

    /// <summary>He has touched the ground after a jump or a fall.</summary>
    internal void HandleLanding()
    {
        if (MovementState == MoveState.Dead || LevelController.instance!.RunEnding) return;
        CharacterAnimator.SetInt(JumpTypeID, 1);
        ChangeMovementState(MoveState.Running);
        GlidingEnabled = true;
        if (StuntInProgress || LandingImpactPending) NotYet.Say();
    }

    public void EndStunt(bool impactOnLanding) => NotYet.Say();
    internal void FinishStunt() => NotYet.Say();
    public void StuntAreaExpired(bool cancelled, bool markUsed) => NotYet.Say();
    public void OverrideStuntClips(Clip[]? clips) => NotYet.Say();
    internal void ApplyStuntCamera() => NotYet.Say();

    internal void ResetStuntCamera()
    {
        if (StuntState == StuntPhase.OnStuntRamp) return;
        SetCameraDollyOffset(Vector3.Zero);
        ref Axis height = ref LevelController.instance!.RunningCameraDolly.Settings.Y;
        height.AxisInterval = FollowInterval.Triggered;
        height.Smoothening = 10;
    }
}
