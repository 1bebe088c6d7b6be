namespace Game;

public static partial class SlowMotionController
{
    /// <summary>The height of the box's top; −1 for what is no box.</summary>
    public static float BoxColliderTopY(Collider? collider) => Box(collider).Live() is BoxCollider box ? box.Bounds.Max.Y : -1;

    /// <summary>How long the box is on the ground when it stands as steeply as its node; −1 for what is no box.</summary>
    public static float BoxColliderDepth(Collider? collider) =>
        Box(collider).Live() is BoxCollider box ? box.Size.Z * MathF.Sin(float.DegreesToRadians(90 - box.Node.LocalEuler.X)) : -1;

    public static LaneObject? LaneObjectOfCollider(Collider? collider) => collider.Live()?.Node.GetAbove<LaneObject>();

    private static BoxCollider? Box(Collider? collider) => collider.Live() as BoxCollider;
}
