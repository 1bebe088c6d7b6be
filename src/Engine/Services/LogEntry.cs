namespace Engine;

public readonly record struct LogEntry(LogKind Kind, string Text, string? Stack = null);
