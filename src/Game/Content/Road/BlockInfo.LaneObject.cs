namespace Game;

public sealed partial class BlockInfo
{
    /// <summary>Where a block places an obstacle, a collectable or a group of them.</summary>
    public struct LaneObject
    {
        public LaneObjectGroupType GroupType;
        public LaneObjectType ObjectType;
        /// <summary>The template comes from the set that the sites of a theme share.</summary>
        public bool UsesSharedAsset;
        public int ObjectAssetIndex;
        public bool RandomizeLane;
        public bool DisableShadow;
        public Lane Lane;
        public LaneLayer Layer;
        /// <summary>The width in lanes.</summary>
        public byte Width;
        /// <summary>Position, rotation and scale hold as written; otherwise only the position's z counts.</summary>
        public bool CustomPosition;
        public Vector3 Position;
        public Vector3 Rotation;
        public Vector3 Scale;
        public float ReactToPlayedDist;
        public bool CannotCollide;
        public MovementDirection MovementDirection;
        public float MovementSpeed;
        public float StoppingDistance;
        public LaneObjectType ChildObjectType;
        public bool ChildUsesSharedAsset;
        public int ChildObjectAssetIndex;
        public int ChildObjectCount;
        public float ChildObjectExtraOffset;
        public GroupCurveType GroupCurve;
        /// <summary>The lengths of the parent and of one child along the road.</summary>
        public float ParentZBounds;
        public float ChildrenZBounds;
    }
}
