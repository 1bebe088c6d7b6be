namespace Engine;

/// <summary>The shape of a jolt: what is added to the camera's position and rotation over its duration.</summary>
public sealed class ImpulseSignal : DataAsset
{
    public float Duration = 0.3f;
    public Curve PositionX = new(), PositionY = new(), PositionZ = new();
    public Curve EulerX = new(), EulerY = new(), EulerZ = new();

    internal Vector3 Position(float time) => new(PositionX.At(time), PositionY.At(time), PositionZ.At(time));
    internal Vector3 Euler(float time) => new(EulerX.At(time), EulerY.At(time), EulerZ.At(time));
}
