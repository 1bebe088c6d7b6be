/*
 * Binds the node that is to move to the lane object it may belong to; LaneObject refers to it
 * through moveTowardsTarget.
 */
namespace Game;

/// <summary>Moves a lane object to a place or after a node.</summary>
public sealed partial class LaneObjectMoveTowards(Node movedTransform)
{
    /// <summary>
    /// Set once from the constructor, so another node needs another instance.
    /// </summary>
    public Node movedTransform { get; } = movedTransform;
    public LaneObject? laneObject { get; set; }
    public byte cleaned { get; set; }
    public byte expectToBeKilled { get; set; }

    public bool IsMoving => NotYet.Answer(false);
    public void FlyToPosition(Vector3 targetPos, float speed, float arcHeight, LaneObject laneObject) => NotYet.Say();
    public void MoveTowards(Vector3 targetPos, float speed, float jumpHeightModifier) => NotYet.Say();
    public void MoveTowards(Node target, float speed) => NotYet.Say();
    public void HandleDestroyComponent() => NotYet.Say();
    public static Vector3 ParabolicLerp(Vector3 start, Vector3 end, float height, float t) => NotYet.Answer<Vector3>(default);
}
