namespace Game;

/// <summary>The corners of a flat shape, in the space of its node.</summary>
public sealed class PolygonOutline : Component
{
    public Vector2[] points = [];
}
