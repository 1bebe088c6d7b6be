/*
 * Describes a capsule on a node as a Solid: a line along one axis, pushed out by a radius.
 */
namespace Engine;

public sealed class CapsuleCollider : ConvexCollider
{
    public Vector3 Center { get; set { field = value; Change(); } }
    public float Radius { get; set { field = value; Change(); } } = 0.5f;
    /// <summary>The whole length, both caps included.</summary>
    public float Height { get; set { field = value; Change(); } } = 2;
    /// <summary>The long axis: 0 x, 1 y, 2 z.</summary>
    public int Axis { get; set { field = value; Change(); } } = 1;

    private protected override Solid Shape()
    {
        Vector3 scale = Vector3.Abs(Node.WorldScale), half = Vector3.Zero;
        int axis = Math.Clamp(Axis, 0, 2);
        // The wider of the two cross scales counts, so the caps stay round.
        float radius = MathF.Abs(Radius) * MathF.Max(scale[(axis + 1) % 3], scale[(axis + 2) % 3]);
        // Height 2 and radius 0.5 at scale 1 leave 0.5; a height under two radii leaves 0, a ball.
        half[axis] = MathF.Max(MathF.Abs(Height) * scale[axis] / 2 - radius, 0);
        return new Solid(Node.PointToWorld(Center), Node.Rotation, half, radius);
    }
}
