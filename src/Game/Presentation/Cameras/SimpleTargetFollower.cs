/*
 * Copies the target's world position in OnLate, axis by axis, and without a target leaves the node
 * where it is.
 */
namespace Game;

/// <summary>Stands where its target stands, on the chosen axes.</summary>
[Order(late: 100)]
public sealed class SimpleTargetFollower : Component
{
    public bool FollowX = true;
    public bool FollowY = true;
    public bool FollowZ = true;
    public Node? Target;

    protected override void OnLate()
    {
        if (Target == null) return;
        (Vector3 own, Vector3 its) = (Node.Position, Target.Position);
        // With FollowY off, own (1, 2, 3) and target (4, 5, 6) give (4, 2, 6).
        Node.Position = new Vector3(FollowX ? its.X : own.X, FollowY ? its.Y : own.Y, FollowZ ? its.Z : own.Z);
    }
}
