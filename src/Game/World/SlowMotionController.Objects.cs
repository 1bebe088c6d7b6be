/*
 * Moves, switches off, reparents and scales scene objects for its callers. It keeps nothing
 * between calls: a movement is handed to Tween and a delayed switch-off runs on the shared
 * Routines, so both go on after the call has returned.
 */
namespace Game;

public static partial class SlowMotionController
{
    public static void MoveTransformOverTime(Node node, Vector3 target, float duration)
    {
        Vector3 from = node.Position;
        // With at most 0.01 seconds to go, or a target within 0.1 units, the node jumps there and
        // no tween starts.
        if (duration <= 0.01f || Vector3.Distance(from, target) <= 0.1f)
        {
            node.Position = target;
            return;
        }
        // One axis alone leaves the others to whoever else moves the node.
        bool x = MathX.Approximately(from.X, target.X), y = MathX.Approximately(from.Y, target.Y);
        bool z = MathX.Approximately(from.Z, target.Z);
        if (y && z) Tween.MoveAxis(node, axis: 0, target.X, duration);
        else if (x && z) Tween.MoveAxis(node, 1, target.Y, duration);
        else if (x && y) Tween.MoveAxis(node, 2, target.Z, duration);
        else Tween.Move(node, target, duration);
    }

    /// <summary>Switches the node off after so much game time.</summary>
    public static void DeactivateAfter(Node node, float seconds) => Routines.Shared.Run(Deactivate(node, seconds));

    public static void SwapChildren(Node a, Node b, bool keepWorld)
    {
        // Both lists are taken before any child moves; otherwise the second loop would also find
        // those just come from a and send them back.
        Node[] ofA = ChildrenOf(a), ofB = ChildrenOf(b);
        foreach (Node child in ofA) child.SetParent(b, keepWorld);
        foreach (Node child in ofB) child.SetParent(a, keepWorld);
    }

    /// <summary>The scale at which a sprite fills the view of the active camera.</summary>
    public static Vector3 SpriteFillScale(SpriteRenderer renderer, bool keepAspect)
    {
        if (MainBase.ActiveCamera.Live() is not Camera camera || renderer.Sprite.Live() is not Sprite sprite) return Vector3.One;
        float distance = Vector3.Distance(camera.Node.Position, renderer.Node.Position);
        // In perspective the visible height grows with the distance, and 1.2 adds a fifth: 10
        // units away at 60 degrees it is 1.2 × 11.55, about 13.9.
        float height = camera.Orthographic ? 2 * camera.OrthographicSize
            : distance * 1.2f * 2 * MathF.Tan(float.DegreesToRadians(camera.FieldOfView) / 2);
        Vector2 scale = new Vector2(height * camera.Aspect, height) / (sprite.Size / Renderer.InterfaceUnits);
        // The larger factor serves both axes, so 2 and 3 become 3 and 3: the view stays covered
        // and the sprite reaches beyond it on one axis.
        if (keepAspect) scale = new Vector2(MathF.Max(scale.X, scale.Y));
        return new Vector3(scale, 1);
    }

    private static IEnumerator<Wait> Deactivate(Node node, float seconds)
    {
        for (float passed = Time.Delta; passed < seconds; passed += Time.Delta) yield return Wait.NextFrame;
        if (node != null) node.Active = false;
    }

    private static Node[] ChildrenOf(Node node)
    {
        Node[] children = new Node[node.ChildCount];
        for (int i = 0; i < children.Length; i++) children[i] = node.Child(i);
        return children;
    }
}
