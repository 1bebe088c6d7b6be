namespace Engine;

/// <summary>An outline of radius and height, turned about the upright axis.</summary>
internal abstract class RoundShape : Shape
{
    /// <summary>Turns only so many degrees, as much to the left as to the right of the front (−z).</summary>
    protected void Revolve(Skin skin, ReadOnlySpan<Vector2> outline, float arc = 360)
    {
        bool whole = arc >= 360;
        int steps = whole ? Sides : Math.Max(1, (int)MathF.Ceiling(Sides * arc / 360));
        int count = whole ? steps : steps + 1;
        int[][] rings = new int[outline.Length][];
        for (int i = 0; i < rings.Length; i++)
        {
            rings[i] = new int[count];
            for (int j = 0; j < count; j++)
            {
                // Whole ones show a side to the front, not an edge.
                float angle = (whole ? (j + 0.5f) * 360 / steps : (float)j / steps * arc - arc / 2) * MathX.DegToRad;
                (float sin, float cos) = MathF.SinCos(angle);
                float radius = outline[i].X;
                rings[i][j] = skin.Add(new Vector3(radius * sin, outline[i].Y, -radius * cos));
            }
        }
        if (whole) skin.Loft(rings);
        else CutOpen(skin, rings, skin.Add(new Vector3(0, outline[0].Y, 0)), skin.Add(new Vector3(0, outline[^1].Y, 0)));
    }

    /// <summary>A part of the round has two more faces, from the axis outwards.</summary>
    private static void CutOpen(Skin skin, int[][] rings, int axisBelow, int axisAbove)
    {
        for (int i = 1; i < rings.Length; i++) skin.Join(rings[i - 1], rings[i], closedAround: false);
        skin.Face([.. rings[0], axisBelow]);
        skin.Face([axisAbove, .. rings[^1].Reverse()]);
        skin.Face([axisBelow, .. rings.Select(static ring => ring[^1]), axisAbove]);
        skin.Face([axisAbove, .. rings.Reverse().Select(static ring => ring[0]), axisBelow]);
    }
}
