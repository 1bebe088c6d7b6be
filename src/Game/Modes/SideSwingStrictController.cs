namespace Game;

/// <summary>Hangs below a balloon and swings once for each swipe.</summary>
public sealed partial class SideSwingStrictController : MovementController
{
    public Node Balloon = null!;
    public Node RopeObject = null!;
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
}
