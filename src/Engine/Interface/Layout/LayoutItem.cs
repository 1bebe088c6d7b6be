namespace Engine;

/// <summary>What a child asks of the layout above it; negative sizes ask for nothing.</summary>
public sealed class LayoutItem : RectPart
{
    public Vector2 Preferred { get; set => Set(ref field, value); } = new(-1);
    public Vector2 Least { get; set => Set(ref field, value); } = new(-1);
    public bool Ignored { get; set => Set(ref field, value); }
}
