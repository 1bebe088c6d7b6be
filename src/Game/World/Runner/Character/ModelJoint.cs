namespace Game;

/// <summary>
/// Lets the body be put elsewhere at once while nobody sees a jump: his model, his shadow and the camera's way along the road
/// take a moment to get there. Call <see cref="MoveBody"/> and <see cref="TurnBody"/> in place of setting his position and turn.
/// </summary>
[Order(frame: -100, late: 150)]
public sealed class ModelJoint : Component
{
    /// <summary>Farther away he is somewhere else: nobody expects to see the way.</summary>
    private const float Elsewhere = 8;

    private MainCharacterController character = null!;
    // What the model was from the body when this began.
    private Vector3 start;
    private Quaternion turn = Quaternion.Identity;
    private float duration, elapsed;
    // The model's own place while it is shown elsewhere.
    private (Node Model, Vector3 Position, Quaternion Rotation)? own;

    /// <summary>So far the model is from its place.</summary>
    public Vector3 Gap { get; private set; }

    protected override void OnCreate() => character = Node.Get<MainCharacterController>()!;

    /// <summary>The body is there now, the model after so many seconds.</summary>
    public void MoveBody(Vector3 position, float seconds)
    {
        Vector3 way = Node.Position - position;
        if (way.Length() < Elsewhere) Lag(way, seconds);
        else End();
        Node.Position = position;
    }

    public void TurnBody(Quaternion rotation, float seconds)
    {
        turn = Quaternion.Normalize(Quaternion.Inverse(rotation) * Node.Rotation * turn);
        Lag(Vector3.Zero, seconds);
        Node.Rotation = rotation;
    }

    /// <summary>For who moves the body himself: the model is behind by that much, and catches up.</summary>
    public void Lag(Vector3 way, float seconds)
    {
        start = Gap += way;
        // A small step after a large one does not hurry it.
        (duration, elapsed) = (MathF.Max(seconds, duration - elapsed), 0);
    }

    // Whoever places the model places it where it belongs.
    protected override void OnFrame()
    {
        if (own is var (model, position, rotation) && model != null) (model.LocalPosition, model.LocalRotation) = (position, rotation);
        own = null;
    }

    protected override void OnLate()
    {
        if (duration == 0 || character.Visuals == null) return;
        elapsed += Time.Delta;
        float left = 1 - elapsed / duration;
        if (!(left > 0))
        {
            End();
            return;
        }
        // Feet in the ground are noticed, so he is up before he is over.
        Gap = start * new Vector3(left, left * left * left, left);
        Node model = character.Visuals;
        own = (model, model.LocalPosition, model.LocalRotation);
        Quaternion part = Quaternion.Slerp(Quaternion.Identity, turn, left);
        model.LocalPosition = Vector3.Transform(model.LocalPosition, part);
        model.LocalRotation = part * model.LocalRotation;
        model.Position += Gap;
        // These have followed the body already.
        if (character.Shadow != null) character.Shadow.Position += Gap with { Y = 0 };
        LevelController.instance!.RunningCameraDolly.Node.Position += new Vector3(0, 0, Gap.Z);
    }

    private void End()
    {
        Gap = Vector3.Zero;
        turn = Quaternion.Identity;
        duration = 0;
    }
}
