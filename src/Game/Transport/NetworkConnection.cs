namespace Game;

/// <summary>One connection to the game server, or the attempt at one.</summary>
public sealed partial class NetworkConnection
{
    /// <summary>Sends that were begun and are not over.</summary>
    public int pendingSends { get; private set; }
}
