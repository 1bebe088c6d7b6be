namespace Game;

public class MovementSettings : BaseMovementSettings
{
    /// <summary>How far the running character leans forward, in degrees.</summary>
    public float CharacterForwardRotation;

    // Nothing in the game reads these yet.
    public Curve TransitionJumpCurve = new();
    public float TransitionJumpCurveHeight;
}
