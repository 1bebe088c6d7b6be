namespace Game;

/// <summary>Shows on the overlay how large its node's mesh is.</summary>
public sealed class MeshBoundsGizmo : Component
{
    /// <summary>Measures the mesh, which may move, and not the renderer, whose first box stays.</summary>
    public bool getFromMeshFilter;

    public bool initDone { get; private set; }
    public bool gotBounds { get; private set; }
    /// <summary>The box lies in the node's own space.</summary>
    public bool isLocalBounds { get; private set; }
    public Renderer? rend { get; private set; }
    public Bounds bounds { get; private set; }

    // The box that was drawn last.
    public Vector3 center { get; private set; }
    public Vector3 size { get; private set; }
    public float volume { get; private set; }

    protected override void OnOverlay()
    {
        if (!initDone) FindBounds();
        if (!gotBounds) return;
        Bounds box = bounds;
        if (isLocalBounds)
        {
            BoundsCalculator around = new();
            around.Reset();
            around.EncapsulateTransformed(Node.ToWorld, bounds);
            around.ZeroInfinities();
            box = around.ToBounds();
        }
        (center, size) = (box.Center, box.Size);
        volume = size.X * size.Y * size.Z;
        Overlay.WireBox(center, size);
    }

    private void FindBounds()
    {
        initDone = true;
        if (getFromMeshFilter)
        {
            Mesh? mesh = Node.Get<MeshFilter>().Live()?.Mesh;
            if (mesh == null) return;
            bounds = mesh.Bounds;
            isLocalBounds = true;
        }
        else
        {
            rend = Node.Get<Renderer>();
            if (rend == null) return;
            bounds = rend.Bounds;
        }
        gotBounds = true;
    }
}
