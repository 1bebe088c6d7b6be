namespace Game;

public struct AvailableCollectable
{
    public LaneObjectType CollectableType;
    /// <summary>A weight beside the others.</summary>
    public float probability;
}
