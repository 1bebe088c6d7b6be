namespace Game;

public abstract partial class NetworkPacketHandler
{
    /// <summary>Reads a packet on the thread that received it; none for an id that this client does not know.</summary>
    public NetworkPacket? buildPacket(byte[] bytes, int length, short id) => NotYet.Answer<NetworkPacket?>(null);

    /// <summary>From any thread. Without a connection it came on the asynchronous path.</summary>
    public void addPacket(ThreadedConnection? connection, NetworkPacket packet) => NotYet.Say();

    /// <summary>From any thread.</summary>
    public void addMessage(NetworkMessageType type, long data) => NotYet.Say();

    /// <summary>Sends what has been written. What the transport does not take is lost.</summary>
    public bool flushData() => NotYet.Answer(false);
    public void packetSent(short id, int length) => NotYet.Say();

    public bool sendPing(long ticks, PingFinishedHandler? finished, bool atLeastOneSecond) => NotYet.Answer(false);
    /// <summary>From any thread, and at once.</summary>
    public bool sendPingImmediate(long ticks, long ticksServer) => NotYet.Answer(false);

    /// <summary>The server's clock, in ticks like those of the client.</summary>
    public long getTicksServer() => NotYet.Answer<long>(default);
    /// <summary>The same in seconds since 1970.</summary>
    public int GetServerTimeInIntFormatMinusEpoch() => NotYet.Answer(0);
    public float elapsedSinceServerTicks(long ticks) => NotYet.Answer(0f);
}
