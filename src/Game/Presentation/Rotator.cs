namespace Game;

/// <summary>Turns its node about an axis of its own, as fast as the game's clock runs.</summary>
public sealed class Rotator : Component
{
    /// <summary>An axis of any length; without any length the node stays as it is.</summary>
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
