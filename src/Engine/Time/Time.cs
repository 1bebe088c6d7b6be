namespace Engine;

/// <summary>The frame's time values; all but <see cref="Precise"/> stand still within a frame.</summary>
public static class Time
{
    /// <summary>The longest step that the game's clock takes at once.</summary>
    public const float MaxDelta = 0.25f;

    internal static Clock Clock { get; set; } = new();

    /// <summary>Game seconds since the last frame.</summary>
    public static float Delta => Clock.Delta;

    /// <summary>Real seconds since the last frame, above 0 and not capped.</summary>
    public static float UnscaledDelta => Clock.UnscaledDelta;

    /// <summary>How fast the game's clock runs; a new value acts from the next frame on. Other threads may not set it.</summary>
    public static float Scale
    {
        get => Clock.Scale;
        set => Clock.Scale = MainThread.IsCurrent ? value : throw new InvalidOperationException("The game's time belongs to the main thread.");
    }

    public static double Now => Clock.Now;
    public static double RealNow => Clock.RealNow;
    public static int FrameCount => Clock.FrameCount;

    /// <summary>The system's date and time; a player can set them as he likes.</summary>
    public static DateTime UtcDate => Clock.Date.UtcDateTime;
    /// <summary>The same by the player's own clock.</summary>
    public static DateTime LocalDate => Clock.Date.DateTime;

    /// <summary>Real time that goes on within a frame, for budgets.</summary>
    public static double Precise => Clock.Precise;

    /// <summary>The frame rate that the window aims at; 0 for as many as it can.</summary>
    public static int TargetFps { get => Clock.TargetFps; set => Clock.TargetFps = value; }

    /// <summary>Whether the window waits for the screen to show each picture.</summary>
    public static bool VSync { get => Clock.VSync; set => Clock.VSync = value; }
}
