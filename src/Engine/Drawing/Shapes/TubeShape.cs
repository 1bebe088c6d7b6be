namespace Engine;

/// <summary>A round bar along a way; one that ends where it begins is a closed frame.</summary>
internal sealed class TubeShape : Shape
{
    public Vector3[] Way = [];
    public float Radius = 0.05f;

    /// <summary>How far before and behind each corner the bend begins; at most half-way to the next one.</summary>
    public float Round;

    public override bool Read(string key, Doc value)
    {
        switch (key)
        {
            case "tube": Way = ShapeValues.Points3(value); break;
            case "radius": Radius = value.AsFloat(); break;
            case "round": Round = value.Kind != DocKind.Bool ? value.AsFloat() : value.AsBool() ? float.MaxValue : 0; break;
            default: return false;
        }
        return true;
    }

    protected override void Build(Skin skin)
    {
        bool closed = Way.Length > 3 && Way[0] == Way[^1];
        Vector3[] way = TubeWay.Rounded(closed ? Way[..^1] : Way, closed, Round);
        if (way.Length < 2) return;
        Vector3[] ahead = TubeWay.Directions(way, closed), sides = TubeWay.Sides(ahead, closed);
        int[][] rings = new int[way.Length][];
        for (int i = 0; i < way.Length; i++)
        {
            Vector3 from = ahead[i == 0 ? closed ? ^1 : 0 : i - 1], to = ahead[Math.Min(i, ahead.Length - 1)];
            rings[i] = Ring(skin, way[i], i == 0 ? to : from, from + to, sides[Math.Max(i - 1, 0)]);
        }
        if (closed)
        {
            for (int i = 0; i < rings.Length; i++) skin.Join(rings[i], rings[(i + 1) % rings.Length]);
        }
        else skin.Loft(rings);
    }

    /// <summary>The tube's points where it meets the plane that halves the corner.</summary>
    private int[] Ring(Skin skin, Vector3 middle, Vector3 along, Vector3 across, Vector3 side)
    {
        Vector3 plane = across.LengthSquared() < 1e-6f ? along : Vector3.Normalize(across), up = Vector3.Cross(along, side);
        // Very sharp corners are cut short instead of running out into long points.
        float lean = MathF.Max(Vector3.Dot(along, plane), 0.3f);
        int[] ring = new int[Sides];
        for (int j = 0; j < Sides; j++)
        {
            (float sin, float cos) = MathF.SinCos((j + 0.5f) * MathF.Tau / Sides);
            Vector3 outwards = (side * cos + up * sin) * Radius;
            ring[j] = skin.Add(middle + outwards - along * (Vector3.Dot(outwards, plane) / lean));
        }
        return ring;
    }
}
