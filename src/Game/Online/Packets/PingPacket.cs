namespace Game;

/// <summary>Asks for a <see cref="PongPacket"/>, which looks alike.</summary>
public class PingPacket : NetworkPacket
{
    public PingPacket() : this(PacketId.Ping) { }

    private protected PingPacket(PacketId id) : base(id) { }

    /// <summary>The client's clock, which comes back with the answer.</summary>
    public long ticks { get; set; }
    /// <summary>In an answer the server's clock, since 1970.</summary>
    public long ticksServer { get; set; }

    protected override void writeFields(PacketSerializer serializer)
    {
        serializer.writeInt64(ticks);
        serializer.writeInt64(ticksServer);
    }

    protected override void readFields(PacketSerializer received)
    {
        ticks = received.readInt64();
        ticksServer = received.readInt64();
    }
}
