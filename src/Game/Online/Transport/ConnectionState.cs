namespace Game;

/// <summary>How far a connection to the game server is. No code enters the steps of resolving and policy.</summary>
public enum ConnectionState
{
    NotConnected = 0, Stopped, ResolvingDNS, NoPolicy, GotPolicy, Connecting, Handshake,
    /// <summary>Ready for packets, whether or not they are encrypted.</summary>
    Encrypted,
    Disconnected,
}
