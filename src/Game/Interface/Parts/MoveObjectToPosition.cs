namespace Game;

/// <summary>Moves its node to a point of the world, ever slower, and turns it that way. Nothing in the game uses it yet.</summary>
public sealed class MoveObjectToPosition : Component
{
    private const float Near = 0.1f, TurnSpeed = 10;

    /// <summary>The part of the way that is left which a second would cover.</summary>
    public float speed = 1;

    public Vector3 target { get; private set; }

    public void setNewTarget(Vector3 position) => target = position;

    protected override void OnCreate() => target = Node.Position;

    protected override void OnFrame()
    {
        if (Vector3.Distance(Node.Position, target) < Near) return;
        Node.Position = MathX.Lerp(Node.Position, target, Time.Delta * speed);
        Vector3 way = target - Node.Position;
        way.Y = 0;
        if (way != default) Node.Rotation = MathX.Blend(Node.Rotation, MathX.LookRotation(way, Vector3.UnitY), Time.Delta * TurnSpeed);
    }
}
