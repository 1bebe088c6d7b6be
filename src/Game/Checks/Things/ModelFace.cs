/*
 * Turns the meshes of a template into a flat list of coloured triangles, all in the template's own
 * space, so that rules can measure them without regard to the nodes they came from.
 */
namespace Game;

/// <summary>A triangle of a model, in the space of its root.</summary>
internal readonly record struct ModelFace(Vector3 A, Vector3 B, Vector3 C, Color32 Color)
{
    /// <summary>
    /// Worked out once, when the face is made: a copy with other corners made by "with" would keep
    /// the old normal. Corners on one line give a normal that is not finite, which users must
    /// expect.
    /// </summary>
    public Vector3 Normal { get; } = Vector3.Normalize(Vector3.Cross(B - A, C - A));

    /// <summary>What a template draws, without its shadow.</summary>
    public static List<ModelFace> Of(Node template)
    {
        List<ModelFace> faces = [];
        foreach (MeshFilter filter in template.FindAll<MeshFilter>())
        {
            if (filter.Mesh == null || filter.Node.Name == "Shadow") continue;
            // Points go from the mesh to the world first and then into the template's space; the
            // order of the factors matters.
            Matrix4x4 place = filter.Node.ToWorld * template.ToLocal;
            Vector3[] points = [.. filter.Mesh.Positions.Select(point => Vector3.Transform(point, place))];
            Color32[] colors = filter.Mesh.Colors;
            // A face takes the colour of its first corner, or the default colour if the mesh has
            // none.
            for (int subMesh = 0; subMesh < filter.Mesh.SubMeshCount; subMesh++)
                foreach (int[] corner in filter.Mesh.Indices(subMesh).Chunk(3))
                    faces.Add(new ModelFace(points[corner[0]], points[corner[1]], points[corner[2]],
                        colors.Length > 0 ? colors[corner[0]] : default));
        }
        return faces;
    }
}
