namespace Varnel.Base;

// The border of an area of unit cells, seen from above with north (+z) up and east (+x) to the right.
public partial class LevelObjectsCreatorBase
{
    /// <returns>The next point's place in the list, or -1.</returns>
    private delegate int NextPoint(int current, List<Vector3> points, Vector3 candidate, int lastUnsorted, IReadOnlyList<Vector3> cells);

    /// <summary>
    /// Adds the corners of all cells, each once, and puts those on the border in order; those between four cells go into the
    /// second list.
    /// </summary>
    public static void SaveAllCornerPointsToListCounterClockwise(IReadOnlyList<Vector3> cornerOffsets, IReadOnlyList<Vector3> cells,
        List<Vector3> corners, List<Vector3> interior)
    {
        foreach (Vector3 cell in cells)
            foreach (Vector3 offset in cornerOffsets) corners.Add(cell + offset);
        for (int i = corners.Count - 1; i >= 0; i--)
        {
            Vector3 corner = corners[i];
            int cellsAround = 1;
            for (int j = i - 1; j >= 0; j--)
            {
                if (!IsAt(corners[j], corner)) continue;
                corners.RemoveAt(j);
                i--;
                cellsAround++;
            }
            if (cellsAround < 4) continue;
            interior.Add(corner);
            corners.RemoveAt(i);
        }
        SortVerticiesCounterClockWise(corners, cells);
    }

    /// <summary>
    /// Orders the corners of an area as they follow each other along its border. The area lies to the right of the way. Behind
    /// a place where the border touches itself the order may be lost.
    /// </summary>
    public static void SortVerticiesCounterClockWise(List<Vector3> points, IReadOnlyList<Vector3> cells) =>
        Trace(points, cells, FindNextOutlinePoint);

    /// <summary>Orders points of which only those along the border are one unit apart.</summary>
    public static void SortVerticiesCounterClockWiseOneRotation(List<Vector3> points, IReadOnlyList<Vector3> ignored) =>
        Trace(points, ignored, FindMatchingPoint);

    /// <summary>Whether the point lies inside the polygon, seen from above.</summary>
    public static bool PointInsideArea(Vector3 point, IReadOnlyList<Vector3> polygon)
    {
        bool inside = false;
        for (int i = 0, j = polygon.Count - 1; i < polygon.Count; j = i++)
        {
            Vector3 a = polygon[i], b = polygon[j];
            if (point.Z > a.Z != point.Z > b.Z && a.X + (point.Z - a.Z) / (b.Z - a.Z) * (b.X - a.X) < point.X) inside = !inside;
        }
        return inside;
    }

    /// <summary>Goes from point to point, as far to the left as there is one. What is done stands at the end of the list.</summary>
    private static void Trace(List<Vector3> points, IReadOnlyList<Vector3> cells, NextPoint find)
    {
        if (points.Count == 0) return;
        MoveToEnd(points, NorthWest(points));
        Vector3 heading = Vector3.UnitZ;
        int current = points.Count - 1;
        for (int sorted = 1; sorted < current; sorted++)
        {
            int next = -1;
            for (int turn = -90; turn <= 180 && next < 0; turn += 90)
                next = find(current, points, points[current] + Turned(heading, turn), current - sorted, cells);
            if (next < 0) break;
            heading = Vector3.Normalize(points[next] - points[current]);
            MoveToEnd(points, next);
        }
        MoveToEnd(points, index: 0);
    }

    /// <summary>A corner from which the way along the border leads east.</summary>
    private static int NorthWest(List<Vector3> points)
    {
        int found = 0;
        for (int i = 1; i < points.Count; i++)
        {
            Vector3 point = points[i], best = points[found];
            if ((point.Z >= best.Z || MathX.Approximately(point.Z, best.Z)) && (point.X <= best.X || MathX.Approximately(point.X, best.X)))
                found = i;
        }
        return found;
    }

    /// <summary>Finds the next point along an edge of a cell that belongs to the area.</summary>
    private static int FindNextOutlinePoint(int current, List<Vector3> points, Vector3 candidate, int lastUnsorted,
        IReadOnlyList<Vector3> cells)
    {
        for (int i = 0; i <= lastUnsorted; i++)
        {
            if (!IsAbove(points[i], candidate)) continue;
            Vector3 toCenter = Vector3.Normalize(points[i] - points[current]) * 0.70710677f;
            if (IsCell(cells, points[current] + Turned(toCenter, -45)) || IsCell(cells, points[current] + Turned(toCenter, 45))) return i;
        }
        return -1;
    }

    private static int FindMatchingPoint(int current, List<Vector3> points, Vector3 candidate, int lastUnsorted,
        IReadOnlyList<Vector3> cells)
    {
        for (int i = 0; i <= lastUnsorted; i++)
        {
            if (!IsAbove(points[i], candidate)) continue;
            Log.Info(string.Create(CultureInfo.InvariantCulture, $"Matching point: {points[i]} next possible point was: {candidate}"));
            return i;
        }
        return -1;
    }

    /// <summary>Whether both are the same place, seen from above.</summary>
    private static bool IsAbove(Vector3 place, Vector3 other) => IsAt(place with { Y = other.Y }, other);

    private static void MoveToEnd(List<Vector3> points, int index)
    {
        Vector3 point = points[index];
        points.RemoveAt(index);
        points.Add(point);
    }
}
