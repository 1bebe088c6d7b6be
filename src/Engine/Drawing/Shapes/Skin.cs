namespace Engine;

/// <summary>The surface of a solid: flat faces over shared points, their corners clockwise as seen from outside.</summary>
internal sealed class Skin
{
    private readonly Dictionary<Vector3, int> numbers = [];
    private readonly List<Vector3> points = [];
    private readonly List<int> corners = [];
    private readonly List<int> ends = [];

    public IReadOnlyList<Vector3> Points => points;
    public int FaceCount => ends.Count;
    public int CornerCount => corners.Count;

    public int Start(int face) => face == 0 ? 0 : ends[face - 1];
    public int End(int face) => ends[face];
    public int Corner(int index) => corners[index];

    /// <summary>The number of a point; the same place always has the same one, so that faces know their neighbours.</summary>
    public int Add(Vector3 point)
    {
        if (numbers.TryGetValue(point, out int number)) return number;
        points.Add(point);
        return numbers[point] = points.Count - 1;
    }

    /// <summary>Adds a face; corners that fall together count once, and what is left without area is left out.</summary>
    public void Face(params ReadOnlySpan<int> around)
    {
        int start = corners.Count;
        foreach (int corner in around)
            if (corners.Count == start || corners[^1] != corner) corners.Add(corner);
        if (corners.Count > start && corners[^1] == corners[start]) corners.RemoveAt(corners.Count - 1);
        if (corners.Count - start >= 3) ends.Add(corners.Count);
        else corners.RemoveRange(start, corners.Count - start);
    }

    /// <summary>Joins rings of equally many points, each with the next, and closes both ends with a face.</summary>
    public void Loft(int[][] rings, bool closedAround = true)
    {
        for (int i = 1; i < rings.Length; i++) Join(rings[i - 1], rings[i], closedAround);
        Face(rings[0]);
        Face([.. rings[^1].Reverse()]);
    }

    public void Join(int[] below, int[] above, bool closedAround = true)
    {
        for (int j = closedAround ? 0 : 1; j < below.Length; j++)
        {
            int before = j == 0 ? below.Length - 1 : j - 1;
            Face(below[before], above[before], above[j], below[j]);
        }
    }

    public void Stretch(Vector3 by)
    {
        numbers.Clear();
        for (int i = 0; i < points.Count; i++) points[i] *= by;
    }

    /// <summary>Negative when all faces look inwards.</summary>
    public float Volume()
    {
        float sum = 0;
        for (int face = 0; face < FaceCount; face++)
        {
            Vector3 first = points[corners[Start(face)]];
            for (int i = Start(face) + 2; i < End(face); i++)
                sum += Vector3.Dot(first, Vector3.Cross(points[corners[i - 1]], points[corners[i]]));
        }
        return sum / 6;
    }

    /// <summary>Whether outlines ran this way or that way round: afterwards all faces look outwards.</summary>
    public void TurnOutwards()
    {
        if (Volume() >= 0) return;
        for (int face = 0; face < FaceCount; face++) corners.Reverse(Start(face), End(face) - Start(face));
    }
}
