using System.Runtime.Intrinsics;

namespace Engine;

/// <summary>
/// The colliders that run, with a box around each. Queries look through all boxes from end to end, which for a street's
/// worth of them is quicker than keeping any order. A box is renewed only after its collider has changed.
/// </summary>
internal sealed class ColliderList
{
    private readonly List<Collider> changed = [];
    private Collider[] colliders = new Collider[64];
    private Box[] boxes = new Box[64];
    private int count;

    private readonly record struct Box(Vector128<float> Min, Vector128<float> Max);

    public static ColliderList Current { get; set; } = new();

    public Collider this[int place] => colliders[place];

    public void Add(Collider collider)
    {
        if (count == colliders.Length)
        {
            Array.Resize(ref colliders, count * 2);
            Array.Resize(ref boxes, count * 2);
        }
        collider.Place = count;
        colliders[count++] = collider;
        Changed(collider);
    }

    public void Remove(Collider collider)
    {
        int place = collider.Place;
        if (place < 0) return;
        count--;
        colliders[place] = colliders[count];
        boxes[place] = boxes[count];
        colliders[place].Place = place;
        colliders[count] = null!;
        collider.Place = -1;
        if (collider.Waiting < 0) return;
        changed[collider.Waiting] = changed[^1];
        changed[^1].Waiting = collider.Waiting;
        changed.RemoveAt(changed.Count - 1);
        collider.Waiting = -1;
    }

    public void Changed(Collider collider)
    {
        if (collider.Waiting >= 0) return;
        collider.Waiting = changed.Count;
        changed.Add(collider);
    }

    /// <summary>The first place from there on whose box touches the given one, or −1.</summary>
    public int Next(int from, in Bounds within)
    {
        if (changed.Count > 0) Renew();
        Vector128<float> min = within.Min.AsVector128(), max = within.Max.AsVector128();
        ReadOnlySpan<Box> all = boxes.AsSpan(0, count);
        for (int i = from; i < all.Length; i++)
            if (Vector128.LessThanOrEqualAll(all[i].Min, max) && Vector128.LessThanOrEqualAll(min, all[i].Max)) return i;
        return -1;
    }

    private void Renew()
    {
        foreach (Collider collider in changed)
        {
            collider.Waiting = -1;
            Bounds bounds = collider.Bounds;
            boxes[collider.Place] = new Box(bounds.Min.AsVector128(), bounds.Max.AsVector128());
        }
        changed.Clear();
    }
}
