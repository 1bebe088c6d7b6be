namespace Game;

public sealed partial class BasicRunnerController
{
    public bool OnHighGround { get; set; }
    /// <summary>From the point below the feet to him.</summary>
    internal Vector3 GroundCheckOffset { get; set; }
}
