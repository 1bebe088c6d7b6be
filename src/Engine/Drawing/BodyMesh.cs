/*
 * Merges the pieces' meshes and transforms their corners in memory when a piece changes. The
 * caller reports pieces through Place, then calls Pose and draws Joined. Place only compares and
 * records; Pose rebuilds the joined mesh after a change of mesh or mirroring, rewrites just the
 * corners after a change of place or visibility, and otherwise returns at once. Pose, Join and
 * JoinIndices walk the pieces in the same order and skip those without a mesh, so their running
 * corner offsets agree.
 */
namespace Engine;

/// <summary>
/// The meshes of a body joined into one, whose corners follow their pieces: a single drawing instead of one for each piece.
/// </summary>
internal sealed class BodyMesh(int count)
{
    private readonly Piece[] pieces = new Piece[count];
    private bool isStale = true, hasMoved;

    public Mesh Joined { get; } = new();

    /// <summary>Says where a piece stands in the next drawing; one that is hidden keeps its room.</summary>
    public void Place(int index, Mesh? mesh, bool shown, in Matrix4x4 place)
    {
        ref Piece piece = ref pieces[index];
        mesh = mesh.Live();
        // A hidden piece keeps its last mirroring: the zero matrix it may come with has
        // determinant 0, which would read as unmirrored and force a rebuild.
        bool mirrored = shown ? place.GetDeterminant() < 0 : piece.Mirrored;
        isStale |= !ReferenceEquals(piece.Mesh, mesh) || piece.Mirrored != mirrored;
        hasMoved |= piece.Shown != shown || piece.Place != place;
        (piece.Mesh, piece.Mirrored, piece.Shown, piece.Place) = (mesh, mirrored, shown, place);
    }

    /// <summary>Moves all corners to where the pieces are.</summary>
    public void Pose()
    {
        // Join copies the corners unposed, so after it the posing below must run even if nothing
        // moved.
        if (isStale) Join();
        else if (!hasMoved) return;
        hasMoved = false;
        Span<Vector3> positions = Joined.Positions, normals = Joined.Normals;
        int first = 0;
        foreach (ref readonly Piece piece in pieces.AsSpan())
        {
            if (piece.Mesh == null) continue;
            Mesh mesh = piece.Mesh;
            Matrix4x4 place = piece.Place;
            ReadOnlySpan<Vector3> from = mesh.Positions, looks = mesh.Normals;
            Span<Vector3> to = positions.Slice(first, from.Length);
            if (!piece.Shown) to.Clear();    // without size nothing of it is seen
            else
            {
                for (int i = 0; i < to.Length; i++) to[i] = Vector3.Transform(from[i], place);
                to = normals.Slice(first, looks.Length);
                for (int i = 0; i < to.Length; i++) to[i] = Vector3.TransformNormal(looks[i], place);
            }
            first += from.Length;
        }
        Joined.Move();
    }

    private void Join()
    {
        isStale = false;
        int subMeshes = 1;
        List<Vector3> positions = [], normals = [];
        List<Color32> colors = [];
        List<Vector2> uvs = [];
        foreach (Piece piece in pieces)
        {
            if (piece.Mesh == null) continue;
            Mesh mesh = piece.Mesh;
            subMeshes = Math.Max(subMeshes, mesh.SubMeshCount);
            positions.AddRange(mesh.Positions);
            int corners = mesh.Positions.Length;
            // Each list grows by one entry per corner, filled up where a mesh has none; otherwise
            // the data of later pieces would slide onto wrong corners.
            normals.AddRange(mesh.Normals.Length > 0 ? mesh.Normals : new Vector3[corners]);
            colors.AddRange(mesh.Colors.Length > 0 ? mesh.Colors : Enumerable.Repeat(new Color32(255, 255, 255), corners));
            uvs.AddRange(mesh.Uv().Length > 0 ? mesh.Uv() : Enumerable.Repeat(new Vector2(-1), corners));
        }
        (Joined.Positions, Joined.Normals, Joined.Colors) = ([.. positions], [.. normals], [.. colors]);
        // (-1, -1) marks corners without coordinates; if no piece has others, the joined mesh gets
        // none.
        Joined.SetUv(0, uvs.Exists(static uv => uv != new Vector2(-1)) ? [.. uvs] : []);
        Joined.SubMeshCount = subMeshes;
        for (int i = 0; i < subMeshes; i++) Joined.SetIndices(JoinIndices(i), i);
    }

    /// <summary>
    /// Indices are shifted by the corners of the pieces before: after a piece with 4 corners, index
    /// 2 of the next becomes 6. A piece lacking this sub-mesh adds no indices but still counts its
    /// corners.
    /// </summary>
    private int[] JoinIndices(int subMesh)
    {
        List<int> joined = [];
        int first = 0;
        foreach (Piece piece in pieces)
        {
            if (piece.Mesh == null) continue;
            Mesh mesh = piece.Mesh;
            int[] indices = subMesh < mesh.SubMeshCount ? mesh.Indices(subMesh) : [];
            // A mirror turns faces inside out unless their corners run the other way.
            for (int i = 0; i + 2 < indices.Length; i += 3)
                joined.AddRange([first + indices[i], first + indices[i + (piece.Mirrored ? 2 : 1)], first + indices[i + (piece.Mirrored ? 1 : 2)]]);
            first += mesh.Positions.Length;
        }
        return [.. joined];
    }

    private struct Piece
    {
        public Mesh? Mesh;
        public bool Mirrored, Shown;
        public Matrix4x4 Place;
    }
}
