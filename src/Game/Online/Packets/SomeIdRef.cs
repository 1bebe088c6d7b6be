namespace Game;

public struct SomeIdRef
{
    /// <summary>Bytes in a message.</summary>
    public const int Size = 11;

    public long userId;
    // Where the other network's id lies within the packet's ids, in bytes.
    public short offsetSomeId;
    public sbyte someIdLen;
}
