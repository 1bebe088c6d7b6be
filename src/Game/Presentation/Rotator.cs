namespace Game;

/// <summary>Turns its node about an axis of its own, as fast as the game's clock runs.</summary>
public sealed class Rotator : Component
{
    /// <summary>Of any length; none leaves the node alone.</summary>
    public Vector3 Axis;
    /// <summary>Degrees a second.</summary>
    public float RotationSpeed = 180;

    protected override void OnFrame()
    {
        if (Axis == default) return;
        float angle = Time.Delta * RotationSpeed * MathX.DegToRad;
        Node.LocalRotation = Quaternion.Normalize(Node.LocalRotation * Quaternion.CreateFromAxisAngle(Vector3.Normalize(Axis), angle));
    }
}
