namespace Engine;

/// <summary>Lines that help to see what code does; collected only while the overlay is on.</summary>
public static class Overlay
{
    private static readonly List<OverlayLine> Collected = [];

    public static bool On { get; set; }

    /// <summary>The colour of what is drawn next; white again for each component.</summary>
    public static Color Color { get; set; } = Color.White;

    /// <summary>What this frame has drawn so far.</summary>
    public static IReadOnlyList<OverlayLine> Lines => Collected;

    public static void Line(Vector3 from, Vector3 to)
    {
        if (On) Collected.Add(new OverlayLine(from, to, Color));
    }

    /// <summary>The twelve edges of a box along the axes.</summary>
    public static void WireBox(Vector3 center, Vector3 size)
    {
        if (!On) return;
        for (int axis = 0; axis < 3; axis++)
            for (int corner = 0; corner < 4; corner++)
            {
                Vector3 from = center;
                from[axis] -= size[axis] / 2;
                from[(axis + 1) % 3] += size[(axis + 1) % 3] * ((corner & 1) - 0.5f);
                from[(axis + 2) % 3] += size[(axis + 2) % 3] * ((corner >> 1) - 0.5f);
                Vector3 to = from;
                to[axis] += size[axis];
                Line(from, to);
            }
    }

    internal static void Clear()
    {
        Collected.Clear();
        Color = Color.White;
    }
}
