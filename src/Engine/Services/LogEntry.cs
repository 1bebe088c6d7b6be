/*
 * Holds one log entry; Of turns an exception into text such as "OnStart: FormatException:
 * message".
 */
namespace Engine;

public readonly record struct LogEntry(LogKind Kind, string Text, string? Stack = null)
{
    internal static LogEntry Of(Exception exception, string? during) => new(
        LogKind.Exception,
        (during is null ? "" : during + ": ") + exception.GetType().Name + ": " + exception.Message,
        exception.StackTrace);
}
