namespace Game;

public struct AbTestValue_Curve()
{
    public AbTestCurveType type;
    public Curve value = new();
}
