namespace Engine;

/// <summary>Draws the overlay's lines where the bent street shows their places, over all that stands in front.</summary>
internal sealed class OverlayLayer : IPictureLayer
{
    private const float Pixels = 2;

    private readonly StreamMesh mesh = new();

    public void Collect(DrawList list)
    {
        if (Overlay.Lines.Count == 0 || list.Camera.Live() is not { } camera || camera.Target != null) return;
        mesh.Clear();
        Matrix4x4 view = camera.View, projection = camera.Projection;
        Vector3 eye = camera.Node.Position;
        // Half the width of a line in units at distance 1, or at any distance where there is no perspective.
        float half = Pixels / (projection.M22 * camera.Pixels.Height);
        for (int i = 0; i < Overlay.Lines.Count; i++)
        {
            OverlayLine line = Overlay.Lines[i];
            Vector3 across = Vector3.Cross(line.To - line.From, line.From - eye);
            if (across == default) continue;
            across = Vector3.Normalize(across) * half;
            Vector3 from = across * Growth(line.From), to = across * Growth(line.To);
            int first = Add(line.From - from, line.Color);
            Add(line.From + from, line.Color);
            Add(line.To + to, line.Color);
            Add(line.To - to, line.Color);
            mesh.AddQuad(first);
        }
        list.AddInSequence(new DrawItem
        {
            Mesh = mesh, Material = DrawnFrame.Current.Defaults.Overlay, World = Matrix4x4.Identity,
        }, int.MaxValue);

        float Growth(Vector3 at) => projection.M34 == 0 ? 1 : MathF.Max(-Vector3.Transform(at, view).Z, camera.Near);
    }

    private int Add(Vector3 position, Color color) => mesh.Add(new StreamVertex { Position = position, Color = color });
}
