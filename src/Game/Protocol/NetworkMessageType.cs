namespace Game;

/// <summary>What the transport tells the game.</summary>
public enum NetworkMessageType
{
    None = 0, Encrypted, Disconnected, VersionOk, Ping, ConnectOkStartHandshake, WaitingForMoreData, UpdateRequired, UdpReply,
}
