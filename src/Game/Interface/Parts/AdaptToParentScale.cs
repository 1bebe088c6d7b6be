namespace Game;

/// <summary>Below a mirrored parent the node is mirrored back, once when it begins. Nothing in the game uses it yet.</summary>
public sealed class AdaptToParentScale : Component
{
    public bool adaptX;
    public bool adaptY;

    protected override void OnStart()
    {
        if (Node.Parent.Live() is not Node parent) return;
        Vector3 above = parent.LocalScale, own = Node.LocalScale;
        if (adaptX && above.X != 0) own = new Vector3(MathF.Sign(above.X), own.Y, 1);
        if (adaptY && above.Y != 0) own = new Vector3(own.X, MathF.Sign(above.Y), 1);
        Node.LocalScale = own;
    }
}
