namespace Game;

/// <summary>A curve for a test group. Nothing in the game takes curves from groups yet.</summary>
public struct AbTestValue_Curve()
{
    public AbTestCurveType type;
    public Curve value = new();
}
