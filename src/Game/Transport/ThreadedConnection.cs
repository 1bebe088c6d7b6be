using System.Net;

namespace Game;

/// <summary>One attempt to connect to a gateway, and what became of it, on threads of its own. It never connects again.</summary>
public sealed partial class ThreadedConnection
{
    /// <summary>Begins at once.</summary>
    public ThreadedConnection(IPAddress address, int port, bool useTls, int simulateDelayMillis)
    {
        this.address = address;
        this.port = port;
        ipString = address.ToString();
        NotYet.Say();
    }

    public IPAddress address { get; }
    public string ipString { get; }
    public int port { get; }
    /// <summary>Tells connections apart in the log.</summary>
    public int id { get; private set; }
    public ConnectionState state { get; private set; }
    public bool threadAlive { get; private set; }
    public long ticksStart { get; private set; }

    // In seconds, counted by the network client.
    public float timeSinceLastPingAttempt { get; set; }
    public float timeSinceLastAlive { get; set; }
    /// <summary>In milliseconds.</summary>
    public long lastPing { get; private set; }
    /// <summary>A pause behind everything sent, in milliseconds.</summary>
    public int sleepAfterSend { get; set; }
    /// <summary>To be abandoned without a word to the server.</summary>
    public bool wantToZombify { get; set; }

    /// <summary>1 when the bytes wait to be sent, 0 when nothing can be sent now.</summary>
    public int queueSend(byte[] bytes, int offset, int count) => NotYet.Answer(0);
    public void setDisconnected() => NotYet.Say();
    public void setStopped() => NotYet.Say();
    public void stop() => NotYet.Say();

    /// <summary>Takes whole packets from the front of a buffer, which may grow, and hands them to the packet handler.</summary>
    public static void parsePackets(ThreadedConnection? connection, ref int fill, ref byte[] buffer, ref int capacity) => NotYet.Say();
}
