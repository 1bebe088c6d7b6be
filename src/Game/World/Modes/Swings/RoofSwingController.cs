/*
 * Moves the character by a velocity of its own: gravity bends it in free flight, and a pendulum
 * replaces it on the rope. Hold ties the rope and turns the present speed into swing; Release, a
 * swing past the end angle or the controller's end unties it, and the last velocity carries on.
 * OnFrame makes a step of movement from the velocity and limits its height, and OnLate ends the
 * run below the road. Changes of lane run as a routine that adds to the same Movement.
 */
namespace Game;

/// <summary>Flies, and swings on a rope from the roof as long as the player holds on. No mode of the game leads here yet.</summary>
public sealed class RoofSwingController : SimpleController
{
    public Node RopeObject = null!;

    private RoofSwingSettings ModeSettings => (RoofSwingSettings)Settings;

    internal bool IsAttached { get; private set; }
    internal Vector3 Velocity { get; private set; }
    internal Vector3 Pivot { get; private set; }
    internal float SwingRadius { get; private set; }
    /// <summary>In radians from straight down; positive ahead of the pivot.</summary>
    internal float SwingAngle { get; private set; }
    /// <summary>Along the arc; positive forward.</summary>
    internal float SwingSpeed { get; private set; }
    /// <summary>
    /// From the pivot to the character at the last step; Swing gets the velocity from the
    /// difference to the new one.
    /// </summary>
    private Vector3 previousRopeOffset;

    protected override void OnCreate()
    {
        base.OnCreate();
        // From a steeper rope the character would swing through the road.
        InitSettingsLikeRunner(new RoofSwingSettings { SwingStartAngle = -12 });
    }

    public override void OnEnableController(float forwardOffset)
    {
        base.OnEnableController(forwardOffset);
        BeginInMiddle(LaneLayer.Middle);
        Velocity = new Vector3(0, 0, BaseMovementSpeed);
    }

    public override void DisableController()
    {
        base.DisableController();
        DetachRope();
    }

    public override void MoveRight(float swipe) => Move(1, Lane.Right, StatId.CountSwipeRight);
    public override void MoveLeft(float swipe) => Move(-1, Lane.Left, StatId.CountSwipeLeft);

    private void Move(int side, Lane last, StatId counter)
    {
        // No change of lane on the rope, nor beyond the outermost lane.
        if (IsAttached || SettledLane == last) return;
        GameStateFlags.AddRunStatistic(counter, 1);
        // Relies on the lanes being numbered from left to right without gaps. It is set before the
        // character arrives, so the next swipe counts from the lane he is heading for.
        SettledLane = (Lane)((int)SettledLane + side);
        Routines.Shared.Run(LaneChangeRoutine(LevelController.GetLaneXPos(SettledLane, 1)));
    }

    public override bool Hold()
    {
        AttachRope();
        return true;
    }

    public override void Release() => DetachRope();

    /// <summary>Ties the rope to a point ahead on the roof, each time anew.</summary>
    private void AttachRope()
    {
        Vector3 position = MyTransform.Position;
        float height = MathF.Abs(ModeSettings.RoofYPos - position.Y), angle = ModeSettings.SwingStartAngle * MathX.DegToRad;
        // At 10 below the roof and -12 degrees, the pivot is 10 up and 2.13 ahead, and the radius
        // is 10 / cos 12° = 10.22. The offset from the pivot then leads back exactly to the
        // character, so he does not jump.
        Pivot = position + new Vector3(0, height, MathF.Abs(height * MathF.Tan(angle)));
        SwingRadius = MathF.Abs(height / MathF.Cos(angle));
        RopeObject.LocalScale = new Vector3(1, SwingRadius, 1);
        RopeObject.Position = GetCenterInWorld();
        SwingAngle = angle;
        // Needs the new radius and angle. An offset left from an earlier rope would give the first
        // step a false velocity.
        previousRopeOffset = ComputeRopeOffset();
        // The whole speed goes into the arc, the fall included: 6 down and 8 forward become 10.
        SwingSpeed = Velocity.Length();
        IsAttached = RopeObject.Active = true;
        AimRope();
    }

    private void DetachRope() => IsAttached = RopeObject.Active = false;

    private Vector3 ComputeRopeOffset() => new(0, -SwingRadius * MathF.Cos(SwingAngle), SwingRadius * MathF.Sin(SwingAngle));

    private void AimRope() => RopeObject.Rotation = MathX.FromTo(Vector3.UnitY, Pivot - RopeObject.Position);

    /// <summary>Nothing carries the character forward but his own speed.</summary>
    protected override void OnFrame()
    {
        Movement = Vector3.Zero;
        float time = Time.Delta;
        // A game that stands still has no speeds.
        if (time <= 0 || !MayMove) return;
        if (IsAttached) Swing(time);
        else Velocity -= new Vector3(0, ModeSettings.Gravity * time, 0);
        LevelController.instance!.RunningCameraDolly.TriggerAll(false);
        Movement = Velocity * time;
        LimitHeight();
    }

    private void Swing(float time)
    {
        SwingAngle += SwingSpeed / SwingRadius * time;
        Vector3 offset = ComputeRopeOffset();
        // The division is sound only because OnFrame has returned when no time has passed.
        Velocity = (offset - previousRopeOffset) / time;
        float speed = Velocity.Length();
        // Keeps the swing from falling behind the run: at a running speed of 10, a velocity of (0,
        // 3, 4) is doubled. Only Velocity is raised; SwingSpeed stays as the pendulum has it.
        if (speed > 0 && speed < CurrentMovementSpeed) Velocity *= CurrentMovementSpeed / speed;
        previousRopeOffset = offset;
        // Gravity pulls towards the lowest point: behind the pivot the swing gains speed, ahead of
        // it the swing loses speed.
        SwingSpeed -= (offset.Z >= 0 ? 1 : -1) * ModeSettings.Gravity * MathF.Abs(MathF.Sin(SwingAngle)) * time;
        if (SwingAngle > ModeSettings.SwingEndAngle * MathX.DegToRad) DetachRope();
    }

    private void LimitHeight()
    {
        float end = MyTransform.Position.Y + Movement.Y, soft = ModeSettings.YSoftLimit, hard = ModeSettings.YHardLimit;
        // Between the limits the climb is slowed: with 8 and 10, a step that would end at 9 is
        // halved. Past the hard limit the factor would turn negative, so the next line stops the
        // step. Velocity itself is not changed.
        if (Movement.Y > 0 && end > soft) Movement.Y *= 1 - (end - soft) / (hard - soft);
        if (end > hard) Movement.Y = 0;
    }

    protected override void OnLate()
    {
        base.OnLate();
        // The state is asked so that a run already over is not ended again.
        if (MyTransform.Position.Y < 0 && MainController.State == PlayerState.Alive) EndRun();
        AimRope();
    }

    private IEnumerator<Wait> LaneChangeRoutine(float endX)
    {
        float startX = MyTransform.Position.X, passed;
        double startTime = Time.Now;
        do
        {
            yield return Wait.NextFrame;
            passed = (float)(Time.Now - startTime) / ModeSettings.LaneChangeDuration;
            // Adds what is missing to the planned place: halfway from 0 to 2, a character at 0.9
            // gets 0.1.
            Movement.X += MathX.Lerp(startX, endX, passed) - MyTransform.Position.X;
        }
        while (passed < 1 && Enabled);
    }
}
