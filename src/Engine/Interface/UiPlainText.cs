/*
 * Holds a string with its font size, alignment and font as plain values; the setters store and
 * rebuild nothing.
 */
namespace Engine;

/// <summary>Text of the interface without marks.</summary>
public sealed class UiPlainText : Graphic, IText
{
    public string Text { get; set; } = "";
    public float FontSize { get; set; } = 28;
    public TextAlign Align { get; set; } = TextAlign.Centre;
    public Font? Font { get; set; }

    public float Width(string text) => throw new NotImplementedException();
}
