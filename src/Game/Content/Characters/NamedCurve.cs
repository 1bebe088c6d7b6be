namespace Game;

public struct NamedCurve()
{
    public string Name = "";
    public Curve Curve = new();
}
