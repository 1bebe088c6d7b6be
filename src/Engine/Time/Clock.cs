using System.Diagnostics;

namespace Engine;

/// <summary>
/// One host's time. The test clock begins at the given date; it makes budgets of "while time remains" end, and always alike.
/// </summary>
internal sealed class Clock(DateTimeOffset? testDate = null)
{
    // Sums of float frame times miss a round number of seconds by less than this.
    private const double Rounding = 1e-5;

    private readonly long started = Stopwatch.GetTimestamp();
    private double testReading;
    private float scale = 1;

    public float Delta { get; private set; }
    public float UnscaledDelta { get; private set; } = 1e-6f;
    public double Now { get; private set; }
    public double RealNow { get; private set; }
    public int FrameCount { get; private set; }
    public int TargetFps { get; set; } = 60;
    public bool VSync { get; set; }

    public float Scale
    {
        get => scale;
        set => scale = value >= 0 ? value : throw new ArgumentOutOfRangeException(nameof(value), "Time never runs backwards.");
    }

    public double Precise => testDate is not null ? testReading += 1e-6 : Stopwatch.GetElapsedTime(started).TotalSeconds;

    /// <summary>The player's date and time of day, with its distance from UTC.</summary>
    public DateTimeOffset Date => testDate + TimeSpan.FromSeconds(RealNow) ?? DateTimeOffset.Now;

    /// <summary>Lets a test's date go on without a frame.</summary>
    public void SkipDate(TimeSpan time) => testDate += time;

    /// <summary>Whether a moment of game time has come.</summary>
    public bool Reached(double moment) => Now + Rounding >= moment;
    public bool ReachedReal(double moment) => RealNow + Rounding >= moment;

    public void Advance(float seconds)
    {
        UnscaledDelta = MathF.Max(seconds, 1e-6f);
        Delta = MathF.Min(UnscaledDelta, Time.MaxDelta) * scale;
        Now += Delta;
        RealNow += UnscaledDelta;
        testReading = Math.Max(testReading, RealNow);
        FrameCount++;
    }
}
