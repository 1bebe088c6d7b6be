namespace Game;

/// <summary>Keeps the player's ears, which are on the same node, where something else is.</summary>
[Order(late: 100)]
public sealed class AudioHandler : Component
{
    private Node? target;

    public static AudioHandler? Instance { get; private set; }

    public void FollowTarget(Node? node) => target = node;

    protected override void OnCreate() => Instance = this;

    protected override void OnLate()
    {
        if (target != null) Node.Position = target.Position;
    }
}
