/*
 * Holds a string with its size, alignment, font and colour for a renderer in the world; the
 * setters only store, and Font is null until one is set.
 */
namespace Engine;

/// <summary>Text without marks that stands in the world.</summary>
public sealed class WorldPlainText : Renderer, IText
{
    public string Text { get; set; } = "";
    public float FontSize { get; set; } = 28;
    public TextAlign Align { get; set; } = TextAlign.Centre;
    public Font? Font { get; set; }
    public Color Color { get; set; } = Color.White;

    public float Width(string text) => throw new NotImplementedException();
    internal override void Collect(DrawList list) => throw new NotImplementedException();
}
