namespace Engine;

/// <summary>One pass of the debug interface: where its controls lie, and what they remember from pass to pass.</summary>
internal sealed partial class GuiPass
{
    private readonly GuiPaint paint = new();
    private long component;
    private int calls;
    private Matrix4x4 toLocal;
    private Vector2 origin;

    public Matrix4x4 Matrix
    {
        get;
        set
        {
            field = paint.Matrix = value;
            // A flat matrix shows nothing, so nothing in it can be hit.
            if (!Matrix4x4.Invert(value, out toLocal)) toLocal = Matrix4x4.CreateTranslation(float.NaN, float.NaN, 0);
        }
    }

    public Color Color { get => paint.Tint; set => paint.Tint = value; }

    public void Begin()
    {
        paint.Begin();
        BeginInput();
    }

    /// <summary>Each component finds everything fresh, also after one that threw in the middle.</summary>
    public void BeginComponent(Component next)
    {
        component = (long)next.InstanceId << 32;
        calls = 0;
        scrolls.Clear();
        origin = default;
        paint.Clip = new Rect(0, 0, Screen.Width, Screen.Height);
        Matrix = Matrix4x4.Identity;
        Color = Color.White;
    }

    public void End(DrawList list)
    {
        EndInput();
        paint.End(list);
    }

    /// <summary>Labels and pictures have no number: they may come and go without disturbing a press.</summary>
    private long NextControl() => component | (uint)++calls;

    private bool IsOver(Rect at) => IsOver(at, mouse);

    private bool IsOver(Rect at, Vector2 pixel) =>
        paint.Clip.Contains(pixel) && at.Contains(Vector2.Transform(pixel, toLocal) - origin);

    private Rect Placed(Rect at) => at with { X = at.X + origin.X, Y = at.Y + origin.Y };
}
