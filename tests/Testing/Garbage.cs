namespace Testing;

public static class Garbage
{
    /// <summary>
    /// The least that one of five rounds allocates on this thread. What the runtime or a finished background job
    /// adds now and then falls out; what each round allocates stays.
    /// </summary>
    public static long Of(Action round)
    {
        long least = long.MaxValue;
        for (int i = 0; i < 5; i++)
        {
            long before = GC.GetAllocatedBytesForCurrentThread();
            round();
            least = Math.Min(least, GC.GetAllocatedBytesForCurrentThread() - before);
        }
        return least;
    }
}
