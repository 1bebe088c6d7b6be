namespace Engine;

/// <summary>What a mesh will hold. Any thread may work it out; the mesh itself is made once, on the main thread.</summary>
internal sealed class PlannedMesh(Vector3[] positions, Vector3[] normals, Color32[] colors, Vector2[] uvs, int[] indices)
{
    private Mesh? made;
    private ContentStore? madeFor;

    /// <summary>The same with fewer corners, where somebody has a use for it.</summary>
    public PlannedMesh? Simpler { get; set; }

    public Mesh ToMesh(string name)
    {
        if (made != null && madeFor == ContentStore.Current) return made;
        madeFor = ContentStore.Current;
        made = new Mesh { Name = name, Positions = positions, Normals = normals, Colors = colors };
        made.SetUv(0, uvs);
        made.SetIndices(indices);
        made.Simpler = Simpler?.ToMesh(name);
        return made;
    }
}
