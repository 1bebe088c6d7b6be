namespace Engine;

/// <summary>
/// Draws the graphics below it. The whole picture has 720 × 1280 units, and more on the longer side when its form is another one.
/// A canvas below another one stands in it like any rectangle, unless it has a camera of its own.
/// </summary>
public sealed partial class Canvas : Component
{
    public CanvasMode Mode { get; set { field = value; Reframed(); } }

    /// <summary>The camera in front of which a camera canvas stands; without one it draws as an overlay.</summary>
    public Camera? Camera
    {
        get;
        set
        {
            if (field.Live() is Camera old) old.Node.Unwatch(this);
            field = value;
            if (value != null) value.Node.Watch(this);
            Reframed();
        }
    }

    public float Distance { get; set { field = value; Reframed(); } } = 100;

    /// <summary>Higher ones lie above lower ones. Below another canvas it counts from that one's order.</summary>
    public int Order { get; set { field = value; Rehung(); } }

    /// <summary>Pixels of the picture for one unit.</summary>
    public float Scale => PictureScale;

    internal static float PictureScale => MathF.Min(Screen.Width / 720f, Screen.Height / 1280f);

    /// <summary>It has the whole picture to itself, in front of a camera or above everything.</summary>
    internal bool FillsPicture => OwnCamera != null || Mode != CanvasMode.World && Outer == null;

    /// <summary>How large the whole picture is for this canvas.</summary>
    internal Vector2 Units
    {
        get
        {
            if (OwnCamera.Live() is not Camera camera) return new Vector2(Screen.Width, Screen.Height) / Scale;
            float aspect = camera.Aspect;
            return aspect > 720f / 1280 ? new Vector2(1280 * aspect, 1280) : new Vector2(720, 720 / aspect);
        }
    }

    internal Canvas? Outer => Node.Live() is not Node node || node.Parent.Live() is not Node parent ? null : parent.GetAbove<Canvas>();

    private Camera? OwnCamera => Mode == CanvasMode.Camera && Camera != null ? Camera : null;

    /// <summary>The canvas has another place or size, and so may those that stand in it.</summary>
    private void Reframed()
    {
        List<Canvas> all = ListPool<Canvas>.Rent();
        Node.GetAllBelow(all, inactive: true);
        foreach (Canvas canvas in all)
            if (UiRect.Of(canvas.Node).Live() is UiRect rect) rect.Regrouped();
        ListPool<Canvas>.Return(all);
        Rehung();
    }

    /// <summary>The canvas takes part in the one that it stands in, or no longer does.</summary>
    private void Rehung()
    {
        Touch();
        if (Outer.Live() is Canvas outer) outer.Touch();
    }

    protected override void OnCreate()
    {
        if (UiRect.Of(Node) == null) Node.Add<UiRect>();
    }

    private protected override void Attached() => Reframed();

    private protected override void RunningChanged(bool running)
    {
        if (running) InterfaceTurns.Current.Canvases.Add(this);
        else InterfaceTurns.Current.Canvases.Remove(this);
        Rehung();
    }

    private protected override void Destroyed()
    {
        Camera = null;
        mesh.RemoveNow();
    }
}
