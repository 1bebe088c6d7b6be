/*
 * Keeps the character on a rail by looking down for ground. CheckHighGround sets him on the ground
 * it finds, or starts RailDropRoutine when there is none and he is above ground level.
 * MovementState links the parts: a jump skips the look, and ground found during a drop ends the
 * drop. The routines for jump, drop, slide and lane change write their steps into Movement or the
 * height, with times and speeds derived from ModeSettings and BaseMovementSpeed.
 */
namespace Game;

/// <summary>
/// Slides along a rail in the middle lane, and falls where it ends. Swipes are only counted. No mode of the game leads here yet.
/// </summary>
public sealed partial class RailSlidingController : SimpleController
{
    /// <summary>
    /// Each start of the drop carries this tag, so KillTag ends it without a handle.
    /// </summary>
    private const string DropTag = "Drop";

    public CapsuleCollider SlideCollider = null!;
    public Node GroundCheck = null!;

    private Vector3 groundOffset;

    /// <summary>
    /// Settings must hold a RailSlidingSettings, as OnCreate passes in; the cast throws on another
    /// type.
    /// </summary>
    private RailSlidingSettings ModeSettings => (RailSlidingSettings)Settings;

    /// <summary>The last look down has found ground.</summary>
    internal bool OnHighGround { get; private set; }
    internal float VerticalSpeed { get; private set; }
    internal bool LaneChangeActive { get; private set; }
    // Nothing in the game reads these two yet.
    internal bool LaneChangeRequested { get; private set; }
    internal bool LaneChangeInterruptRequested { get; private set; }

    // A jump leads up and down again over its distance.
    private float JumpDuration => ModeSettings.JumpDistance / BaseMovementSpeed;
    private float JumpStartSpeed => 4 * ModeSettings.JumpHeight / JumpDuration;
    /// <summary>
    /// Start speed and gravity belong together: they bring the speed to 0 at half the duration,
    /// exactly at JumpHeight. A height of 2 in 1 second gives 8 and −16, and after 0.5 seconds 4 −
    /// 2 = 2. Change one only with the other.
    /// </summary>
    private float Gravity => -8 * ModeSettings.JumpHeight / (JumpDuration * JumpDuration);
    private float SlideDuration => ModeSettings.SlideDistance / BaseMovementSpeed;
    private float SlideChangeDuration => ModeSettings.SlideChangeDistance / BaseMovementSpeed;

    protected override void OnCreate()
    {
        base.OnCreate();
        InitSettingsLikeRunner(new RailSlidingSettings());
        // Measured once, as the distance from the feet to the transform's own position;
        // CheckHighGround adds it to the ground it hits.
        groundOffset = MyTransform.Position - GroundCheck.Position;
    }

    protected override void OnEnable()
    {
        SettledLane = Lane.Middle;
        MyTransform.Position = MyTransform.Position with { X = LevelController.GetLaneXPos(Lane.Middle, 1) };
    }

    public override void DisableController()
    {
        base.DisableController();
        // A routine cut off halfway would leave its traces, so the drop is ended and height and
        // collider are put back. Clearing LaneChangeActive makes a lane change end itself when it
        // next resumes.
        Routines.Shared.KillTag(DropTag);
        SetHeight(1);
        SetActiveCollider(StandCollider);
        LaneChangeActive = false;
    }

    public override void MoveRight(float swipe)
    {
        if (CurrentLane != Lane.Right) GameStateFlags.AddRunStatistic(StatId.CountSwipeRight, 1);
    }

    public override void MoveLeft(float swipe)
    {
        if (CurrentLane != Lane.Left) GameStateFlags.AddRunStatistic(StatId.CountSwipeLeft, 1);
    }

    public override void Jump(float swipe)
    {
        if (MovementState is not (MoveState.Jumping or MoveState.Dropping)) GameStateFlags.AddRunStatistic(StatId.CountJump, 1);
    }

    public override void Slide(float swipe)
    {
        if (MovementState is not (MoveState.Jumping or MoveState.Dropping or MoveState.Sliding))
            GameStateFlags.AddRunStatistic(StatId.CountSlide, 1);
    }

    public override void ForceStopAllMovement()
    {
        LaneChangeRequested = false;
        LaneChangeInterruptRequested = true;
    }

    public override void InterruptAllMovement() => ForceStopAllMovement();

    public override void HeadOnCollision(LaneObject hit)
    {
        // The state is set first, so that the main controller, which the base method calls,
        // already finds Running.
        MovementState = MoveState.Running;
        base.HeadOnCollision(hit);
    }

    public override void SideCollision(LaneObject hit)
    {
        MovementState = MoveState.Running;
        base.SideCollision(hit);
    }

    private protected override bool HandleTrigger(LevelTrigger trigger, BoxCollider box)
    {
        switch (trigger.GlobalType)
        {
            case GlobalType.Junction_Right:
                ControlState = ControlFlags.NoControl;
                break;
            case GlobalType.Hole:
                EndRun();
                break;
            case GlobalType.Lane_Right or GlobalType.Lane_Left:
                if (LaneChangeActive)
                {
                    // Clearing the flag stops RailLaneChangeRoutine at its next frame; the
                    // character then belongs to the lane nearest to where he is.
                    LaneChangeActive = false;
                    SettledLane = CurrentLane = LevelController.GetClosestLane(MyTransform.Position.X);
                }
                if (trigger.GlobalType == GlobalType.Lane_Right) MoveRight(0);
                else MoveLeft(0);
                break;
        }
        return true;
    }

    private bool CheckGround(out Hit hit) =>
        Physics.Line(MyTransform.Position + StandCollider.Center, GroundCheck.Position, LayerIds.LayerMask_Ground, out hit);

    public override void CheckHighGround()
    {
        // At the start of a jump the ground is still within reach, and the look would pull him
        // back down onto it.
        if (MovementState == MoveState.Jumping || !MayMove) return;
        OnHighGround = CheckGround(out Hit ground);
        if (!OnHighGround)
        {
            // A height within 0.01 of ground level counts as standing: 0.005 above it starts no
            // drop, 0.02 does. The test for Dropping keeps a second routine from starting.
            if (MovementState != MoveState.Dropping && MyTransform.Position.Y > LevelController.GetGroundYPos() + 0.01f)
                Routines.Shared.Run(RailDropRoutine(), tag: DropTag);
            return;
        }
        if (MovementState == MoveState.Dropping)
        {
            // Without this the routine would go on pulling him down through the higher ground to
            // ground level.
            Routines.Shared.KillTag(DropTag);
            CurrentLayer = LevelController.GetLayer(ground.Point.Y);
            LevelController.instance!.RunningCameraDolly.TriggerAll(false);
        }
        MyTransform.Position = MyTransform.Position with { Y = ground.Point.Y } + groundOffset;
        MovementState = MoveState.Running;
    }

    private void SetHeight(float scale) => MyTransform.LocalScale = MyTransform.LocalScale with { Y = scale };
}
