namespace Game;

/// <summary>A camera that looks along a scene from side to side. Nothing in the game uses it yet.</summary>
public sealed class MissionCamera : Component
{
    public static MissionCamera? instance { get; private set; }

    public float LeftLimit;
    public float RightLimit;
    public float DragThreshold;

    /// <summary>Follows a finger: the camera goes the other way, up to the limit on that side.</summary>
    public void MoveCamera(Vector3 delta)
    {
        float x = Node.Position.X - delta.X;
        Node.Position = Node.Position with { X = delta.X < 0 ? MathF.Min(x, RightLimit) : MathF.Max(x, LeftLimit) };
    }

    protected override void OnCreate() => instance = this;

    protected override void OnDestroy()
    {
        if (instance == this) instance = null;
    }
}
