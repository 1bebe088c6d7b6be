namespace Game;

/// <summary>Small effects for controls and clips: a rectangle grows out of the place that was touched.</summary>
public sealed class GUIPanelActions : Component
{
    public static GUIPanelActions? instance { get; private set; }

    protected override void OnCreate() => instance = this;

    // Controls and clips can call these by their name; none in the game does yet.

    /// <summary>Moves the pivot of the target's first child to where the caller stands.</summary>
    public void effect_ChangePivotPointToCaller(Node? caller, UiRect target)
    {
        if (caller == null) return;
        Vector3 way = caller.Position - target.Node.Position, scale = target.Node.LocalScale;
        target.Node.Child(0).Get<UiRect>()!.Pivot = new Vector2(way.X / (target.Size.X * scale.X), way.Y / (target.Size.Y * scale.Y));
    }

    /// <summary>Moves the target's own pivot to a point of the world, seen from the reference.</summary>
    public void effect_ChangePivotPointToCaller(Vector2 point, UiRect reference, UiRect target)
    {
        Vector3 way = new Vector3(point, 0) - reference.Node.Position, scale = reference.Node.LocalScale;
        target.Pivot = new Vector2(way.X / (target.Size.X * scale.X), way.Y / (target.Size.Y * 1.5f * scale.Y));
    }
}
