namespace Game;

/// <summary>The server's answer to a ping.</summary>
public sealed partial class PongPacket() : NetworkPacket(PacketId.Pong)
{
    /// <summary>What the ping carried.</summary>
    public long ticks { get; set; }
    /// <summary>The server's clock, since 1970.</summary>
    public long ticksServer { get; set; }
}
