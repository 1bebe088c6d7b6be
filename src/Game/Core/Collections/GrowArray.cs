namespace Game;

/// <summary>Objects by an index that may lie anywhere: the array grows to it. Nothing in the game uses it yet.</summary>
public sealed class GrowArray<T>(int startCapacity) where T : class
{
    private T?[] items = new T?[startCapacity];

    public int StartCapacity { get; } = startCapacity;

    public T? this[int index]
    {
        get => Get(index);
        set => Set(index, value);
    }

    public T? Get(int index) => (uint)index < (uint)items.Length ? items[index] : null;

    public void Set(int index, T? item)
    {
        if (index < 0) return;
        if (index >= items.Length)
        {
            int length = Math.Max(items.Length, 1);
            while (length <= index) length *= 2;
            Array.Resize(ref items, length);
        }
        items[index] = item;
    }
}
