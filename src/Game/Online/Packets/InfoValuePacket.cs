/*
 * Carries a single number whose meaning infoType gives: an int16 and an int64, so 10 bytes of
 * fields behind the 6-byte header.
 */
namespace Game;

public sealed class InfoValuePacket() : NetworkPacket(PacketId.InfoValue)
{
    public InfoType infoType { get; set; }
    public long values { get; set; }

    protected override void writeFields(PacketSerializer serializer)
    {
        serializer.writeInt16((short)infoType);
        serializer.writeInt64(values);
    }

    protected override void readFields(PacketSerializer received)
    {
        infoType = (InfoType)received.readInt16();
        values = received.readInt64();
    }
}
