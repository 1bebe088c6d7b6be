namespace Engine;

/// <summary>Collects what the debug interface looks like. Rectangles come in its units, from the upper left.</summary>
internal sealed partial class GuiPaint
{
    private readonly StreamMesh mesh = new();
    private readonly List<Batch> batches = [];
    private float density = 1;

    /// <summary>Indices with one texture and one clip, drawn at once.</summary>
    private record struct Batch(Texture Texture, Rect Clip, int First);

    /// <summary>From units to pixels, both from the upper left.</summary>
    public Matrix4x4 Matrix
    {
        get;
        set
        {
            field = value;
            density = MathF.Sqrt(MathF.Abs(value.M11 * value.M22 - value.M12 * value.M21));
        }
    } = Matrix4x4.Identity;

    public Color Tint { get; set; } = Color.White;

    /// <summary>In pixels from the upper left.</summary>
    public Rect Clip { get; set; }

    public void Begin()
    {
        mesh.Clear();
        batches.Clear();
    }

    public void End(DrawList list)
    {
        for (int i = 0; i < batches.Count; i++)
        {
            Batch batch = batches[i];
            int end = i + 1 < batches.Count ? batches[i + 1].First : mesh.IndexCount;
            list.AddInSequence(new DrawItem
            {
                Mesh = mesh, First = batch.First, Count = end - batch.First, World = Matrix4x4.Identity,
                Material = DrawnFrame.Current.Defaults.Interface, Texture = batch.Texture,
                Clip = batch.Clip with { Y = Screen.Height - batch.Clip.Y - batch.Clip.Height },
            }, 0);
        }
    }

    /// <summary>A plain area, drawn from the same texture as most glyphs, so that whole windows need few drawings.</summary>
    public void Box(Rect at, Color color)
    {
        GlyphPage page = InterfaceTurns.Current.Atlas.First;
        Quad(at, page.Solid, color, page.Texture);
    }

    public void Image(Rect at, Texture texture) => Quad(at, new Rect(0, 0, 1, 1), Color.White, texture);

    public void ClipTo(Rect at) => Clip = Clip.Cut(Bounds(at));

    /// <summary>The pixels around a rectangle, which may be turned.</summary>
    private Rect Bounds(Rect at)
    {
        Vector2 a = ToPixel(at.Min), b = ToPixel(at.Max), c = ToPixel(new Vector2(at.X, at.Max.Y)),
            d = ToPixel(new Vector2(at.Max.X, at.Y));
        Vector2 min = Vector2.Min(Vector2.Min(a, b), Vector2.Min(c, d)), max = Vector2.Max(Vector2.Max(a, b), Vector2.Max(c, d));
        return Rect.Between(min, max);
    }

    private Vector2 ToPixel(Vector2 at) => Vector2.Transform(at, Matrix);

    private void Quad(Rect at, Rect uv, Color color, Texture texture)
    {
        if (Clip.Width <= 0 || Clip.Height <= 0) return;
        if (batches.Count == 0 || batches[^1].Clip != Clip || !ReferenceEquals(batches[^1].Texture, texture))
            batches.Add(new Batch(texture, Clip, mesh.IndexCount));
        Color32 tinted = color * Tint;
        int first = Corner(at.Min, new Vector2(uv.X, uv.Max.Y), tinted);
        Corner(new Vector2(at.Max.X, at.Y), uv.Max, tinted);
        Corner(at.Max, new Vector2(uv.Max.X, uv.Y), tinted);
        Corner(new Vector2(at.X, at.Max.Y), uv.Min, tinted);
        mesh.AddQuad(first);
    }

    private int Corner(Vector2 at, Vector2 uv, Color32 color)
    {
        Vector2 pixel = ToPixel(at);
        return mesh.Add(new StreamVertex { Position = new Vector3(pixel.X, Screen.Height - pixel.Y, 0), Uv = uv, Color = color });
    }
}
