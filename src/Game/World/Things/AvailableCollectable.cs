namespace Game;

public struct AvailableCollectable
{
    public LaneObjectType CollectableType;
    /// <summary>The weight of the type among the others of its list.</summary>
    public float probability;
}
