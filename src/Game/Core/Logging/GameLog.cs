using System.Runtime.CompilerServices;

namespace Varnel.Base;

/// <summary>The game's log, with lines of several levels. Any thread may write, and writing never fails.</summary>
public static class GameLog
{
    private static int exceptionsToLog = 10;

    public static bool ShowTimestamp { get; set; }
    public static bool ShowFrameNumber { get; set; }

    /// <summary>Frames since the main object exists.</summary>
    public static int FrameCount { get; set; }

    /// <summary>How many more exceptions are written: one that comes in every frame must not fill the log.</summary>
    public static int ExceptionsToLog { get => exceptionsToLog; set => exceptionsToLog = value; }

    /// <summary>Tells the levels that are on, as bits. The settings say so as soon as they are there.</summary>
    internal static Func<int>? Levels { get; set; }

    /// <summary>To be asked before a text is built that many lines need. Everything is on until the settings are there.</summary>
    public static bool IsLevelOn(GameLogLevel level) => Levels is null || (Levels() & (int)level) == (int)level;

    public static void Write(Type type, string text) => Write(type, GameLogLevel.DLevel1, text);
    public static void Write(object context, string text) => Write(context.GetType(), GameLogLevel.DLevel1, text);
    public static void Write(object context, GameLogLevel level, string text) => Write(context.GetType(), level, text);

    public static void Write(Type type, GameLogLevel level, string text)
    {
        if (!IsLevelOn(level)) return;
        string time = ShowTimestamp ? DateTime.Now.ToString("HH:mm:ss.fff ", CultureInfo.InvariantCulture) : "";
        string frame = ShowFrameNumber ? ByteOrderUtil.IntToText(FrameCount) + " " : "";
        Log.Info(time + frame + type.Name + ": " + text);
    }

    /// <summary>For lines that come often: nothing is written together while the level is off.</summary>
    public static void Write(object context, GameLogLevel level, [InterpolatedStringHandlerArgument(nameof(level))] ref LevelText text)
    {
        if (text.Take() is { } line) Write(context, level, line);
    }

    /// <inheritdoc cref="Write(object, GameLogLevel, ref LevelText)"/>
    public static void Write(Type type, GameLogLevel level, [InterpolatedStringHandlerArgument(nameof(level))] ref LevelText text)
    {
        if (text.Take() is { } line) Write(type, level, line);
    }

    /// <summary>For whoever catches an exception so that the game can go on.</summary>
    public static void LogException(Type type, Exception exception)
    {
        if (Interlocked.Decrement(ref exceptionsToLog) >= 0) Log.Exception(exception, type.Name);
        else Interlocked.Increment(ref exceptionsToLog);
    }
}
