namespace Bezier;

/// <summary>Draws a pattern on the overlay as it runs from this node.</summary>
public sealed class PathDrawer : Component
{
    private static readonly Color MiddleColor = new(0, 1, 0);

    public MovementPattern? pattern;
    public float pathLength = 5;
    /// <summary>Points for each unit of the way.</summary>
    public int sampleRate = 10;
    public Vector3 forwadDirection;
    public Vector3 rightDirection;
    public bool drawMiddleLine = true;
    /// <summary>Draws lines from the middle line to the path.</summary>
    public bool drawSampleLines = true;

    protected override void OnOverlay()
    {
        Vector3 origin = Node.Position;
        if (pattern != null && sampleRate > 0) DrawPath(pattern, origin);
        if (!drawMiddleLine) return;
        Overlay.Color = MiddleColor;
        Overlay.Line(origin, origin + forwadDirection * pathLength);
    }

    private void DrawPath(MovementPattern pattern, Vector3 origin)
    {
        Vector3 last = origin, lastOffset = default;
        for (float distance = 0; distance < pathLength;)
        {
            distance += 1f / sampleRate;
            Vector3 offset = pattern.PositionAt(distance, forwadDirection, rightDirection);
            Vector3 next = last + (offset - lastOffset);
            Overlay.Color = Color.White;
            Overlay.Line(last, next);
            if (drawSampleLines)
            {
                // The foot is right for a drawer that stands level with the world's origin.
                Overlay.Color = MiddleColor;
                Overlay.Line(origin + forwadDirection * Vector3.Dot(next, forwadDirection), next);
            }
            (last, lastOffset) = (next, offset);
        }
    }
}
