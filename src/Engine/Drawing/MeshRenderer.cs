/*
 * Hands the neighbouring filter's mesh to the draw list with this renderer's materials and place,
 * and draws nothing while there is none.
 */
namespace Engine;

/// <summary>Draws the mesh of the node's <see cref="MeshFilter"/>.</summary>
public sealed class MeshRenderer : Renderer
{
    private MeshFilter? filter;

    private Mesh? Mesh
    {
        get
        {
            // Looked up again until one is found, so a filter may be added after the renderer.
            if (filter == null) filter = Node.Get<MeshFilter>();
            return filter != null ? filter.Mesh : null;
        }
    }

    internal override void Collect(DrawList list, Vector3 center)
    {
        if (Mesh != null) list.AddMesh(Mesh, Materials, Node.ToWorld, SortOrder, center);
    }

    private protected override Bounds Measure() => Mesh != null ? Mesh.Bounds : default;
}
