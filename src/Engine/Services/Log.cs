namespace Engine;

/// <summary>The program's log. Any thread may write; <see cref="Received"/> is raised when the next frame begins.</summary>
public static class Log
{
    internal static LogSink Sink { get; set; } = new(Console.Out);

    public static event Action<LogEntry>? Received
    {
        add => Sink.Received += value;
        remove => Sink.Received -= value;
    }

    public static void Info(string text) => Sink.Write(new LogEntry(LogKind.Info, text));
    public static void Warn(string text) => Sink.Write(new LogEntry(LogKind.Warning, text));
    public static void Error(string text) => Sink.Write(new LogEntry(LogKind.Error, text));

    /// <summary>For an exception that was caught so that the program can go on. Tests fail with it.</summary>
    public static void Exception(Exception exception, string? during = null)
    {
        Sink.Write(LogEntry.Of(exception, during));
        Faults.Keep(exception);
    }
}
