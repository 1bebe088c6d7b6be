namespace Game;

/// <summary>A curve of a model's light. Nothing in the game reads it yet.</summary>
public struct NamedCurve()
{
    public string Name = "";
    public Curve Curve = new();
}
