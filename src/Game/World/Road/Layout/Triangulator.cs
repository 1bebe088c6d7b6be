namespace Varnel.Base;

/// <summary>Cuts a polygon that does not cross itself into triangles, ear by ear: the ground of layouts.</summary>
public sealed class Triangulator(Vector2[] points)
{
    private readonly List<Vector2> points = [.. points];

    /// <summary>
    /// Three numbers of points a triangle, clockwise whichever way the polygon runs. One that cannot be cut completely gives
    /// the triangles that were found, counter-clockwise.
    /// </summary>
    public int[] Triangulate()
    {
        List<int> found = [];
        // The points that are left always run counter-clockwise.
        List<int> left = [.. Enumerable.Range(0, points.Count)];
        if (SignedArea() <= 0) left.Reverse();
        int tries = 2 * left.Count;
        for (int middle = left.Count - 1; left.Count > 2;)
        {
            if (tries-- <= 0) return [.. found];
            int before = middle < left.Count ? middle : 0;
            middle = (before + 1) % left.Count;
            int after = (middle + 1) % left.Count;
            if (!IsEar(left, before, middle, after)) continue;
            found.AddRange([left[before], left[middle], left[after]]);
            left.RemoveAt(middle);
            tries = 2 * left.Count;
        }
        found.Reverse();
        return [.. found];
    }

    private float SignedArea()
    {
        float doubled = 0;
        for (int i = 0, before = points.Count - 1; i < points.Count; before = i++)
            doubled += points[before].X * points[i].Y - points[i].X * points[before].Y;
        return doubled / 2;
    }

    /// <summary>Whether the corner turns left and no other point lies in its triangle or on the border of it.</summary>
    private bool IsEar(List<int> left, int before, int middle, int after)
    {
        Vector2 a = points[left[before]], b = points[left[middle]], c = points[left[after]];
        if ((b.X - a.X) * (c.Y - a.Y) - (b.Y - a.Y) * (c.X - a.X) <= 0) return false;
        for (int i = 0; i < left.Count; i++)
            if (i != before && i != middle && i != after && Geometry2D.PointInTriangle(a, b, c, points[left[i]], margin: 0)) return false;
        return true;
    }
}
