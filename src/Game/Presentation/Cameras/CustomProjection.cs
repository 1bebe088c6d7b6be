namespace Game;

/// <summary>
/// An oblique view for the camera beside it: what lies further along the world's z is shown lower instead of smaller.
/// </summary>
public sealed class CustomProjection : Component
{
    /// <summary>Things come nearer by so little that their order stays right.</summary>
    private const float DepthLeft = 0.001f;

    /// <summary>Where in the view a step against the world's z leads.</summary>
    public Vector4 up = Vector4.UnitY;

    private Camera targetCamera = null!;

    protected override void OnCreate() => targetCamera = Node.Get<Camera>()!;
    protected override void OnStart() => targetCamera.SortsByDepth = true;
    protected override void OnDisable() => targetCamera.ResetView();

    protected override void BeforeCull()
    {
        // View space looks along −z.
        Matrix4x4 view = Node.ToLocal * Matrix4x4.CreateScale(1, 1, -1);
        view.Z = view.Z * DepthLeft - up;
        targetCamera.View = view;
    }

    // Nothing in the game calls these yet.
    /// <summary>From pixels to places in the world, for a camera that shows them wherever their z may be.</summary>
    public static Matrix4x4 ScreenToWorldMatrix(Camera camera)
    {
        Rect pixels = camera.Pixels;
        Matrix4x4 toClip = Matrix4x4.CreateTranslation(-pixels.Center.X, -pixels.Center.Y, 0)
            * Matrix4x4.CreateScale(2 / pixels.Width, 2 / pixels.Height, -1);
        Matrix4x4 fromWorld = camera.View * camera.Projection;
        fromWorld.Z = Vector4.UnitZ;
        Matrix4x4.Invert(fromWorld, out Matrix4x4 toWorld);
        return toClip * toWorld;
    }

    public Vector2 ScreenToWorldPoint(Vector2 pixel)
    {
        Vector4 world = Vector4.Transform(new Vector4(pixel, 0, 1), ScreenToWorldMatrix(targetCamera));
        return new Vector2(world.X, world.Y) / world.W;
    }
}
