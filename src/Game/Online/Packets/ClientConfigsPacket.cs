namespace Game;

/// <summary>From the server a list of what it has configured; from the client what it wants of it; then the content.</summary>
public sealed class ClientConfigsPacket() : NetworkPacket(PacketId.ClientConfigs)
{
    public ClientConfigEntry[] configs { get; set; } = [];

    protected override void writeFields(PacketSerializer serializer)
    {
        serializer.writeByte(checked((sbyte)configs.Length));
        foreach (ClientConfigEntry config in configs)
        {
            serializer.writeInt16(config.version);
            serializer.writeInt16(config._id);
            serializer.writeInt16((short)config.configType);
            writeLongBlock(serializer, config._data);
        }
    }

    protected override void readFields(PacketSerializer received)
    {
        configs = makeEntries<ClientConfigEntry>(received, (sbyte)received.readByte(), ClientConfigEntry.LeastSize);
        foreach (ref ClientConfigEntry config in configs.AsSpan())
            config = new ClientConfigEntry(received.readInt16(), received.readInt16(), (ClientConfigType)received.readInt16(),
                readLongBlock(received));
    }
}
