namespace Engine;

/// <summary>Keeps the nearest hits in a caller's span, in order; equally near ones as their colliders were made.</summary>
internal ref struct HitList(Span<Hit> hits)
{
    private readonly Span<Hit> hits = hits;

    public int Count { get; private set; }

    public void Add(in Hit hit)
    {
        int at = Count;
        while (at > 0 && IsBefore(hit, hits[at - 1])) at--;
        if (at == hits.Length) return;
        if (Count < hits.Length) Count++;
        hits[at..(Count - 1)].CopyTo(hits[(at + 1)..]);
        hits[at] = hit;
    }

    private static bool IsBefore(in Hit a, in Hit b) =>
        a.Distance < b.Distance || a.Distance == b.Distance && a.Collider!.InstanceId < b.Collider!.InstanceId;
}
