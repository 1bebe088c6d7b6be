namespace Game;

/// <summary>Takes things from any thread. The main thread gets all that have come at once, and handles them without a lock.</summary>
internal sealed class ArrivalQueue<T>
{
    private readonly Lock guard = new();
    private List<T> arriving = [], taken = [];

    public void Add(T item)
    {
        lock (guard) arriving.Add(item);
    }

    /// <summary>Answers what has come, in the order of arrival. The list is used again: it is empty after the next call.</summary>
    public List<T> Take()
    {
        taken.Clear();
        lock (guard) (arriving, taken) = (taken, arriving);
        return taken;
    }

    public void Clear()
    {
        lock (guard) arriving.Clear();
        taken.Clear();
    }
}
