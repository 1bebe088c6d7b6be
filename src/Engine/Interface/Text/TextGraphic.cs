namespace Engine;

/// <summary>Text that is set in a rectangle of the interface.</summary>
public abstract class TextGraphic : Graphic, IText
{
    private readonly TextBlock block = new();
    private TextLook look = new();
    private bool isRead;

    public string Text { get; set => Reread(ref field, value); } = "";
    public Font? Font { get; set => Reread(ref field, value); }
    public float FontSize { get => look.Size; set => Reset(ref look.Size, value); }

    /// <summary>The text shrinks from the font size down to this one until it fits; 0 for never.</summary>
    public float SmallestSize { get => look.SmallestSize; set => Reset(ref look.SmallestSize, value); }

    public TextAlign Align { get => look.Align; set => Set(ref look.Align, value); }
    public bool Wraps { get => look.Wraps; set => Reset(ref look.Wraps, value); }

    /// <summary>What is added to the distance of the lines, in hundredths of the font size.</summary>
    public float LineSpacing { get => look.LineSpacing; set => Reset(ref look.LineSpacing, value); }

    public float EdgeWidth { get => look.EdgeWidth; set => Set(ref look.EdgeWidth, value); }
    public Color EdgeColor { get => look.EdgeColor; set => Set(ref look.EdgeColor, value); }

    /// <summary>How many characters show; the others keep their places. Negative for all.</summary>
    public int VisibleCharacters { get => look.VisibleCharacters; set => Set(ref look.VisibleCharacters, value); }

    /// <summary>Whether marks for colour, underlining and links are read.</summary>
    private protected abstract bool HasMarks { get; }

    public float Width(string text) => InterfaceTurns.Current.Measure(text, Font, HasMarks, FontSize);

    internal override float Wish(UiRect rect, int axis) =>
        axis == 0 ? Block.Width(look.Size) : Block.Height(look, rect.SizeAlong(0));

    protected override void Build(UiMesh mesh) => Block.Build(mesh, Area.Rect, look, Color, Density);

    private protected string? FindLink(Vector2 pixel) => Covers(pixel, out Vector2 local) ? Block.LinkAt(local, Area.Rect, look) : null;

    private TextBlock Block
    {
        get
        {
            if (!isRead) block.Read(Text, Font != null ? Font : InterfaceTurns.Current.MainFont, HasMarks);
            isRead = true;
            return block;
        }
    }

    /// <summary>Pixels for a unit. Enlarged texts are drawn larger, in few steps, so that a growing panel draws nothing anew.</summary>
    private float Density
    {
        get
        {
            if (Canvas.Live() is not Canvas canvas) return 1;
            float enlarged = Node.WorldScale.Y / MathF.Max(canvas.Frame.Node.WorldScale.Y, 1e-6f);
            return canvas.Scale * InterfaceTurns.Current.Sharpness * (enlarged > 2.5f ? 4 : enlarged > 1.25f ? 2 : 1);
        }
    }

    private void Reread<T>(ref T value, T to)
    {
        if (!Replace(ref value, to)) return;
        isRead = false;
        Resized();
    }

    private void Reset<T>(ref T value, T to)
    {
        if (Replace(ref value, to)) Resized();
    }
}
