namespace Engine;

/// <summary>
/// An item's place in the order of drawing. Opaque items go near to far; within a band of about the same
/// distance they are grouped by what the device has to change. Transparent ones go by order, queue, far to near.
/// </summary>
internal readonly struct DrawKey(ulong key, int index) : IComparable<DrawKey>
{
    private const ulong Transparent = 1UL << 63;
    private const int OrderLimit = (1 << 19) - 1;

    private readonly ulong key = key;

    public int Index { get; } = index;

    public static DrawKey Of(in DrawItem item, int order, float distance, int index)
    {
        // The bits of a positive float grow with it.
        uint far = BitConverter.SingleToUInt32Bits(Math.Max(distance, 0));
        if (item.Material.Queue >= Material.FirstTransparent)
            return new DrawKey(Place(order) | (ulong)Math.Clamp(item.Material.Queue, 0, 8191) << 29 | (~far >> 2 & 0x1FFFFFFF), index);
        ulong band = far >> 20;
        return new DrawKey(band << 51
            | (ulong)(item.Material.Shader.InstanceId & 0x7FF) << 40
            | (ulong)(item.Material.InstanceId & 0xFFFFF) << 20
            | (uint)(item.Mesh.InstanceId & 0xFFFFF), index);
    }

    /// <summary>After all that is sorted within the same order, in the sequence of adding.</summary>
    public static DrawKey InSequence(int order, int index) => new(Place(order) | 1UL << 42, index);

    public int CompareTo(DrawKey other)
    {
        int byKey = key.CompareTo(other.key);
        return byKey != 0 ? byKey : Index.CompareTo(other.Index);
    }

    private static ulong Place(int order) => Transparent | (ulong)(Math.Clamp(order, -OrderLimit, OrderLimit) + OrderLimit) << 43;
}
