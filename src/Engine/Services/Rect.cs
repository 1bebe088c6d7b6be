namespace Engine;

/// <summary>A rectangle whose origin is the lower left corner.</summary>
public readonly record struct Rect(float X, float Y, float Width, float Height)
{
    public Vector2 Min => new(X, Y);
    public Vector2 Max => new(X + Width, Y + Height);
    public Vector2 Size => new(Width, Height);
    public Vector2 Center => new(X + Width / 2, Y + Height / 2);

    public static Rect Between(Vector2 min, Vector2 max) => new(min.X, min.Y, max.X - min.X, max.Y - min.Y);

    public bool Contains(Vector2 p) => p.X >= X && p.Y >= Y && p.X <= X + Width && p.Y <= Y + Height;

    /// <summary>What both cover; without size where they do not meet.</summary>
    public Rect Cut(Rect other)
    {
        Vector2 min = Vector2.Max(Min, other.Min), max = Vector2.Max(min, Vector2.Min(Max, other.Max));
        return Between(min, max);
    }
}
