namespace Engine;

/// <summary>Draws the overlay's lines where the lowest camera of the picture sees them, above everything in it.</summary>
internal sealed class OverlayLayer(Picture picture) : IPictureLayer
{
    private const float Thickness = 2;

    private readonly StreamMesh mesh = new();

    public void Collect(DrawList list)
    {
        if (Overlay.Lines.Count == 0 || Eye() is not Camera eye) return;
        mesh.Clear();
        for (int i = 0; i < Overlay.Lines.Count; i++) Add(eye, Overlay.Lines[i]);
        list.AddInSequence(new DrawItem { Mesh = mesh, Material = picture.Defaults.Interface, World = Matrix4x4.Identity }, 0);
    }

    private Camera? Eye()
    {
        Camera? lowest = null;
        foreach (Camera camera in picture.Cameras)
            if (camera.Target == null && (lowest == null || camera.Depth < lowest.Depth)) lowest = camera;
        return lowest;
    }

    private void Add(Camera eye, OverlayLine line)
    {
        // What lies behind the camera is cut off; it would come out turned over.
        (Vector3 from, Vector3 to) = (line.From, line.To);
        float near = eye.Near, a = eye.ToViewport(from).Z - near, b = eye.ToViewport(to).Z - near;
        if (a < 0 && b < 0) return;
        if (a < 0) from = Vector3.Lerp(from, to, a / (a - b));
        if (b < 0) to = Vector3.Lerp(to, from, b / (b - a));
        Vector2 start = InPicture(eye, from), end = InPicture(eye, to), along = end - start;
        if (along == Vector2.Zero) return;
        along = Vector2.Normalize(along) * (Thickness / 2);
        Vector2 across = new(along.Y, -along.X);
        int first = Corner(start - across, line.Color);
        Corner(end - across, line.Color);
        Corner(end + across, line.Color);
        Corner(start + across, line.Color);
        mesh.AddQuad(first);
    }

    private static Vector2 InPicture(Camera eye, Vector3 point)
    {
        Vector3 seen = eye.ToViewport(point);
        return eye.Pixels.Min + new Vector2(seen.X, seen.Y) * eye.Pixels.Size;
    }

    private int Corner(Vector2 at, Color color) => mesh.Add(new StreamVertex { Position = new Vector3(at, 0), Color = color });
}
