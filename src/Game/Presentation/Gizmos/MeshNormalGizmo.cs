/*
 * Holds only settings and a copy of mesh data, with no behaviour of its own: whatever draws the
 * mesh has to fill the copy and read the switches.
 */
namespace Game;

/// <summary>What tools show of a mesh: its normals, tangents and triangles. The game has no use for it.</summary>
public sealed class MeshNormalGizmo : Component
{
    public float lineLen = 0.01f;
    public float MoveTowardsCenter = 0.01f;
    /// <summary>
    /// Starts off, like the other switches without a value here; DrawTris, NormalizeNormals and
    /// DrawSingleTriangleMesh start on.
    /// </summary>
    public bool UpdateMeshData;
    public bool DrawTris = true;
    public bool DrawTangents;
    public bool NormalizeNormals = true;
    public bool ShowTriangleIndexes;
    /// <summary>−1 for all.</summary>
    public int ShowOnlyTriangleIndex = -1;
    public bool DrawSingleTriangleMesh = true;
    public bool DebugMesh;
    public Vector2 DebugUvPositionOffset = new(0, -10);
    public bool DebugUvOverTexture;
    public string TextureName = "_MainTex";
    public bool MoveSceneCameraToUvTexture;
    public Color NormalColor = Color.White;
    public Color TangentColor = new(1, 0.5f, 0.5f);
    /// <summary>
    /// The same white as NormalColor by default, but at half opacity.
    /// </summary>
    public Color TriangleColor = Color.White.WithAlpha(0.5f);
    public Color TriangleIndexColor = new(1, 0, 0);
    public int TriangleIndexFontSize = 12;
    public int UvIndex;
    public Vector4 uvBounds;

    // A tool's copy of the mesh.
    public MeshFilter? MyMeshFilter { get; set; }
    /// <summary>
    /// Null until it is set, unlike the arrays below, which start empty and can be looped over
    /// before anything has been copied.
    /// </summary>
    public Mesh? MyMesh { get; set; }
    public Vector3[] verts { get; set; } = [];
    public Vector3[] normals { get; set; } = [];
    public Vector4[] tangents { get; set; } = [];
    public Vector2[] uvs { get; set; } = [];
    public Vector2[] uvs2 { get; set; } = [];
    public Vector2[] uvs3 { get; set; } = [];
    public Vector2[] uvs4 { get; set; } = [];
    public Vector2[] uvs5 { get; set; } = [];
    public Color32[] colors { get; set; } = [];
    public int[] tris { get; set; } = [];
}
