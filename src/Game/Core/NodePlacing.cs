namespace Varnel.Base;

/// <summary>Short ways to move a node along one axis.</summary>
public static class NodePlacing
{
    public static void SetPositionX(this Node node, float x) => node.Position = node.Position with { X = x };
    public static void SetPositionY(this Node node, float y) => node.Position = node.Position with { Y = y };
    public static void SetPositionZ(this Node node, float z) => node.Position = node.Position with { Z = z };
    public static void SetLocalPositionY(this Node node, float y) => node.LocalPosition = node.LocalPosition with { Y = y };

    /// <summary>Puts the node where its parent is, as its parent stands.</summary>
    public static void ResetLocalTransform(this Node node)
    {
        node.LocalPosition = Vector3.Zero;
        node.LocalRotation = Quaternion.Identity;
        node.LocalScale = Vector3.One;
    }
}
