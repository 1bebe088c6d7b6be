namespace Engine;

/// <summary>What one pass draws, put in order when it is complete.</summary>
public sealed class DrawList
{
    private DrawItem[] items = new DrawItem[256];
    private DrawItem[] sorted = new DrawItem[256];
    private DrawKey[] keys = new DrawKey[256];
    private int count;
    private Matrix4x4 view;
    private bool byDepth;

    /// <summary>The camera that is drawing; none for the interface above the picture.</summary>
    public Camera? Camera { get; private set; }

    /// <summary>Adds an item of the world: opaque ones are drawn near to far, transparent ones by order, queue and distance.</summary>
    public void Add(in DrawItem item, int sortOrder, Vector3 center)
    {
        Vector3 seen = Vector3.Transform(center, view);
        keys[count] = DrawKey.Of(item, sortOrder, byDepth ? -seen.Z : seen.Length(), count);
        Append(item);
    }

    /// <summary>Adds an item that is drawn after all those added before it with the same order.</summary>
    public void AddInSequence(in DrawItem item, int sortOrder)
    {
        keys[count] = DrawKey.InSequence(sortOrder, count);
        Append(item);
    }

    /// <summary>Adds the sub-meshes that have a material.</summary>
    internal void AddMesh(Mesh mesh, ReadOnlySpan<Material?> materials, in Matrix4x4 world, int sortOrder, Vector3 center)
    {
        for (int i = Math.Min(mesh.SubMeshCount, materials.Length) - 1; i >= 0; i--)
        {
            Material? material = materials[i];
            if (material != null) Add(new DrawItem { Mesh = mesh, SubMesh = i, Material = material, World = world }, sortOrder, center);
        }
    }

    /// <summary>How many pixels of the picture a unit of the world has at a place.</summary>
    internal float PixelsAt(Vector3 place)
    {
        if (Camera == null) return 1;
        float near = Camera.Projection.M22 * Camera.Pixels.Height / 2;
        return Camera.Orthographic ? near : near / MathF.Max(-Vector3.Transform(place, view).Z, 0.01f);
    }

    internal void Begin(Camera? camera)
    {
        Camera = camera;
        Array.Clear(items, 0, count);   // what is no longer drawn must not be held
        count = 0;
        if (camera == null) return;
        view = camera.View;
        byDepth = camera.Orthographic || camera.SortsByDepth;
    }

    /// <summary>All items in the order of drawing.</summary>
    internal ReadOnlySpan<DrawItem> Sort()
    {
        keys.AsSpan(0, count).Sort();
        for (int i = 0; i < count; i++) sorted[i] = items[keys[i].Index];
        return sorted.AsSpan(0, count);
    }

    private void Append(in DrawItem item)
    {
        items[count++] = item;
        if (count < items.Length) return;
        Array.Resize(ref items, count * 2);
        Array.Resize(ref keys, count * 2);
        sorted = new DrawItem[count * 2];
    }
}
