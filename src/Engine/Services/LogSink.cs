using System.Collections.Concurrent;

namespace Engine;

/// <summary>One host's log: writes lines at once and keeps them for the listeners on the main thread.</summary>
internal sealed class LogSink(TextWriter? writer)
{
    private readonly ConcurrentQueue<LogEntry> waiting = new();
    private readonly Lock writing = new();

    public event Action<LogEntry>? Received;

    public void Write(LogEntry entry)
    {
        if (writer is not null) Print(writer, entry);
        if (Received is not null) waiting.Enqueue(entry);
    }

    /// <summary>Hands over what was written since the last call; lines that a listener writes come with the next one.</summary>
    public void Deliver()
    {
        for (int left = waiting.Count; left > 0 && waiting.TryDequeue(out LogEntry entry); left--) Received?.Invoke(entry);
    }

    private void Print(TextWriter to, LogEntry entry)
    {
        string mark = entry.Kind switch { LogKind.Info => "", LogKind.Warning => "warning: ", _ => "error: " };
        lock (writing)
        {
            to.WriteLine(DateTime.Now.ToString("HH:mm:ss.fff ", CultureInfo.InvariantCulture) + mark + entry.Text);
            if (entry.Stack is not null) to.WriteLine(entry.Stack);
        }
    }
}
