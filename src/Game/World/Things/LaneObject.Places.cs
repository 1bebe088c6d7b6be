namespace Game;

// Where the object stands, as its collider has it; without one, where its node is.
public sealed partial class LaneObject
{
    public Vector3 GetCenterPosition() => MyCollider.Live() switch
    {
        null => MyTransform.Position,
        BoxCollider box => MyTransform.PointToWorld(box.Center),
        SphereCollider sphere => MyTransform.PointToWorld(sphere.Center),
        Collider other => MyTransform.PointToWorld(other.Node.LocalPosition),
    };

    public Vector3 GetFrontPosition() => GetCenterPosition() - new Vector3(0, 0, HalfLength);
    public Vector3 GetBackPosition() => GetCenterPosition() + new Vector3(0, 0, HalfLength);

    public Vector3 ObstacleCenter => MyCollider.Live() is BoxCollider box ? box.Node.Position + box.Center : Vector3.Zero;
    public Vector3 ObstacleSize => MyCollider.Live() is BoxCollider box ? box.Size : Vector3.Zero;

    /// <summary>Half the object's length with its ramp, which lies before and behind it.</summary>
    private float HalfLength
    {
        get
        {
            if (MyCollider == null) return 0;
            float ramp = RampCollider == null ? 0 : SlowMotionController.BoxColliderDepth(RampCollider.Get<BoxCollider>());
            return MyCollider.Bounds.Extents.Z + ramp;
        }
    }
}
