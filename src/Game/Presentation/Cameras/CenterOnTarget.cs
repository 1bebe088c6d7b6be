namespace Game;

/// <summary>Turns its node to its target. Nothing in the game uses it yet.</summary>
[Order(late: 100)]
public sealed class CenterOnTarget : Component
{
    public Node? Target;

    public void SetTarget(Node? target) => Target = target;

    protected override void OnLate()
    {
        if (Target != null) Node.Forward = Target.Position - Node.Position;
    }
}
