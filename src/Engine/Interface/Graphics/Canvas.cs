namespace Engine;

/// <summary>
/// Draws the graphics below it. The whole picture has 720 × 1280 units, and more on the longer side when its form is another one.
/// A canvas below another one stands in it like any rectangle, unless it has a camera of its own.
/// </summary>
public sealed partial class Canvas : Component
{
    private bool placed, placing;
    private (Camera? Camera, float Angle, float Size, float Aspect) lens;

    public CanvasMode Mode { get; set { field = value; Reframed(); } }

    /// <summary>The camera in front of which a camera canvas stands; without one it draws as an overlay.</summary>
    public Camera? Camera
    {
        get;
        set
        {
            if (field is Camera old) old.Node.Unwatch(this);
            field = value;
            if (value != null) value.Node.Watch(this);
            Reframed();
        }
    }

    public float Distance { get; set { field = value; Reframed(); } } = 100;

    /// <summary>Higher ones lie above lower ones. Below another canvas it counts from that one's order.</summary>
    public int Order { get; set { field = value; Rehung(); } }

    /// <summary>Pixels of the picture for one unit.</summary>
    public float Scale => MathF.Min(Screen.Width / 720f, Screen.Height / 1280f);

    /// <summary>It has the whole picture to itself, in front of a camera or above everything.</summary>
    internal bool FillsPicture => OwnCamera != null || Mode != CanvasMode.World && Outer == null;

    /// <summary>How large the whole picture is for this canvas.</summary>
    internal Vector2 Units
    {
        get
        {
            if (OwnCamera is not Camera camera) return new Vector2(Screen.Width, Screen.Height) / Scale;
            float aspect = camera.Aspect;
            return aspect > 720f / 1280 ? new Vector2(1280 * aspect, 1280) : new Vector2(720, 720 / aspect);
        }
    }

    internal Canvas? Outer => Node is not Node node || node.Parent is not Node parent ? null : parent.GetAbove<Canvas>();

    private Camera? OwnCamera => Mode == CanvasMode.Camera && Camera != null ? Camera : null;

    /// <summary>Puts the node where the canvas lies in the picture; false when it stands in another canvas or in the world.</summary>
    internal bool FollowsPicture(Vector2 pivot)
    {
        if (!FillsPicture)
        {
            if (placed) Pose(Quaternion.Identity, Vector3.One);
            placed = false;
            return false;
        }
        if (placing || Node.IsTemplate) return true;    // a camera below its own canvas asks in a circle
        placing = placed = true;
        if (OwnCamera is Camera camera) PlaceBefore(camera, pivot);
        else Place(new Vector3(pivot * new Vector2(Screen.Width, Screen.Height), 0), Quaternion.Identity, Scale);
        placing = false;
        return true;
    }

    /// <summary>A camera that is gone or sees more than before changes the canvas in front of it; a move is told by its node.</summary>
    internal void FollowLens()
    {
        (Camera?, float, float, float) now = OwnCamera is Camera camera
            ? (camera, camera.FieldOfView, camera.Orthographic ? camera.OrthographicSize : 0, camera.Aspect) : default;
        if (lens == now) return;
        lens = now;
        Reframed();
    }

    private void PlaceBefore(Camera camera, Vector2 pivot)
    {
        Vector2 units = Units;
        float height = 2 * (camera.Orthographic ? camera.OrthographicSize : Distance * MathF.Tan(float.DegreesToRadians(camera.FieldOfView) / 2));
        float scale = height / units.Y;
        Vector3 place = new((pivot - new Vector2(0.5f)) * units * scale, Distance);
        Quaternion rotation = camera.Node.Rotation;
        Place(camera.Node.Position + Vector3.Transform(place, rotation), rotation, scale);
    }

    private void Place(Vector3 position, Quaternion rotation, float scale)
    {
        if (Node.Parent is Node parent)
        {
            position = parent.PointToLocal(position);
            rotation = Quaternion.Inverse(parent.Rotation) * rotation;
            Vector3 above = parent.WorldScale;
            Pose(rotation, new Vector3(above.X == 0 ? 0 : scale / above.X, above.Y == 0 ? 0 : scale / above.Y, above.Z == 0 ? 0 : scale / above.Z));
        }
        else Pose(rotation, new Vector3(scale));
        Node.Place(position);
    }

    private void Pose(Quaternion rotation, Vector3 scale)
    {
        if (Node.LocalRotation != rotation) Node.LocalRotation = rotation;
        if (Node.LocalScale != scale) Node.LocalScale = scale;
    }

    /// <summary>The camera has moved.</summary>
    internal override void NodeMoved() => Node.MarkMoved();

    private void Reframed()
    {
        if (UiRect.Of(Node) is UiRect rect) rect.Changed();
        Rehung();
    }

    /// <summary>The canvas takes part in the one that it stands in, or no longer does.</summary>
    private void Rehung()
    {
        Touch();
        if (Outer is Canvas outer) outer.Touch();
    }

    protected override void OnCreate()
    {
        if (UiRect.Of(Node) == null) Node.Add<UiRect>();
    }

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
