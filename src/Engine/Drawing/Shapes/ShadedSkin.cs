namespace Engine;

/// <summary>
/// A skin at its place, cut into triangles, with a vertex for each point and normal. Faces that meet at less than the
/// angle given share their normals, the larger ones with more weight, so that wide faces stay flat beside their bevels.
/// </summary>
internal sealed class ShadedSkin
{
    private readonly Skin skin;
    private readonly float sharp;
    private readonly bool mirrored;
    private readonly int[] corners;
    private readonly Vector3[] faceNormals;
    private readonly int[] vertexOf;

    public ShadedSkin(Skin skin, in Matrix4x4 place, float smooth)
    {
        this.skin = skin;
        sharp = MathF.Cos(smooth * MathX.DegToRad) + 1e-4f;
        mirrored = place.GetDeterminant() < 0;
        Points = new Vector3[skin.Points.Count];
        for (int i = 0; i < Points.Length; i++) Points[i] = Vector3.Transform(skin.Points[i], place);
        corners = new int[skin.CornerCount];
        vertexOf = new int[skin.CornerCount];
        faceNormals = new Vector3[skin.FaceCount];
        ReadFaces();
        Shade();
        CutFaces();
    }

    public Vector3[] Points { get; }
    public List<(int Point, Vector3 Normal)> Vertices { get; } = [];
    public List<int> Triangles { get; } = [];

    private void ReadFaces()
    {
        for (int face = 0; face < faceNormals.Length; face++)
        {
            int start = skin.Start(face), end = skin.End(face);
            // A mirror turns a face inside out unless its corners run the other way.
            for (int i = start; i < end; i++) corners[i] = skin.Corner(mirrored ? start + end - 1 - i : i);
            Vector3 normal = default, origin = Points[corners[start]];
            for (int i = start + 2; i < end; i++)
                normal += Vector3.Cross(Points[corners[i - 1]] - origin, Points[corners[i]] - origin);
            faceNormals[face] = normal;
        }
    }

    private void Shade()
    {
        // The wedges of all faces in the order of their points; ends[p] is where those of point p end.
        int[] ends = new int[Points.Length + 1];
        foreach (int point in corners) ends[point + 1]++;
        for (int point = 1; point < ends.Length; point++) ends[point] += ends[point - 1];
        Wedge[] wedges = new Wedge[corners.Length];
        for (int face = 0; face < faceNormals.Length; face++)
        {
            int start = skin.Start(face), end = skin.End(face);
            for (int i = start; i < end; i++)
            {
                int before = i == start ? end - 1 : i - 1, after = i + 1 == end ? start : i + 1;
                wedges[ends[corners[i]]++] = new Wedge(i, face, corners[before], corners[after]);
            }
        }
        for (int point = 0, start = 0; point < Points.Length; start = ends[point++]) Shade(point, wedges.AsSpan(start..ends[point]));
    }

    /// <summary>Gathers the faces around a point into groups that soft edges hold together; each has one normal.</summary>
    private void Shade(int point, ReadOnlySpan<Wedge> wedges)
    {
        Span<int> group = stackalloc int[wedges.Length];
        for (int i = 0; i < group.Length; i++) group[i] = i;
        for (int i = 0; i < group.Length; i++)
            for (int j = 0; j < i; j++)
                if (group[i] != group[j] && wedges[i].Touches(wedges[j])
                    && IsSoft(faceNormals[wedges[i].Face], faceNormals[wedges[j].Face]))
                    Unite(group, group[i], group[j]);

        for (int i = 0; i < group.Length; i++)
        {
            if (group[i] != i && group[..i].Contains(group[i])) continue;
            Vector3 sum = default;
            for (int j = 0; j < group.Length; j++)
                if (group[j] == group[i]) sum += faceNormals[wedges[j].Face];
            int shared = -1;
            for (int j = i; j < group.Length; j++)
            {
                if (group[j] != group[i]) continue;
                Vector3 own = faceNormals[wedges[j].Face];
                // At the tip of a cone the common normal looks along the axis and suits none of the faces.
                if (!IsSoft(own, sum)) vertexOf[wedges[j].Corner] = AddVertex(point, own);
                else vertexOf[wedges[j].Corner] = shared < 0 ? shared = AddVertex(point, sum) : shared;
            }
        }
    }

    private static void Unite(Span<int> group, int from, int to)
    {
        foreach (ref int member in group)
            if (member == from) member = to;
    }

    private int AddVertex(int point, Vector3 normal)
    {
        Vertices.Add((point, normal == default ? Vector3.UnitY : Vector3.Normalize(normal)));
        return Vertices.Count - 1;
    }

    private bool IsSoft(Vector3 a, Vector3 b) => Vector3.Dot(a, b) > sharp * a.Length() * b.Length();

    private void CutFaces()
    {
        List<int> cut = [];
        Vector3[] outline = new Vector3[corners.Length];
        for (int i = 0; i < outline.Length; i++) outline[i] = Points[corners[i]];
        for (int face = 0; face < faceNormals.Length; face++)
        {
            cut.Clear();
            int start = skin.Start(face);
            Triangulator.Cut(outline.AsSpan(start..skin.End(face)), faceNormals[face], cut);
            foreach (int corner in cut) Triangles.Add(vertexOf[start + corner]);
        }
    }

    /// <summary>A face's corner at a point, with the neighbours of the point along the face.</summary>
    private readonly record struct Wedge(int Corner, int Face, int Before, int After)
    {
        /// <summary>Whether both faces share an edge that begins at the point.</summary>
        public bool Touches(Wedge other) => Before == other.After || After == other.Before;
    }
}
