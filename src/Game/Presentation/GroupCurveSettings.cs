namespace Game;

/// <summary>The path that the children of a group follow.</summary>
public struct GroupCurveSettings()
{
    public GroupCurveType groupCurve;
    public float ChildSpacing;
    public Curve curve = new();
}
