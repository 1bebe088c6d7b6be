/*
 * Collects transformed vertices in lists that run in step, one entry in each per vertex, and
 * triangles that point into them. Add may be called any number of times before ToMesh copies
 * everything into a mesh with one part. Nothing is cleared afterwards, so later additions join the
 * earlier ones.
 */
namespace Engine;

/// <summary>Puts meshes together into one, each at its place. Where one lacks a channel, shaders read nothing special.</summary>
internal sealed class MeshJoiner
{
    private readonly List<Vector3> positions = [], normals = [];
    private readonly List<Color32> colors = [];
    private readonly List<Vector2> uvs = [];
    private readonly List<int> indices = [];

    public void Add(Mesh mesh, int subMesh, in Matrix4x4 place)
    {
        // Indices shift by the vertices already here: after a mesh of 4, index 2 becomes 6.
        int first = positions.Count;
        for (int i = 0; i < mesh.Positions.Length; i++)
        {
            positions.Add(Vector3.Transform(mesh.Positions[i], place));
            Vector3 normal = Vector3.TransformNormal(mesh.Normals.Length > 0 ? mesh.Normals[i] : Vector3.UnitY, place);
            // A zero normal stays as it is, because normalizing it would divide by zero.
            normals.Add(normal == Vector3.Zero ? normal : Vector3.Normalize(normal));
            colors.Add(mesh.Colors.Length > 0 ? mesh.Colors[i] : new Color32(255, 255, 255));
            uvs.Add(mesh.Uv().Length > 0 ? mesh.Uv()[i] : new Vector2(-1));
        }
        int[] from = mesh.Indices(subMesh);
        // A mirroring place turns triangles over, so two corners are swapped to keep the front
        // faces clockwise: 0, 1, 2 becomes 0, 2, 1.
        bool mirrored = place.GetDeterminant() < 0;
        for (int i = 0; i + 2 < from.Length; i += 3)
            indices.AddRange(mirrored ? [first + from[i], first + from[i + 2], first + from[i + 1]]
                : [first + from[i], first + from[i + 1], first + from[i + 2]]);
    }

    public Mesh ToMesh()
    {
        Mesh mesh = new() { Positions = [.. positions], Normals = [.. normals], Colors = [.. colors] };
        mesh.SetUv(0, [.. uvs]);
        // Comes after the positions, from which SetIndices works out the bounds.
        mesh.SetIndices([.. indices]);
        return mesh;
    }
}
