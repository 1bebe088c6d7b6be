namespace Engine;

/// <summary>A line of a set text: its letters, and its width in parts of the font size.</summary>
internal readonly record struct TextLine(int First, int End, float Width);
