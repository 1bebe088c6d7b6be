namespace Game;

/// <summary>Runs, jumps and slides on three lanes. Input only asks; the loops do what is asked when it can be done.</summary>
public sealed partial class BasicRunnerController : MovementController
{
    public CapsuleCollider SlideCollider = null!;
    /// <summary>A point below the feet.</summary>
    public Node GroundCheck = null!;
    public bool UseSlideScaling;
    public bool UseSlideSlowDown;

    public new BasicRunnerSettings Settings => (BasicRunnerSettings)base.Settings;
}
