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
        serializer.writeInt32(_data.Length);
        serializer.writeBytes(_data);
    }

    protected override void readFields(PacketSerializer received)
    {
        dataRemaining = received.readInt32();
        int dataLen = received.readInt32();
        if (dataLen < 0 || dataRemaining < 0) m_valid = false;
        else _data = received.readBytes(dataLen);
    }
}
