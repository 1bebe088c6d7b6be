namespace Engine;

/// <summary>The canvases of one host: brought up to date when somebody looks at them, drawn above the picture or in it.</summary>
internal sealed class InterfaceTurns : IPictureLayer
{
    private static readonly Comparison<Canvas> BackToFront = Canvas.Compare;

    private readonly List<Canvas> heads = [];
    private readonly TextBlock measured = new();
    private float sharpness = 1;

    public static InterfaceTurns Current { get; set; } = new(null);

    public InterfaceTurns(IGlyphs? glyphs)
    {
        Glyphs = glyphs ?? new PlainGlyphs();
        Screen.Resized = FollowPicture;
    }

    public IGlyphs Glyphs { get; }
    public GlyphAtlas Atlas { get; } = new();

    /// <summary>Those that run, in no order.</summary>
    public List<Canvas> Canvases { get; } = [];

    /// <summary>What a graphic is built in before it joins the mesh of its canvas.</summary>
    public UiMesh Scratch { get; } = new();

    /// <summary>Pixels that texts are drawn with for one of the picture.</summary>
    public float Sharpness => sharpness;

    /// <summary>The font of every text that names none.</summary>
    public Font MainFont => field != null ? field : field =
        Assets.BuiltIn.Load("builtin/Main.font", typeof(Font)) is Font font ? font : new Font { Faces = [FontFace.None] };

    /// <summary>How wide a text is on one line.</summary>
    public float Measure(string text, Font? font, bool marks, float size)
    {
        measured.Read(text, font != null ? font : MainFont, marks);
        return measured.Width(size);
    }

    /// <summary>The picture's size decides the size of every canvas that fills it.</summary>
    private static void FollowPicture()
    {
        List<UiRect> all = ListPool<UiRect>.Rent();
        foreach (Node root in World.Current.Roots) root.GetAllBelow(all, inactive: true);
        foreach (UiRect rect in all)
            if (rect.Node.Get<Canvas>() != null) rect.Changed();
        ListPool<UiRect>.Return(all);
    }

    /// <summary>Brings every canvas up to date and puts those that are drawn on their own in order.</summary>
    public void Refresh()
    {
        FollowWindow();
        heads.Clear();
        foreach (Canvas canvas in Canvases) canvas.FollowLens();
        foreach (Canvas canvas in Canvases)
        {
            if (canvas.IsHead) heads.Add(canvas);
            if (ReferenceEquals(canvas.Frame, canvas)) canvas.Refresh(CanvasState.Whole);
        }
        heads.Sort(BackToFront);
    }

    /// <summary>Texts are drawn anew for another window, in few steps, so that dragging its edge does not fill the atlas.</summary>
    private void FollowWindow()
    {
        float now = Math.Clamp(MathF.Ceiling(Screen.Sharpness * 4 - 0.1f) / 4, 0.5f, 4);
        if (now == sharpness) return;
        sharpness = now;
        foreach (Canvas canvas in Canvases) canvas.Redraw();
    }

    /// <summary>All running graphics in the order in which a finger meets them.</summary>
    public void AddFrontToBack(List<Graphic> into)
    {
        Refresh();
        foreach (Canvas head in heads) head.AddGraphics(into);
        into.Reverse();
    }

    /// <summary>Draws the overlays.</summary>
    public void Collect(DrawList list)
    {
        if (DrawnFrame.Current.Graphics is null) return;
        Refresh();
        foreach (Canvas head in heads)
            if (head.IsOverlay) head.Collect(list, 0);
    }

    /// <summary>Draws what the camera of the list sees.</summary>
    public void CollectInWorld(DrawList list)
    {
        Refresh();
        foreach (Canvas head in heads)
            if (!head.IsOverlay && head.IsSeenBy(list.Camera)) head.Collect(list, head.OrderInPicture);
    }
}
