namespace Game;

/// <summary>
/// Lets a character's body be put elsewhere at once while nobody sees a jump: his model, his shadow and the camera's way along the
/// road take a moment to get there. The joint notices by itself when he is put aside, up or round faster than anybody moves. For a
/// shorter step, and for a way along the road, call <see cref="MoveBody"/> and <see cref="TurnBody"/>.
/// </summary>
[Order(frame: -1000, late: 150)]
public sealed partial class ModelJoint : Component
{
    /// <summary>Farther away the character is somewhere else: nobody expects to see the way.</summary>
    private const float Elsewhere = 60;
    /// <summary>A way of this length takes the whole picture along, which needs more time.</summary>
    private const float Far = 8, FarSeconds = 0.4f;

    private MainCharacterController character = null!;
    private Lateness moving, turning;
    // How far the model was from the body, and how it was turned, when this began.
    private Vector3 start;
    private Quaternion turn = Quaternion.Identity;
    // The model's own place while it is shown elsewhere.
    private (Node Model, Vector3 Position, Quaternion Rotation)? own;

    /// <summary>So far the model is from its place.</summary>
    public Vector3 Gap { get; private set; }

    protected override void OnCreate() => character = Node.Get<MainCharacterController>()!;

    /// <summary>The body is there now, the model after so many seconds.</summary>
    public void MoveBody(Vector3 position, float seconds)
    {
        Vector3 way = Node.Position - position;
        Lag(way, way.Length() < Far ? seconds : FarSeconds);
        Node.Position = position;
    }

    public void TurnBody(Quaternion rotation, float seconds)
    {
        Node.Rotation = rotation;
        turning.Begin(seconds);
        isTurned = true;
    }

    /// <summary>For who moves the body himself: the model is behind by that much, and catches up.</summary>
    public void Lag(Vector3 way, float seconds)
    {
        place -= way;
        start = Gap = way.Length() < Elsewhere ? Gap + way : Vector3.Zero;
        moving.Begin(seconds);
    }

    // Whoever places the model places it where it belongs. A finger's stroke may do that, too.
    protected override void OnFrame()
    {
        if (own is var (model, position, rotation) && model != null) (model.LocalPosition, model.LocalRotation) = (position, rotation);
        own = null;
    }

    protected override void OnLate()
    {
        LevelController? level = LevelController.instance;
        if (level == null || level.MainCharacterController != character || character.Visuals.Live() is not { } model) return;
        Meet(model);
        NoticeStep();
        NoticeTurn(model);
        moving.Pass(Time.Delta);
        turning.Pass(Time.Delta);
        if (moving.Left > 0 || turning.Left > 0) Show(model, level.RunningCameraDolly);
        else Gap = Vector3.Zero;
        shown = model.Rotation;
    }

    private void Show(Node model, TargetFollower dolly)
    {
        float left = moving.Left;
        // Feet in the ground are noticed, so he is up before he is over. The picture begins and ends its way gently.
        Gap = start * new Vector3(left, start.Y < 0 ? left * left * left : left, left * left * (3 - 2 * left));
        own = (model, model.LocalPosition, model.LocalRotation);
        Quaternion part = Quaternion.Slerp(Quaternion.Identity, turn, turning.Left);
        model.LocalPosition = Vector3.Transform(model.LocalPosition, part);
        model.LocalRotation = part * model.LocalRotation;
        model.Position += Gap;
        // The shadow and the camera have followed the body already.
        if (character.Shadow != null) character.Shadow.Position += Gap with { Y = 0 };
        dolly.Node.Position += new Vector3(0, 0, Gap.Z);
    }

    /// <summary>How long the model needs, and how much of that is left, from 1 to 0.</summary>
    private struct Lateness
    {
        private float duration, elapsed;

        public readonly float Left => elapsed < duration ? 1 - elapsed / duration : 0;

        /// <summary>A small step after a large one does not hurry the model.</summary>
        public void Begin(float seconds) => (duration, elapsed) = (MathF.Max(seconds, duration - elapsed), 0);
        public void Pass(float seconds) => elapsed += seconds;
    }
}
