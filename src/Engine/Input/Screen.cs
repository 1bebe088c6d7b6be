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

    /// <summary>The picture is drawn at just this size and stretched, not at the size it is shown at.</summary>
    internal static bool HasOwnSize { get; private set; }

    public static void SetSize(int width, int height) => (Width, Height, HasOwnSize) = (width, height, true);
}
