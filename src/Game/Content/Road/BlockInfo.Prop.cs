namespace Game;

public sealed partial class BlockInfo
{
    /// <summary>Where a block places a prop; the rotation in degrees.</summary>
    public struct Prop
    {
        public LaneObjectType PropType;
        public bool DisableShadow;
        public Vector3 LocalPosition;
        public Vector3 LocalRotation;
        public Vector3 LocalScale;
    }
}
