namespace Engine;

public abstract class LineLayout : Component
{
    /// <summary>Left, bottom, right, top.</summary>
    public Vector4 Padding { get; set; }
    public float Spacing { get; set; }
    public TextAlign Align { get; set; } = TextAlign.TopLeft;
    /// <summary>Gives the children their preferred sizes, or the whole room where they ask for more.</summary>
    public bool ControlsSize { get; set; }
}
