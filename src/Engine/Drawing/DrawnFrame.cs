namespace Engine;

/// <summary>Draws the frame: camera by camera, then the layers above them.</summary>
internal sealed partial class DrawnFrame
{
    // A list for each drawing under way: the callbacks of a camera or a layer may ask another camera for a picture.
    private readonly Stack<DrawList> idle = new();
    private DrawList list = new();

    public DrawnFrame(IGraphics? graphics, IPictureDecoder? decoder)
    {
        Graphics = graphics;
        Decoder = decoder;
        Renderers = new CallList(static _ => 0, AddSeen, "Collect");
    }

    public static DrawnFrame Current { get; set; } = new(null, null);

    /// <summary>None in a program without a window.</summary>
    public IGraphics? Graphics { get; }
    public IPictureDecoder? Decoder { get; }

    public ShaderValues Globals { get; } = new();
    public List<Shader> Shaders { get; } = [];
    public List<DirectionalLight> Lights { get; } = [];
    public List<Camera> Cameras { get; } = [];
    public CallList Renderers { get; }
    public DefaultMaterials Defaults { get; } = new();
    public bool InvertCulling { get; set; }

    /// <summary>Canvases that lie in the world or in front of a camera; they are asked once for each camera.</summary>
    public List<IPictureLayer> InWorld { get; } = [];

    /// <summary>Drawn last, in this order: overlay canvases, the debug interface.</summary>
    public List<IPictureLayer> Above { get; } = [];

    public void Draw()
    {
        Renderers.Settle();
        Graphics?.Begin(Screen.Width, Screen.Height);
        DrawCameras();
        foreach (IPictureLayer layer in Above) DrawAbove(layer);
        Graphics?.End();
    }

    private void DrawAbove(IPictureLayer layer)
    {
        // Without a device the layers still have their turn: the debug interface runs its callbacks in it.
        list.Begin(null);
        layer.Collect(list);
        if (Graphics is null) return;
        ReadOnlySpan<DrawItem> items = list.Sort();
        if (items.IsEmpty) return;
        Graphics.Draw(new CameraPass
        {
            View = Matrix4x4.Identity, Projection = PixelProjection(), Viewport = new Rect(0, 0, Screen.Width, Screen.Height),
            Clear = ClearMode.Nothing, IsFlat = true,
        }, items);
    }

    /// <summary>Pixels of the picture from the lower left; things may stand far in front of the picture or behind it.</summary>
    private static Matrix4x4 PixelProjection()
    {
        const float reach = 10_000;
        Matrix4x4 m = Matrix4x4.CreateScale(2f / Screen.Width, 2f / Screen.Height, 1 / reach);
        m.M41 = m.M42 = -1;
        return m;
    }
}
