namespace Engine;

public struct CameraState
{
    public Vector3 Position;
    public Quaternion Rotation;
    public float FieldOfView;

    internal static CameraState Mix(in CameraState from, in CameraState to, float part) => new()
    {
        Position = Vector3.Lerp(from.Position, to.Position, part),
        Rotation = Quaternion.Slerp(from.Rotation, to.Rotation, part),
        FieldOfView = MathX.Lerp(from.FieldOfView, to.FieldOfView, part),
    };
}
