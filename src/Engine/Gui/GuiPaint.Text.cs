namespace Engine;

internal sealed partial class GuiPaint
{
    public float TextWidth(ReadOnlySpan<char> text, GuiStyle style) => text.Length * style.FontSize / 2;

    public void Text(Rect at, ReadOnlySpan<char> text, GuiStyle style)
    {
        for (int i = 0; i < text.Length; i++)
            if (text[i] != ' ') Box(new Rect(at.X + i * style.FontSize / 2, at.Y, style.FontSize / 2 - 1, style.FontSize), style.Color);
    }

    private static Material MaterialFor(Texture? texture) => null!;
}
