namespace Game;

public struct SomeIdRef
{
    public long userId;
    // Where the other network's id lies within the packet's ids, in bytes.
    public short offsetSomeId;
    public sbyte someIdLen;
}
