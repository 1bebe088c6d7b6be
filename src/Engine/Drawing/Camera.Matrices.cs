namespace Engine;

public sealed partial class Camera
{
    // Written matrices hold until they are reset to what the node and the values of the camera say.
    private Matrix4x4? view, projection, culling;

    [NotStored] public Matrix4x4 View { get => view ?? ViewFrom(Node.Position); set => view = value; }
    [NotStored] public Matrix4x4 Projection { get => projection ?? OwnProjection(); set => projection = value; }
    /// <summary>From the world into the clip cube of what is not left out.</summary>
    [NotStored] public Matrix4x4 Culling { get => culling ?? View * Projection; set => culling = value; }

    public void ResetView() => view = null;
    public void ResetProjection() => projection = null;
    public void ResetCulling() => culling = null;

    /// <summary>0 to 1 across the picture; z is the distance along the view.</summary>
    public Vector3 ToViewport(Vector3 world)
    {
        Vector4 seen = Vector4.Transform(new Vector4(world, 1), View);
        Vector4 clip = Vector4.Transform(seen, Projection);
        float w = clip.W == 0 ? 1e-6f : clip.W;
        return new Vector3(clip.X / w / 2 + 0.5f, clip.Y / w / 2 + 0.5f, -seen.Z);
    }

    public Vector3 FromViewport(Vector3 viewport)
    {
        if (!Matrix4x4.Invert(View, out Matrix4x4 toWorld) || !Matrix4x4.Invert(Projection, out Matrix4x4 toView)) return Node.Position;
        Vector4 clip = Vector4.Transform(new Vector4(0, 0, -viewport.Z, 1), Projection);
        float w = clip.W;
        Vector4 seen = Vector4.Transform(new Vector4((viewport.X * 2 - 1) * w, (viewport.Y * 2 - 1) * w, clip.Z, w), toView);
        return Vector3.Transform(new Vector3(seen.X, seen.Y, seen.Z) / seen.W, toWorld);
    }

    /// <summary>From the near plane into the picture at a pixel.</summary>
    public Ray ScreenRay(Vector2 pixel)
    {
        Rect area = Pixels;
        Vector2 place = (pixel - area.Min) / area.Size;
        Vector3 near = FromViewport(new Vector3(place, Near)), far = FromViewport(new Vector3(place, Far));
        return new Ray(near, Vector3.Normalize(far - near));
    }

    /// <summary>
    /// The view of positions relative to the node. Far from the world's origin such differences stay exact,
    /// while whole positions would tremble in the shaders.
    /// </summary>
    internal Matrix4x4 RelativeView()
    {
        if (view is not { } own) return ViewFrom(Vector3.Zero);
        Vector3 at = Node.Position;
        own.M41 = (float)((double)at.X * own.M11 + (double)at.Y * own.M21 + (double)at.Z * own.M31 + own.M41);
        own.M42 = (float)((double)at.X * own.M12 + (double)at.Y * own.M22 + (double)at.Z * own.M32 + own.M42);
        own.M43 = (float)((double)at.X * own.M13 + (double)at.Y * own.M23 + (double)at.Z * own.M33 + own.M43);
        return own;
    }

    /// <summary>View space is right-handed, the world left-handed: z is turned round.</summary>
    private Matrix4x4 ViewFrom(Vector3 position) => Matrix4x4.CreateTranslation(-position)
        * Matrix4x4.CreateFromQuaternion(Quaternion.Inverse(Node.Rotation)) * Matrix4x4.CreateScale(1, 1, -1);

    private Matrix4x4 OwnProjection()
    {
        float depth = Far - Near;
        Matrix4x4 m = default;
        if (Orthographic)
        {
            m.M11 = 1 / (OrthographicSize * Aspect);
            m.M22 = 1 / OrthographicSize;
            m.M33 = -2 / depth;
            m.M43 = -(Far + Near) / depth;
            m.M44 = 1;
            return m;
        }
        m.M22 = 1 / MathF.Tan(FieldOfView * MathX.DegToRad / 2);
        m.M11 = m.M22 / Aspect;
        m.M33 = -(Far + Near) / depth;
        m.M34 = -1;
        m.M43 = -2 * Far * Near / depth;
        return m;
    }
}
