/*
 * Swings a character below a balloon by timed swings of fixed shape. OnFrame starts a balloon
 * drift when its time has come; a swipe, a hit or a drift starts a swing through StartSwing. Two
 * routines do the moving over several frames, and IsSwinging and IsBalloonMoving keep a second one
 * of the same kind from starting. The routines set and clear these flags themselves, so whoever
 * kills a routine must see to its flag.
 */
namespace Game;

/// <summary>Hangs below a balloon and swings once for each swipe, always in the same way. No mode of the game leads here yet.</summary>
public sealed class SideSwingStrictController : HangingController
{
    /// <summary>
    /// Separate tags, so that a hit can end the swing and leave the balloon on its way.
    /// </summary>
    private const string SwingTag = "Swing", BalloonTag = "SwingBalloon";

    public float RopeLength = 5;
    public RangedFloat HardDampeningThreshold = new(0.5f, 0.8f);
    /// <summary>Degrees a second, gained each second.</summary>
    public float HangRotationAcceleration = 10;

    // A swing goes out, back to a smaller angle on the same side, and to rest.
    public float SwingPhase1Duration = 0.35f;
    public float SwingPhase2Duration = 0.45f;
    public float SwingPhase3Duration = 0.2f;
    public float SwingMainAngle = 30;
    public float SwingRecoveryAngle = 10;
    /// <summary>A unit of time for each phase; 0, 1, 0 and 1 at their ends.</summary>
    public Curve SwingProgressCurve = new();

    internal bool IsSwinging { get; private set; }
    /// <summary>True also while the balloon waits for the end of a swing.</summary>
    internal bool IsBalloonMoving { get; private set; }

    private SideSwingStrictSettings ModeSettings => (SideSwingStrictSettings)Settings;
    private protected override Pendulum Rope =>
        new(RopeLength, ModeSettings.Gravity, ModeSettings.DampeningFactor, HardDampeningThreshold);
    private protected override Spin Turning =>
        new(HangRotationAcceleration, ModeSettings.HangRotationChangeInterval, ModeSettings.CollisionPush);

    protected override void OnCreate()
    {
        base.OnCreate();
        InitSettingsLikeRunner(new SideSwingStrictSettings());
    }

    public override void OnEnableController(float forwardOffset)
    {
        base.OnEnableController(forwardOffset);
        // DisableController may kill a routine before it clears its flag; a flag left true would
        // hold back the next swing or drift.
        IsSwinging = IsBalloonMoving = false;
    }

    public override void DisableController()
    {
        base.DisableController();
        Routines.Shared.KillTag(SwingTag);
        Routines.Shared.KillTag(BalloonTag);
    }

    public override void MoveRight(float swipe)
    {
        // The swipe is counted even when a running swing makes StartSwing ignore it; its length
        // has no effect.
        GameStateFlags.AddRunStatistic(StatId.CountSwipeRight, 1);
        StartSwing(1);
    }

    public override void MoveLeft(float swipe)
    {
        GameStateFlags.AddRunStatistic(StatId.CountSwipeLeft, 1);
        StartSwing(-1);
    }

    protected override void OnFrame()
    {
        base.OnFrame();
        if (!MayMove) return;
        if (!IsBalloonMoving && Time.Now > NextBalloonMovementChange) StartBalloonMovement();
        TurnAboutRope();
        if (IsSwinging) Swing();
    }

    private void StartSwing(float side)
    {
        if (IsSwinging) return;
        Routines.Shared.Run(SwingRoutine(side < 0 ? -1 : 1), tag: SwingTag);
        SpinTo(side);
    }

    private protected override void PushAwayFromObstacle(LaneObject hit)
    {
        // The killed routine can no longer clear IsSwinging, and StartSwing would refuse the new
        // swing while it is true.
        Routines.Shared.KillTag(SwingTag);
        IsSwinging = false;
        StartSwing(SideOf(hit, out _));
        SpinOfHit();
    }

    private IEnumerator<Wait> SwingRoutine(int side)
    {
        IsSwinging = true;
        double startTime = Time.Now;
        while (true)
        {
            yield return Wait.NextFrame;
            float time = (float)(Time.Now - startTime);
            if (time > SwingPhase1Duration + SwingPhase2Duration + SwingPhase3Duration) break;
            MoveToAngle(side * AngleAt(time) * MathX.DegToRad);
            FaceAlongRope();
        }
        // Frames seldom fall on the very end, so the last angle set above may still be a little
        // off rest.
        MoveToAngle(0);
        IsSwinging = false;
    }

    /// <summary>
    /// Gives degrees without a side. With the default values 0.35 s gives 30, 0.8 s gives 10 and 1
    /// s gives 0. The curve falls from 1 to 0 in its second unit, so 1 minus its value leads from
    /// the main angle to the recovery angle.
    /// </summary>
    private float AngleAt(float time)
    {
        if (time <= SwingPhase1Duration) return MathX.Lerp(0, SwingMainAngle, SwingProgressCurve.At(time / SwingPhase1Duration));
        time -= SwingPhase1Duration;
        if (time <= SwingPhase2Duration)
            return MathX.Lerp(SwingMainAngle, SwingRecoveryAngle, 1 - SwingProgressCurve.At(1 + time / SwingPhase2Duration));
        return MathX.Lerp(SwingRecoveryAngle, 0, SwingProgressCurve.At(2 + (time - SwingPhase2Duration) / SwingPhase3Duration));
    }

    /// <summary>The balloon drifts from the middle to either side, and from there back.</summary>
    private void StartBalloonMovement()
    {
        BalloonXTargetPosition = MathF.Abs(BalloonXPosition) >= 0.001f ? 0 : Rng.Shared.Value < 0.5f ? -BalloonWay : BalloonWay;
        Routines.Shared.Run(BalloonMoveRoutine(), tag: BalloonTag);
    }

    /// <summary>The character lags behind the balloon.</summary>
    private IEnumerator<Wait> BalloonMoveRoutine()
    {
        // Set before the wait: NextBalloonMovementChange stays in the past until the drift ends,
        // and OnFrame would otherwise start another drift each frame.
        IsBalloonMoving = true;
        while (IsSwinging) yield return Wait.NextFrame;
        float start = BalloonXPosition, end = BalloonXTargetPosition, passed;
        // The swing goes against the drift: from 0 to a target on the right, start - end is
        // negative, which gives side -1.
        StartSwing(start - end);
        double startTime = Time.Now;
        do
        {
            yield return Wait.NextFrame;
            passed = (float)(Time.Now - startTime) / SwingPhase1Duration;
            SetBalloonXPosition(MathX.Lerp(start, end, passed));
        }
        while (passed < 1);
        NextBalloonMovementChange = (float)Time.Now + ModeSettings.BalloonMovementChangeInterval.GetRandomValue();
        IsBalloonMoving = false;
    }
}
