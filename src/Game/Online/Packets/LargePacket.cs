namespace Game;

/// <summary>A piece of a payload that is too long for one message.</summary>
public sealed class LargePacket() : NetworkPacket(PacketId.Large)
{
    /// <summary>How much is still to come behind this piece.</summary>
    public int dataRemaining { get; set; }
    public byte[] _data { get; set; } = [];

    protected override void writeFields(PacketSerializer serializer)
    {
        serializer.writeInt32(dataRemaining);
        writeLongBlock(serializer, _data);
    }

    protected override void readFields(PacketSerializer received)
    {
        dataRemaining = Checked(received.readInt32());
        _data = readLongBlock(received);
    }
}
