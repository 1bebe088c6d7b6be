namespace Game;

/// <summary>Stands where its target stands, on the chosen axes.</summary>
[Order(late: 100)]
public sealed partial class SimpleTargetFollower : Component
{
    public bool FollowX = true;
    public bool FollowY = true;
    public bool FollowZ = true;
    public Node? Target;

    protected override void OnLate() => NotYet.Say();
}
