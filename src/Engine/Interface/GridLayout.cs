namespace Engine;

/// <summary>Children in equal cells, row by row.</summary>
public sealed class GridLayout : Component
{
    public Vector4 Padding { get; set; }
    public Vector2 Spacing { get; set; }
    public Vector2 Cell { get; set; } = new(100);
    public TextAlign Align { get; set; } = TextAlign.TopLeft;
    /// <summary>As many as fit when 0.</summary>
    public int Columns { get; set; }
}
