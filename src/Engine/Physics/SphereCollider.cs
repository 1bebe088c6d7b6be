/*
 * Describes a ball on a node as a Solid without extent, only a radius.
 */
namespace Engine;

/// <summary>A ball; of different scales the largest counts.</summary>
public sealed class SphereCollider : ConvexCollider
{
    public Vector3 Center { get; set { field = value; Change(); } }
    public float Radius { get; set { field = value; Change(); } } = 0.5f;

    private protected override Solid Shape()
    {
        Vector3 scale = Vector3.Abs(Node.WorldScale);
        // Scale (1, -3, 2) with radius 0.5 gives 1.5; the node's rotation cannot alter a ball.
        return new Solid(Node.PointToWorld(Center), Quaternion.Identity, Vector3.Zero,
            MathF.Abs(Radius) * MathF.Max(scale.X, MathF.Max(scale.Y, scale.Z)));
    }
}
