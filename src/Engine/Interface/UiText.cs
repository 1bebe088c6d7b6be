namespace Engine;

/// <summary>Rich text of the interface.</summary>
public class UiText : Graphic, IText
{
    public string Text { get; set; } = "";
    public float FontSize { get; set; } = 28;
    public TextAlign Align { get; set; } = TextAlign.Centre;
    /// <summary>The main font when none is set.</summary>
    public Font? Font { get; set; }
    public float EdgeWidth { get; set; }
    public Color EdgeColor { get; set; } = Color.Black;
    public float LineSpacing { get; set; } = 1;
    public bool Wraps { get; set; } = true;
    /// <summary>Shrinks from the font size down to this one until the text fits; 0 for never.</summary>
    public float SmallestSize { get; set; }
    /// <summary>How many characters show; invisible ones keep their width. Negative for all.</summary>
    public int VisibleCharacters { get; set; } = -1;

    public float Width(string text) => throw new NotImplementedException();

    /// <summary>The id of the link under a pixel of the picture, or null.</summary>
    public string? LinkAt(Vector2 pixel) => throw new NotImplementedException();
}
