/*
 * Carries pose and field of view from a virtual camera to the rig, which blends them.
 */
namespace Engine;

public struct CameraState
{
    public Vector3 Position;
    public Quaternion Rotation;
    public float FieldOfView;

    /// <inheritdoc cref="Blend.Around"/>
    internal static CameraState Mix(in CameraState from, in CameraState to, float part, float around)
    {
        Quaternion rotation = Quaternion.Slerp(from.Rotation, to.Rotation, part);
        // Blends the points ahead, then steps back along the blended rotation: if both cameras
        // share that point, it stays put and the picture circles it.
        return new CameraState
        {
            Position = Vector3.Lerp(from.Ahead(around), to.Ahead(around), part) - Vector3.Transform(Vector3.UnitZ, rotation) * around,
            Rotation = rotation,
            FieldOfView = MathX.Lerp(from.FieldOfView, to.FieldOfView, part),
        };
    }

    private readonly Vector3 Ahead(float distance) => Position + Vector3.Transform(Vector3.UnitZ, Rotation) * distance;
}
