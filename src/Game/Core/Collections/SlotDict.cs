namespace Game;

/// <summary>
/// A handful of objects under numbers, searched from the start: no hashing, no boxing of enumerations, no allocation but to
/// grow. Slots keep their place for good, and a key may stand in several. Nothing in the game uses it yet.
/// </summary>
public abstract class SlotDict<K, T>(int startCapacity) where K : struct, IEquatable<K> where T : class
{
    private K[] keys = new K[startCapacity];
    private T?[] items = new T?[startCapacity];

    public int StartCapacity { get; } = startCapacity;
    /// <summary>The slots in use, emptied ones among them.</summary>
    public int Count { get; private set; }
    public int Capacity => keys.Length;

    /// <summary>Adds a slot and never replaces one: an item that is already there under this key stays the one that is found.</summary>
    public void Add(K key, T? item)
    {
        if (Count >= keys.Length)
        {
            int larger = Math.Max(2 * keys.Length, 1);
            Array.Resize(ref keys, larger);
            Array.Resize(ref items, larger);
        }
        keys[Count] = key;
        items[Count++] = item;
    }

    public void AddToFreeSlot(K key, T? item)
    {
        int free = items.AsSpan(0, Count).IndexOf((T?)null);
        if (free < 0)
        {
            Add(key, item);
            return;
        }
        keys[free] = key;
        items[free] = item;
    }

    public T? Get(K key) => ItemAt(IndexOf(key));
    public bool ContainsKey(K key) => IndexOf(key) >= 0;

    /// <summary>Empties the key's first slot and answers its index, or −1.</summary>
    public int Remove(K key, K vacantKey)
    {
        int index = IndexOf(key);
        if (index < 0) return index;
        keys[index] = vacantKey;
        items[index] = null;
        return index;
    }

    public T? ItemAt(int index) => (uint)index < (uint)Count ? items[index] : null;
    public K KeyAt(int index) => (uint)index < (uint)Count ? keys[index] : default;

    private int IndexOf(K key) => keys.AsSpan(0, Count).IndexOf(key);
}
