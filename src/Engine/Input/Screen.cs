namespace Engine;

/// <summary>The picture, whatever size it is shown at.</summary>
public static class Screen
{
    public static int Width { get; internal set; } = 720;
    public static int Height { get; internal set; } = 1280;
    public static Rect SafeArea => new(0, 0, Width, Height);
    /// <summary>Dots per inch of the picture as it is shown.</summary>
    public static float Dpi { get; internal set; } = 96;

    public static void SetSize(int width, int height) => (Width, Height) = (Math.Max(width, 1), Math.Max(height, 1));

    /// <summary>Where the picture stands in a window of that size: as large as it fits, with bars beside it.</summary>
    internal static Rect ShownIn(Vector2 window)
    {
        window = Vector2.Max(window, Vector2.One);
        float scale = MathF.Min(window.X / Width, window.Y / Height);
        Vector2 size = new Vector2(Width, Height) * scale, corner = (window - size) / 2;
        return new Rect(corner.X, corner.Y, size.X, size.Y);
    }

    internal static void Reset()
    {
        SetSize(720, 1280);
        Dpi = 96;
    }
}
