namespace Game;

/// <summary>The first words on a new connection.</summary>
public sealed partial class VersionPacket() : NetworkPacket(PacketId.Version)
{
    public short version { get; set; }
    /// <summary>From the server its clock, since 1970; from the client the project's id.</summary>
    public long ticksServer { get; set; }
    public long sessionToken { get; set; }
}
