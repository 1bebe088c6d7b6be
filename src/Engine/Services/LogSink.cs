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
        Print(entry);
        if (Received is not null) waiting.Enqueue(entry);
    }

    /// <summary>Hands over what was written since the last call; lines that a listener writes come with the next one.</summary>
    public void Deliver()
    {
        for (int left = waiting.Count; left > 0 && waiting.TryDequeue(out LogEntry entry); left--)
        {
            try { Received?.Invoke(entry); }
            catch (Exception e)
            {
                // Printed only: handed to the listeners, it would make them throw again, frame after frame.
                Print(LogEntry.Of(e, "listener of the log"));
                Faults.Keep(e);
            }
        }
    }

    /// <summary>The host has ended. Its writer belongs to whoever gave it and may be closed; later lines go to the terminal.</summary>
    public void Release()
    {
        lock (writing) writer = Console.Out;
    }

    private void Print(LogEntry entry)
    {
        if (writer is null) return;
        string mark = entry.Kind switch { LogKind.Info => "", LogKind.Warning => "warning: ", _ => "error: " };
        string line = DateTime.Now.ToString("HH:mm:ss.fff ", CultureInfo.InvariantCulture) + mark + entry.Text;
        if (entry.Stack is not null) line += Environment.NewLine + entry.Stack;
        try
        {
            lock (writing) writer.WriteLine(line);
        }
        catch (IOException)
        {
            // The terminal is closed or the disk full. There is nobody to tell, and whoever writes has other work to finish.
        }
    }
}
