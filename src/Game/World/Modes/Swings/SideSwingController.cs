namespace Game;

/// <summary>Hangs below a balloon and swings freely from side to side. No mode of the game leads here yet.</summary>
public sealed class SideSwingController : HangingController
{
    private float balloonSpeed;

    private SideSwingSettings ModeSettings => (SideSwingSettings)Settings;
    private protected override Pendulum Rope =>
        new(ModeSettings.RopeLength, ModeSettings.Gravity, ModeSettings.DampeningFactor, ModeSettings.HardDampeningThreshold);
    private protected override Spin Turning =>
        new(ModeSettings.HangRotationAcceleration, ModeSettings.HangRotationChangeInterval, ModeSettings.CollisionPush);

    protected override void OnCreate()
    {
        base.OnCreate();
        InitSettingsLikeRunner(new SideSwingSettings());
    }

    public override void OnEnableController(float forwardOffset)
    {
        base.OnEnableController(forwardOffset);
        balloonSpeed = 0;
        BalloonXTargetPosition = Rng.Shared.Range(-BalloonWay, BalloonWay);
    }

    public override void MoveRight(float swipe) => Push(1, swipe, StatId.CountSwipeRight);
    public override void MoveLeft(float swipe) => Push(-1, swipe, StatId.CountSwipeLeft);

    /// <summary>A longer swipe pushes harder.</summary>
    private void Push(int side, float swipe, StatId counter)
    {
        GameStateFlags.AddRunStatistic(counter, 1);
        float amount = side * MathX.Clamp01(swipe / ModeSettings.MaxSwipeThreshold) * ModeSettings.SwingStartSpeed;
        SwingSpeed += amount;
        SpinTo(amount);
    }

    /// <summary>The nearer to its middle the character hits an obstacle, the harder it pushes him away.</summary>
    private protected override void PushAwayFromObstacle(LaneObject hit)
    {
        float side = SideOf(hit, out float distance), width = hit.ObstacleSize.X;
        float share = width > 0 ? 1 - MathF.Abs(distance / width) : 1;
        SwingSpeed = side * (share * ModeSettings.CollisionPush + MathF.Abs(SwingSpeed));
        SpinOfHit();
    }

    protected override void OnFrame()
    {
        base.OnFrame();
        if (!MayMove) return;
        if (Time.Now > NextBalloonMovementChange) ChooseBalloonTarget();
        TurnAboutRope();
        balloonSpeed = MathX.MoveTowards(balloonSpeed, ModeSettings.BalloonTargetSpeed, ModeSettings.BalloonAcceleration * Time.Delta);
        SetBalloonXPosition(MathX.MoveTowards(BalloonXPosition, BalloonXTargetPosition, balloonSpeed * Time.Delta));
        Swing();
    }

    /// <summary>Sends the balloon to the left, the middle or the right, but to another place than before.</summary>
    private void ChooseBalloonTarget()
    {
        float next;
        do next = BalloonWay * Rng.Shared.Range(-1, 2);
        while (MathF.Abs(next - BalloonXTargetPosition) <= 0.001f);
        BalloonXTargetPosition = next;
        NextBalloonMovementChange = (float)Time.Now + ModeSettings.BalloonMovementChangeInterval.GetRandomValue();
    }
}
