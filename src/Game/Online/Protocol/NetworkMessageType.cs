namespace Game;

/// <summary>What the transport tells the game.</summary>
public enum NetworkMessageType
{
    None = 0,
    Encrypted = 1,
    Disconnected = 2,
    VersionOk = 3,
    Ping = 4,
    ConnectOkStartHandshake = 5,
    WaitingForMoreData = 6,
    UpdateRequired = 7,
    UdpReply = 8,
}
