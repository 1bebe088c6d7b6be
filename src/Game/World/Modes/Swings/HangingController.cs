namespace Game;

/// <summary>
/// Hangs head down on a rope below a balloon, swings to the sides and turns about the rope. No mode of the game leads here yet.
/// </summary>
public abstract class HangingController : SimpleController
{
    /// <summary>So far to each side the balloon drifts.</summary>
    private protected const float BalloonWay = 3;
    private const float SpinOfPush = 10;
    private const float UprightSeconds = 0.3f;
    private const float CameraSpeed = 12;

    public Node Balloon = null!;
    public Node RopeObject = null!;

    /// <summary>In radians from straight down; positive to the right.</summary>
    internal float SwingAngle { get; private set; }
    /// <summary>Along the arc; positive to the right.</summary>
    internal float SwingSpeed { get; set; }
    /// <summary>The way from the rope's upper end to the character, as he was moved last.</summary>
    internal Vector3 PreviousRopeOffset { get; private set; }
    internal float BalloonXPosition { get; private set; }
    internal float BalloonXTargetPosition { get; private protected set; }
    internal float NextBalloonMovementChange { get; private protected set; }
    // Degrees a second about the rope.
    internal float HangRotationSpeed { get; private protected set; }
    internal float HangRotationTargetSpeed { get; private protected set; }
    private float nextHangRotationChange;
    private Vector3 balloonPosition, visualsEulerAngles;

    private protected readonly record struct Pendulum(float Length, float Gravity, float DampeningFactor, RangedFloat HardDampening);
    private protected readonly record struct Spin(float Acceleration, RangedFloat ChangeInterval, float CollisionPush);

    private protected abstract Pendulum Rope { get; }
    private protected abstract Spin Turning { get; }

    public override void OnEnableController(float forwardOffset)
    {
        base.OnEnableController(forwardOffset);
        BeginInMiddle(LaneLayer.Middle);
        float length = Rope.Length;
        SwingAngle = SwingSpeed = BalloonXPosition = NextBalloonMovementChange = nextHangRotationChange = 0;
        HangRotationSpeed = HangRotationTargetSpeed = 10;
        PreviousRopeOffset = new Vector3(0, -length, 0);
        FaceAlongRope();
        RopeObject.Active = Balloon.Active = true;
        RopeObject.Position = MyTransform.Position;
        RopeObject.LocalScale = new Vector3(1, length, 1);
        RopeObject.Rotation = Quaternion.Identity;
        balloonPosition = MyTransform.Position + new Vector3(0, length + Balloon.LocalScale.X / 2, 0);
        CharacterAnimator.SetBool("Hang", true);
        visualsEulerAngles = MainController.Visuals.LocalEuler;
        // The character swings farther to the side than the road is wide.
        ref Axis aside = ref LevelController.instance!.RunningCameraDolly.Settings.X;
        (aside.AxisInterval, aside.Offset, aside.Smoothening) = (FollowInterval.Triggered, OffsetMode.NoOffset, CameraSpeed);
        PlaceBalloon();
    }

    public override void DisableController()
    {
        base.DisableController();
        ref Axis aside = ref LevelController.instance!.RunningCameraDolly.Settings.X;
        (aside.AxisInterval, aside.Offset) = (FollowInterval.Automatic, OffsetMode.Centered);
        RopeObject.Active = Balloon.Active = false;
        CharacterAnimator.SetBool("Hang", false);
        SetForwardRotation();
        MainController.Model.TurnBody(Quaternion.Identity, UprightSeconds);
    }

    // That the character hangs is all that his animator has to know.
    public override void ChangeMovementState(MoveState state) => MovementState = state;

    public override void HeadOnCollision(LaneObject hit)
    {
        PushAwayFromObstacle(hit);
        base.HeadOnCollision(hit);
    }

    public override void SideCollision(LaneObject hit)
    {
        PushAwayFromObstacle(hit);
        base.SideCollision(hit);
    }

    private protected abstract void PushAwayFromObstacle(LaneObject hit);

    protected override void OnLate()
    {
        base.OnLate();
        LevelController.instance!.RunningCameraDolly.TriggerX(MyTransform.Position.X, immediate: false);
        balloonPosition.Z = MyTransform.Position.Z;
        PlaceBalloon();
    }

    private void PlaceBalloon() => (Balloon.Position, Balloon.Rotation) = (balloonPosition, Quaternion.Identity);

    /// <summary>Moves the balloon, which takes the character along.</summary>
    private protected void SetBalloonXPosition(float x)
    {
        Movement.X += x - BalloonXPosition;
        BalloonXPosition = balloonPosition.X = x;
    }

    private protected void TurnAboutRope()
    {
        if (Time.Now > nextHangRotationChange)
        {
            HangRotationTargetSpeed = -HangRotationTargetSpeed;
            PlanHangRotationChange();
        }
        HangRotationSpeed = MathX.MoveTowards(HangRotationSpeed, HangRotationTargetSpeed, Turning.Acceleration * Time.Delta);
        visualsEulerAngles.Y += HangRotationSpeed * Time.Delta;
        MainController.Visuals.LocalEuler = visualsEulerAngles;
    }

    private void PlanHangRotationChange() => nextHangRotationChange = (float)Time.Now + Turning.ChangeInterval.GetRandomValue();

    /// <summary>The character turns suddenly to that side, and eases back.</summary>
    private protected void SpinTo(float side)
    {
        HangRotationTargetSpeed = (side < 0 ? -1 : 1) * MathF.Abs(HangRotationTargetSpeed);
        HangRotationSpeed = HangRotationTargetSpeed * SpinOfPush;
        PlanHangRotationChange();
    }

    private protected void SpinOfHit()
    {
        HangRotationTargetSpeed = SwingSpeed;
        HangRotationSpeed = HangRotationTargetSpeed * Turning.CollisionPush * 2;
        PlanHangRotationChange();
    }

    /// <summary>The side of an obstacle on which the character is, or any when it is before him.</summary>
    private protected float SideOf(LaneObject hit, out float distance)
    {
        distance = MyTransform.Position.X - hit.ObstacleCenter.X;
        return MathF.Abs(distance) > 0.001f ? MathF.Sign(distance) : Rng.Shared.Value < 0.5f ? -1 : 1;
    }

    private protected void MoveToAngle(float radians)
    {
        float length = Rope.Length;
        Vector3 offset = new(length * MathF.Sin(radians), -length * MathF.Cos(radians), 0);
        Movement += offset - PreviousRopeOffset;
        PreviousRopeOffset = offset;
    }

    private protected void FaceAlongRope() =>
        MyTransform.Rotation = MathX.LookRotation(Vector3.UnitZ, Vector3.Normalize(PreviousRopeOffset));

    /// <summary>One step of a pendulum that is braked on its way out, and hard near its top.</summary>
    private protected void Swing()
    {
        Pendulum rope = Rope;
        float time = Time.Delta;
        SwingAngle += SwingSpeed / rope.Length * time;
        MoveToAngle(SwingAngle);
        FaceAlongRope();
        float x = MathF.Abs(PreviousRopeOffset.X);
        SwingSpeed -= (PreviousRopeOffset.X >= 0 ? 1 : -1) * rope.Gravity * MathF.Abs(MathF.Sin(SwingAngle)) * time;
        if (SwingSpeed < 0 != SwingAngle < 0) return;
        float brake = MathX.Clamp01((x / rope.Length - rope.HardDampening.MinValue) / (1 - rope.HardDampening.MaxValue));
        SwingSpeed = (1 - brake) * (SwingSpeed < 0 ? -1 : 1) * (MathF.Abs(SwingSpeed) - (x + rope.DampeningFactor) * time);
    }
}
