namespace Game;

/// <summary>What tells the templates of a site's lane objects apart, in one number.</summary>
public readonly record struct LaneObjectKey(int Value)
{
    public LaneObjectKey(LaneObjectType type, bool shared, int variant) : this((int)BytePacking.packUInt32(
        shared ? (byte)1 : (byte)0, BytePacking.unpackInt16((short)type, out byte high), high, (byte)variant))
    { }
}
