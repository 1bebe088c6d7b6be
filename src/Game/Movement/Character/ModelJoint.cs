namespace Game;

/// <summary>
/// Lets the body be put elsewhere at once while nobody sees a jump: his model, his shadow and the camera's way along the road
/// take a moment to get there. Call <see cref="MoveBody"/> in place of setting his position.
/// </summary>
[Order(frame: -100, late: 150)]
public sealed class ModelJoint : Component
{
    private MainCharacterController character = null!;
    // From the body to where the model was when this began, and what of it is on the model now.
    private Vector3 start, shift;
    private float duration, elapsed;

    /// <summary>So far the model is from its place.</summary>
    public Vector3 Gap { get; private set; }

    protected override void OnCreate() => character = Node.Get<MainCharacterController>()!;

    /// <summary>The body is there now, the model after so many seconds.</summary>
    public void MoveBody(Vector3 position, float seconds)
    {
        Lag(Node.Position - position, seconds);
        Node.Position = position;
    }

    /// <summary>For who moves the body himself: the model is behind by that much, and catches up.</summary>
    public void Lag(Vector3 way, float seconds)
    {
        start = Gap = seconds > 0 ? Gap + way : Vector3.Zero;
        // A small step after a large one does not hurry it.
        (duration, elapsed) = (MathF.Max(seconds, duration - elapsed), 0);
    }

    // Whoever places the model places it where it belongs.
    protected override void OnFrame()
    {
        if (shift == Vector3.Zero) return;
        if (character.Visuals != null) character.Visuals.LocalPosition -= shift;
        shift = Vector3.Zero;
    }

    protected override void OnLate()
    {
        if (Gap == Vector3.Zero || character.Visuals == null) return;
        elapsed += Time.Delta;
        float left = MathF.Max(0, 1 - elapsed / duration);
        // Feet in the ground are noticed, so he is up before he is over.
        Gap = start * new Vector3(left, left * left * left, left);
        Node model = character.Visuals;
        Vector3 own = model.LocalPosition;
        model.Position += Gap;
        shift = model.LocalPosition - own;
        // These have followed the body already.
        if (character.Shadow != null) character.Shadow.Position += Gap with { Y = 0 };
        LevelController.instance!.RunningCameraDolly.Node.Position += new Vector3(0, 0, Gap.Z);
    }
}
