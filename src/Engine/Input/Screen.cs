namespace Engine;

/// <summary>The picture, whatever size it is shown at.</summary>
public static class Screen
{
    public static int Width { get; internal set; } = 720;
    public static int Height { get; internal set; } = 1280;
    public static Rect SafeArea => new(0, 0, Width, Height);
    /// <summary>Dots per inch of the picture as it is shown.</summary>
    public static float Dpi { get; internal set; } = 96;

    /// <summary>How many samples of a pixel soften the edges, 0 for none. A new number acts from the program's next start on.</summary>
    public static int Smoothing { get => Preferences.GetInt(nameof(Smoothing), DefaultSmoothing); set => Preferences.Set(nameof(Smoothing), value); }

    internal const int DefaultSmoothing = 4;

    /// <summary>The picture is drawn at just this size and stretched, not at the size it is shown at.</summary>
    internal static bool HasOwnSize { get; private set; }

    public static void SetSize(int width, int height) => (Width, Height, HasOwnSize) = (width, height, true);
}
