namespace Game;

/// <summary>The first words on a new connection.</summary>
public sealed class VersionPacket() : NetworkPacket(PacketId.Version)
{
    public short version { get; set; }
    /// <summary>From the server its clock, since 1970; from the client the project's id.</summary>
    public long ticksServer { get; set; }
    public long sessionToken { get; set; }

    protected override void writeFields(PacketSerializer serializer)
    {
        serializer.writeInt16(version);
        serializer.writeInt64(ticksServer);
        serializer.writeInt64(sessionToken);
    }

    protected override void readFields(PacketSerializer received)
    {
        version = received.readInt16();
        ticksServer = received.readInt64();
        sessionToken = received.readInt64();
    }
}
