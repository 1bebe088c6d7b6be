namespace Engine;

/// <summary>What a child asks of the layout above it; negative sizes ask for nothing.</summary>
public sealed class LayoutItem : Component
{
    public Vector2 Preferred { get; set; } = new(-1);
    public Vector2 Least { get; set; } = new(-1);
    public bool Ignored { get; set; }
}
