namespace Engine;

/// <summary>How a control of the debug interface looks. Copies can be changed; a size of 0 is the control's own.</summary>
public sealed record GuiStyle
{
    public float FontSize { get; set; } = 12;
    public bool Bold { get; set; }
    public Color Color { get; set; } = Color.White;
    public TextAlign Align { get; set; } = TextAlign.Left;
    public float FixedWidth { get; set; }
    public float FixedHeight { get; set; }
    /// <summary>Fills the width that the control is given, whatever the fixed one says.</summary>
    public bool Stretches { get; set; }

    /// <summary>A fresh copy of what controls have when they are given no style.</summary>
    public static GuiStyle Label => new();
    public static GuiStyle Button => new() { Align = TextAlign.Centre };
    public static GuiStyle HorizontalBar => new() { FixedHeight = 10 };
    public static GuiStyle VerticalBar => new() { FixedWidth = 10 };

    internal Rect Fit(Rect at) => at with
    {
        Width = FixedWidth > 0 && !Stretches ? FixedWidth : at.Width,
        Height = FixedHeight > 0 ? FixedHeight : at.Height,
    };
}
