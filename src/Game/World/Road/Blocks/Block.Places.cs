namespace Game;

// Where things stand on the block. In a mirrored one left is right, and what looks to the left looks to the right.
public sealed partial class Block
{
    public static Lane GetLaneWithLaneIndex(int laneCount, int laneIndex) => laneCount == 3 ? (Lane)(laneIndex - 1) : Lane.Middle;
    public Vector3 ModifyLaneobjectPosition(Vector3 p) => p with { X = p.X * LaneObjectPosMult };
    public Vector3 ModifyLaneobjectRotationEuler(Vector3 euler) => euler with { Y = euler.Y * LaneObjectPosMult };

    /// <summary>Hangs an object below the block where its layout has it.</summary>
    internal void PlaceLaneObject(Node laneObject, in BlockInfo.LaneObject placement)
    {
        laneObject.SetParent(LaneObjectsHolder, keepWorld: false);
        laneObject.LocalPosition = ModifyLaneobjectPosition(LevelController.GetPlace(placement, placement.Lane));
        if (placement.CustomPosition)
        {
            laneObject.LocalEuler = ModifyLaneobjectRotationEuler(placement.Rotation);
            laneObject.LocalScale = placement.Scale;
            return;
        }
        laneObject.LocalRotation = Quaternion.Identity;
    }

    /// <summary>Places a child of a group; for a single object it only draws what the placement leaves to chance.</summary>
    public void SetupLaneObject(Node? laneObject, in BlockInfo.LaneObject placement, byte randomIndex, float speed, bool asChild,
        int childIndex)
    {
        if (laneObject == null) return;
        // Nobody uses the lane, but what is drawn afterwards depends on it.
        if (placement.RandomizeLane) LevelController.GetRandomLane((RandomStream)randomIndex);
        if (!asChild) return;
        bool hasParent = placement.GroupType == LaneObjectGroupType.GroupWithParent;
        laneObject.LocalPosition = !hasParent && placement.GroupCurve != GroupCurveType.None
            ? ModifyLaneobjectPosition(laneObject.Parent!.Get<LaneObject>()!.GetCurvedChildOffset(childIndex, speed))
            : PositionLaneObjectChild(hasParent ? placement.ParentZBounds : 0, placement.ChildrenZBounds, childIndex,
                placement.ChildObjectExtraOffset, hasParent ? 1 : 0);
    }

    /// <summary>Children stand in a row, behind their parent if the group has one.</summary>
    public static Vector3 PositionLaneObjectChild(float parentZBounds, float childrenZBounds, int childIndex, float extraOffset,
        int parentCount) =>
        new(0, 0, 0.5f * childrenZBounds + parentZBounds + childIndex * childrenZBounds + (parentCount + childIndex) * extraOffset);
}
