namespace Game;

public class MovementSettings : BaseMovementSettings
{
    public Curve TransitionJumpCurve = new();
    public float TransitionJumpCurveHeight;
    /// <summary>How far the running character leans forward, in degrees.</summary>
    public float CharacterForwardRotation;
}
