namespace Engine;

/// <summary>The triangles of a mesh; only rays meet them, from either side. A mesh that has changed has to be set again.</summary>
public sealed class MeshCollider : Collider
{
    /// <summary>The node's own mesh when none is set.</summary>
    public Mesh? Mesh { get; set { field = value; Change(); } }

    private Mesh? Used => Mesh.Live() ?? Node.Get<MeshFilter>().Live()?.Mesh.Live();

    internal override bool Meet(Vector3 origin, Vector3 direction, float length, out Hit hit)
    {
        hit = default;
        Mesh? mesh = Used;
        if (mesh == null) return false;
        Matrix4x4 toWorld = Node.ToWorld;
        float nearest = length;
        for (int part = 0; part < mesh.SubMeshCount; part++)
        {
            ReadOnlySpan<int> corners = mesh.Indices(part);
            for (int i = 0; i + 2 < corners.Length; i += 3)
            {
                Vector3 a = Vector3.Transform(mesh.Positions[corners[i]], toWorld);
                Vector3 ab = Vector3.Transform(mesh.Positions[corners[i + 1]], toWorld) - a;
                Vector3 ac = Vector3.Transform(mesh.Positions[corners[i + 2]], toWorld) - a;
                if (!Crosses(origin - a, direction, ab, ac, out float distance)
                    || distance > nearest || hit.Collider != null && distance == nearest) continue;
                nearest = distance;
                Vector3 normal = Vector3.Normalize(Vector3.Cross(ab, ac));
                hit = Hit.At(this, distance, origin + direction * distance, Vector3.Dot(normal, direction) > 0 ? -normal : normal);
            }
        }
        return hit.Collider != null;
    }

    private protected override Bounds Measure()
    {
        // Reading the matrix keeps the node telling of its moves.
        Matrix4x4 toWorld = Node.ToWorld;
        return Used.Live()?.Bounds.Transformed(toWorld) ?? new Bounds(toWorld.Translation, Vector3.Zero);
    }

    /// <summary>Whether a ray crosses the triangle between two edges from the origin; its borders belong to it.</summary>
    private static bool Crosses(Vector3 from, Vector3 way, Vector3 ab, Vector3 ac, out float distance)
    {
        const float Border = -1e-5f;
        Vector3 p = Vector3.Cross(way, ac), q = Vector3.Cross(from, ab);
        float volume = Vector3.Dot(ab, p);
        distance = 0;
        if (MathF.Abs(volume) < 1e-12f) return false;
        float u = Vector3.Dot(from, p) / volume, v = Vector3.Dot(way, q) / volume;
        distance = Vector3.Dot(ac, q) / volume;
        return u >= Border && v >= Border && u + v <= 1 - Border && distance >= 0;
    }
}
