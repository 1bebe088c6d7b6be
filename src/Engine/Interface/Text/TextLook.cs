namespace Engine;

/// <summary>How a text is set, apart from its words.</summary>
internal record struct TextLook()
{
    public float Size = 28;
    public float SmallestSize = 0;
    public float LineSpacing = 0;
    public bool Wraps = true;
    public TextAlign Align = TextAlign.Centre;
    public float EdgeWidth = 0;
    public Color EdgeColor = Color.Black;
    public int VisibleCharacters = -1;
}
