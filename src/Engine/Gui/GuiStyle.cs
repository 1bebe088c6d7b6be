namespace Engine;

/// <summary>How a control of the debug interface looks. Copies can be changed; a size of 0 is the control's own.</summary>
public sealed record GuiStyle
{
    public float FontSize { get; set; } = 16;
    public bool Bold { get; set; }
    public Color Color { get; set; } = Color.White;
    public TextAlign Align { get; set; } = TextAlign.Left;
    public float FixedWidth { get; set; }
    public float FixedHeight { get; set; }
    public bool Stretches { get; set; } = true;
}
