/*
 * Turns the listed entries of the canvas into one mesh and as few drawings as the order from back
 * to front allows. Collect calls Build only when something has cleared isBuilt, then hands over
 * one item per batch. Build first lets Add gather vertices, corners and pieces, and only then
 * writes the triangles, because a later graphic may still join an earlier batch. Canvases within
 * are kept as batches of their own, which hold their place in the order.
 */
namespace Engine;

public sealed partial class Canvas
{
    /// <summary>How many drawings back a graphic may join one that looks alike, as long as it overlaps nothing in between.</summary>
    private const int Reach = 16;

    /// <summary>
    /// What must be equal for two parts to share a drawing; the clip belongs to it, so parts cut by
    /// different masks stay apart.
    /// </summary>
    private readonly record struct Look(Material? Material, Texture? Texture, Rect? Clip);

    /// <summary>One drawing, or a canvas that is drawn between two of them.</summary>
    private struct Batch
    {
        public Look Look;
        public Canvas? Inner;
        public Rect Box;
        public int First, Count;
    }

    /// <summary>
    /// A run in corners that belongs to one batch; First and Count are counted in corners, three to
    /// a triangle.
    /// </summary>
    private readonly record struct Piece(int Batch, int First, int Count);

    private readonly StreamMesh mesh = new();
    private readonly List<Batch> batches = [];
    private readonly List<Piece> pieces = [];
    private readonly List<int> corners = [];
    private bool isBuilt;

    /// <summary>Adds the canvas to a picture, with those that are drawn as a part of it.</summary>
    internal void Collect(DrawList list, int order)
    {
        if (!isBuilt) Build();
        Material plain = Frame.Mode == CanvasMode.World ? DrawnFrame.Current.Defaults.InterfaceInWorld : DrawnFrame.Current.Defaults.Interface;
        foreach (Batch batch in batches)
        {
            if (batch.Inner.Live() is Canvas inner)
            {
                inner.Collect(list, order);
                continue;
            }
            list.AddInSequence(new DrawItem
            {
                Mesh = mesh, First = batch.First, Count = batch.Count, World = Node.ToWorld, Clip = batch.Look.Clip ?? default,
                Material = batch.Look.Material != null ? batch.Look.Material : plain, Texture = batch.Look.Texture,
            }, order);
        }
    }

    private void Build()
    {
        // Set before the graphics build themselves, so a Redraw that one of them causes meanwhile
        // still leads to another build.
        isBuilt = true;
        mesh.Clear();
        batches.Clear();
        pieces.Clear();
        corners.Clear();
        Matrix4x4 toCanvas = Node.ToLocal;
        foreach (Entry entry in entries)
            if (entry.Graphic.Live() is Graphic graphic) Add(graphic, entry.State, toCanvas);
            else if (entry.Inner.Live() is Canvas { Order: 0 } inner) batches.Add(new Batch { Inner = inner });

        // Each batch needs one unbroken stretch of indices. Pieces for the batches 0, 1, 0 are
        // written as 0, 0, 1, and within a batch they keep their order from back to front.
        for (int i = 0; i < batches.Count; i++)
        {
            Batch batch = batches[i];
            batch.First = mesh.IndexCount;
            foreach (Piece piece in pieces)
                if (piece.Batch == i)
                    for (int c = piece.First; c < piece.First + piece.Count; c += 3)
                        mesh.AddTriangle(corners[c], corners[c + 1], corners[c + 2]);
            batch.Count = mesh.IndexCount - batch.First;
            batches[i] = batch;
        }
    }

    private void Add(Graphic graphic, in CanvasState state, in Matrix4x4 toCanvas)
    {
        if (state.Alpha <= 0 || state.Clip is { Width: <= 0 } or { Height: <= 0 }) return;
        UiMesh built = InterfaceTurns.Current.Scratch;
        graphic.BuildInto(built);
        // Taken before the vertices move in, since the built indices start from zero: with 40
        // vertices already there, index 2 becomes 42.
        int offset = mesh.VertexCount;
        built.MoveInto(mesh, graphic.Node.ToWorld * toCanvas, state.Alpha);
        for (int part = 0; part < built.PartCount; part++)
        {
            (int first, int count) = built.StretchOf(part);
            if (count == 0) continue;
            ReadOnlySpan<int> indices = built.Mesh.Indices.Slice(first, count);
            Rect box = BoxOf(indices, offset);
            // The clip is in pixels, and only in an overlay do world places equal pixels without a
            // camera, so only there can a part be dropped early.
            if (state.Clip is Rect clip && IsOverlay && !Meets(InPixels(box), clip)) continue;
            int batch = BatchFor(new Look(graphic.Material.Live(), built.TextureOf(part), state.Clip), box);
            pieces.Add(new Piece(batch, corners.Count, count));
            foreach (int index in indices) corners.Add(index + offset);
        }
    }

    private int BatchFor(in Look look, Rect box)
    {
        // Looks from the newest batch backwards: with 20 batches it tries 19 down to 4.
        for (int i = batches.Count - 1; i >= Math.Max(0, batches.Count - Reach); i--)
        {
            Batch batch = batches[i];
            // Nothing may slip behind a canvas within, whose extent is not known here.
            if (batch.Inner != null) break;
            // Tested before the overlap, because a part may cover its own batch: it is drawn later
            // in it. The box grows to hold both, so later parts are tested against the whole.
            if (batch.Look == look)
            {
                batch.Box = Rect.Between(Vector2.Min(batch.Box.Min, box.Min), Vector2.Max(batch.Box.Max, box.Max));
                batches[i] = batch;
                return i;
            }
            if (Meets(batch.Box, box)) break;
        }
        batches.Add(new Batch { Look = look, Box = box });
        return batches.Count - 1;
    }

    private Rect BoxOf(ReadOnlySpan<int> indices, int offset)
    {
        Vector3 min = new(float.MaxValue), max = new(float.MinValue);
        foreach (int index in indices)
        {
            Vector3 at = mesh.Vertices[index + offset].Position;
            min = Vector3.Min(min, at);
            max = Vector3.Max(max, at);
        }
        return Rect.Between(min.AsVector2(), max.AsVector2());
    }

    private Rect InPixels(Rect box)
    {
        Vector3 min = Node.PointToWorld(new Vector3(box.Min, 0)), max = Node.PointToWorld(new Vector3(box.Max, 0));
        return Rect.Between(min.AsVector2(), max.AsVector2());
    }

    /// <summary>
    /// Boxes that only share an edge do not meet: 0 to 10 and 10 to 20 can still be reordered.
    /// </summary>
    private static bool Meets(Rect a, Rect b) =>
        a.X < b.X + b.Width && b.X < a.X + a.Width && a.Y < b.Y + b.Height && b.Y < a.Y + a.Height;
}
