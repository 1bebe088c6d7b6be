namespace Varnel.Base;

// The clocks differ, and none stands for another. MainBase.SecondsSinceEpoch adds the hours by which development moves the game's time.
public static partial class Tools
{
    /// <summary>UTC in ticks of 100 ns.</summary>
    public static long getTicks() => Time.UtcDate.Ticks;

    /// <summary>Whole milliseconds since that moment, negative for one to come. Math.Abs takes every answer.</summary>
    public static int timeSince(long ticks) =>
        (int)Math.Clamp((getTicks() - ticks) / TimeSpan.TicksPerMillisecond, -int.MaxValue, int.MaxValue);

    public static int getSecondsSinceEpoch() => SecondsSinceEpoch(Time.UtcDate);

    /// <summary>The player's date and time of day, read as if they were UTC.</summary>
    public static int getSecondsSinceEpochNow() => SecondsSinceEpoch(Time.LocalDate);

    /// <summary>The beginning of the player's today, read as if it were UTC.</summary>
    public static int getSecondsSinceEpochFromOnlyFullDays() => SecondsSinceEpoch(Time.LocalDate.Date);

    /// <summary>Seconds from the epoch to the time, by whichever clock that is given.</summary>
    public static int SecondsSinceEpoch(DateTime time) => (int)((time.Ticks - DateTime.UnixEpoch.Ticks) / TimeSpan.TicksPerSecond);
}
