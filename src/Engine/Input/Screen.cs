namespace Engine;

/// <summary>The picture, whatever size it is shown at.</summary>
public static class Screen
{
    public static int Width { get; internal set { field = value; Resized?.Invoke(); } } = 720;
    public static int Height { get; internal set { field = value; Resized?.Invoke(); } } = 1280;

    /// <summary>Told after every change of the size, so that what fills the picture is right when it is read.</summary>
    internal static Action? Resized { get; set; }

    public static Rect SafeArea => new(0, 0, Width, Height);
    /// <summary>Dots per inch of the picture as it is shown.</summary>
    public static float Dpi { get; internal set; } = 96;

    /// <summary>How many samples of a pixel soften the edges, 0 for none. A new number acts from the program's next start on.</summary>
    public static int Smoothing
    {
        get => Preferences.GetInt(nameof(Smoothing), DefaultSmoothing);
        set => Preferences.Set(nameof(Smoothing), value);
    }

    internal const int DefaultSmoothing = 4;

    /// <summary>Pixels of the device for one of the picture: texts are drawn for what is really shown.</summary>
    internal static float Sharpness { get; set; } = 1;

    /// <summary>The picture is drawn at just this size and stretched, not at the size it is shown at.</summary>
    internal static bool HasOwnSize { get; private set; }

    public static void SetSize(int width, int height)
    {
        Dpi *= (float)Math.Max(height, 1) / Height;
        (Width, Height, HasOwnSize) = (Math.Max(width, 1), Math.Max(height, 1), true);
    }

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
        (Width, Height, HasOwnSize) = (720, 1280, false);
        (Dpi, Sharpness) = (96, 1);
    }
}
