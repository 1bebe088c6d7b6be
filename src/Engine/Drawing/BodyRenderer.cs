namespace Engine;

/// <summary>
/// Draws the meshes of several nodes, and of all below them, as one body with its own materials. What has a material
/// of its own, or is hung there later, draws itself. The body is scaled by this node's local scale about the parent.
/// </summary>
public sealed partial class BodyRenderer : Renderer
{
    /// <summary>Where a unit has fewer pixels, the body is drawn with simpler meshes if there are any.</summary>
    private const float FewestPixels = 70;

    private readonly List<MeshFilter> pieces = [];
    private BodyMesh? near, far;

    public Node[] Parts = [];

    protected override void OnCreate()
    {
        foreach (Node part in Parts)
            if (part != null) Adopt(part);
    }

    internal override void Collect(DrawList list, Vector3 center)
    {
        bool isFar = list.PixelsAt(center) * Node.WorldScale.Y < FewestPixels;
        BodyMesh body = isFar ? far ??= new BodyMesh(pieces.Count) : near ??= new BodyMesh(pieces.Count);
        // Corners lie around the node, so that they are exact far from the world's middle as well.
        Vector3 origin = Node.Position;
        Matrix4x4 toBody = Scaling() * Matrix4x4.CreateTranslation(-origin);
        bool any = false;
        for (int i = 0; i < pieces.Count; i++)
        {
            MeshFilter piece = pieces[i];
            bool shown = Shows(piece);
            any |= shown;
            Mesh? mesh = piece != null ? piece.Mesh : null;
            if (isFar && mesh != null && mesh.Simpler != null) mesh = mesh.Simpler;
            body.Place(i, mesh, shown, shown ? PlaceOf(piece!.Node) * toBody : default);
        }
        if (!any) return;
        body.Pose();
        list.AddMesh(body.Joined, Materials, Matrix4x4.CreateTranslation(origin), SortOrder, center);
    }

    private protected override Bounds Measure()
    {
        Matrix4x4 toOwn = Scaling() * Node.ToLocal;
        Bounds? all = null;
        foreach (MeshFilter piece in pieces)
        {
            if (!Shows(piece)) continue;
            Bounds box = piece.Mesh!.Bounds.Transformed(PlaceOf(piece.Node) * toOwn);
            all = all is { } known ? known.With(box) : box;
        }
        return all ?? default;
    }

    private static bool Shows(MeshFilter piece) => piece != null && piece.Node.ActiveInTree && piece.Mesh != null;

    private Matrix4x4 Scaling()
    {
        if (Node.LocalScale == Vector3.One) return Matrix4x4.Identity;
        Matrix4x4 scale = Matrix4x4.CreateScale(Node.LocalScale);
        Node? model = Node.Parent;
        return model != null ? model.ToLocal * scale * model.ToWorld : scale;
    }

    /// <summary>Takes over the meshes that would be drawn with the default material.</summary>
    private void Adopt(Node node)
    {
        MeshFilter? filter = node.Get<MeshFilter>();
        if (filter != null)
        {
            MeshRenderer? own = node.Get<MeshRenderer>();
            if (own == null || own.SharedMaterial == null || own.SharedMaterial == DrawnFrame.Current.Defaults.World)
            {
                pieces.Add(filter);
                if (own != null) own.RemoveNow();
            }
        }
        for (int i = 0; i < node.ChildCount; i++) Adopt(node.Child(i));
    }
}
