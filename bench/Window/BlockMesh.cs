/*
 * Builds the arrays of a flat field of separate tiles, each with four corners and six indices. The
 * constructor does all the filling and ToMesh only hands the arrays to a new Mesh, so a caller can
 * time the two apart.
 */
namespace WindowBench;

/// <summary>The arrays of a block's merged mesh, as another thread hands them over: small tiles on the ground.</summary>
internal sealed class BlockMesh
{
    private readonly Vector3[] positions, normals;
    private readonly Color32[] colors;
    private readonly Vector2[] uvs;
    private readonly int[] indices;

    public BlockMesh(int corners)
    {
        (positions, normals, colors, uvs) = (new Vector3[corners], new Vector3[corners], new Color32[corners], new Vector2[corners]);
        indices = new int[corners / 4 * 6];
        int across = (int)MathF.Ceiling(MathF.Sqrt(corners / 4f));
        for (int i = 0; i < corners; i++)
        {
            int tile = i / 4;
            positions[i] = new Vector3((tile % across + (i & 1) * 0.9f) * 10 / across - 5, 0, (tile / across + (i >> 1 & 1) * 0.9f) * 6 / across);
            normals[i] = Vector3.UnitY;
            colors[i] = new Color32((byte)tile, 128, 200);
        }
        // The two triangles of a tile share its corners 1 and 2. Tile 1, with i from 6 to 11, gets
        // 4, 6, 5, 5, 6, 7.
        for (int i = 0; i < indices.Length; i++) indices[i] = i / 6 * 4 + "021123"[i % 6] - '0';
    }

    public Mesh ToMesh()
    {
        Mesh mesh = new() { Positions = positions, Normals = normals, Colors = colors };
        mesh.SetUv(0, uvs);
        mesh.SetIndices(indices);
        return mesh;
    }
}
