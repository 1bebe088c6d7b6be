namespace Engine;

/// <summary>The only maker of threads: background threads that log what they throw.</summary>
public sealed class Work
{
    private volatile bool over;

    private Work() { }

    /// <summary>
    /// With the test clock, pieces of computing are done within the call that starts them, and whoever keeps a thread waits for
    /// it in each frame.
    /// </summary>
    public static bool OnTheSpot { get; internal set; }

    public bool IsAlive => !over;

    /// <summary>A piece of computing that ends. The test host runs it at once, on the spot.</summary>
    public static Work Start(string name, Action action)
    {
        if (!OnTheSpot) return Thread(name, action);
        Work work = new();
        work.Do(name, action);
        return work;
    }

    /// <summary>Something that waits or lives on.</summary>
    public static Work Thread(string name, Action body)
    {
        Work work = new();
        // Whoever starts a thread waits until it runs: milliseconds on a busy machine, which no frame has.
        ThreadPool.UnsafeQueueUserWorkItem(
            _ => new System.Threading.Thread(() => work.Do(name, body)) { Name = name, IsBackground = true }.Start(), null);
        return work;
    }

    private void Do(string name, Action body)
    {
        try { body(); }
        catch (Exception e) { Log.Exception(e, name); }
        finally { over = true; }
    }
}
