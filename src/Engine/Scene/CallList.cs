namespace Engine;

/// <summary>
/// The running components that get one callback each frame, by order number, then by creation.
/// A pass visits what was running when it began; what is switched off before its turn is skipped.
/// </summary>
internal sealed class CallList(Func<ComponentClass, int> order, Action<Component> call, string callback)
{
    private static readonly Comparison<(long Key, Component Component)> ByKey = static (a, b) => a.Key.CompareTo(b.Key);

    private readonly List<(long Key, Component Component)> added = [];
    private long[] keys = new long[64];
    private Component?[] items = new Component?[64];
    private int count;
    private int gaps;

    /// <summary>What ran when the last pass began, with gaps for what has ceased since.</summary>
    public ReadOnlySpan<Component?> Items => items.AsSpan(0, count);

    public void Add(Component component) => added.Add((KeyOf(component), component));

    public void Remove(Component component)
    {
        int at = Array.BinarySearch(keys, 0, count, KeyOf(component));
        if (at < 0 || items[at] is null) return;    // still among the added ones, where it is left out as not running
        items[at] = null;
        gaps++;
    }

    public void Run(Action<Component>? before = null)
    {
        Settle();
        for (int i = 0; i < count; i++)
        {
            if (items[i] is not { } component) continue;
            before?.Invoke(component);
            try { call(component); }
            catch (Exception e) { Faults.Report(e, component, callback); }
        }
    }

    private long KeyOf(Component component) => ((long)order(component.Class) << 32) | (uint)component.InstanceId;

    /// <summary>
    /// Takes in what has begun to run since the last pass, and lets go of what has ceased. Each pass begins with it; where
    /// none may come for long, it is called every frame, so that nothing removed is held.
    /// </summary>
    public void Settle()
    {
        if (gaps > 0) Close();
        if (added.Count > 0) Merge();
    }

    private void Close()
    {
        int to = 0;
        for (int i = 0; i < count; i++)
        {
            if (items[i] is null) continue;
            items[to] = items[i];
            keys[to++] = keys[i];
        }
        Array.Clear(items, to, count - to);
        count = to;
        gaps = 0;
    }

    /// <summary>Merges the newcomers from the back, so that nothing is moved twice.</summary>
    private void Merge()
    {
        added.RemoveAll(static entry => !entry.Component.IsRunning);
        added.Sort(ByKey);
        for (int i = added.Count - 1; i > 0; i--)
            if (added[i].Key == added[i - 1].Key) added.RemoveAt(i);

        int total = count + added.Count;
        if (total > items.Length)
        {
            int size = Math.Max(total, items.Length * 2);
            Array.Resize(ref items, size);
            Array.Resize(ref keys, size);
        }
        for (int old = count - 1, fresh = added.Count - 1, to = total - 1; fresh >= 0; to--)
        {
            bool takeOld = old >= 0 && keys[old] > added[fresh].Key;
            keys[to] = takeOld ? keys[old] : added[fresh].Key;
            items[to] = takeOld ? items[old--] : added[fresh--].Component;
        }
        count = total;
        added.Clear();
    }
}
