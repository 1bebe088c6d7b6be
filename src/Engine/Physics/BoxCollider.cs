/*
 * Describes a box on a node as a Solid with radius 0, its scaled size made positive and halved.
 */
namespace Engine;

public sealed class BoxCollider : ConvexCollider
{
    public Vector3 Center { get; set { field = value; Change(); } }
    public Vector3 Size { get; set { field = value; Change(); } } = Vector3.One;

    private protected override Solid Shape() =>
        new(Node.PointToWorld(Center), Node.Rotation, Vector3.Abs(Size * Node.WorldScale) / 2, 0);
}
