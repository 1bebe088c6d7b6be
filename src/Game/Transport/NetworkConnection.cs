namespace Game;

/// <summary>One connection to the game server, or the attempt at one, on the asynchronous path.</summary>
public sealed partial class NetworkConnection
{
    public ConnectionState state { get; private set; } = ConnectionState.Stopped;
    /// <summary>Sends that were begun and are not over.</summary>
    public int pendingSends { get; private set; }

    public void setState(ConnectionState next) => NotYet.Say();
    /// <summary>Makes it ready for packets.</summary>
    public void activate() => NotYet.Say();
    public void close() => NotYet.Say();
    public void sendStarted() => NotYet.Say();
    public void sendCompleted() => NotYet.Say();
}
