namespace Game;

/// <summary>The server's answer to a ping.</summary>
public sealed class PongPacket() : PingPacket(PacketId.Pong);
