using System.Collections.Concurrent;

namespace Desktop;

/// <summary>
/// What the graphics card keeps for a resource of the engine. Meshes and pictures that code has made are mostly just
/// dropped, not removed; the collector then finds their copies here.
/// </summary>
internal abstract class GlCopy
{
    // The collector has a thread of its own, which must not talk to the device.
    private static readonly ConcurrentQueue<GlCopy> Dropped = new();

    ~GlCopy() => Dropped.Enqueue(this);

    public void Delete()
    {
        GC.SuppressFinalize(this);
        Free();
    }

    public static void FreeDropped()
    {
        while (Dropped.TryDequeue(out GlCopy? copy)) copy.Free();
    }

    protected abstract void Free();
}
