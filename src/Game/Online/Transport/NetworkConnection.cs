using System.IO;
using System.Net.Sockets;

namespace Game;

/// <summary>One connection to the game server, or the attempt at one, on the asynchronous path.</summary>
public sealed class NetworkConnection
{
    private const int BufferSize = 102_400;

    private readonly Lock lockPendingSends = new();
    private volatile ConnectionState current = ConnectionState.Stopped;
    private Task lastSend = Task.CompletedTask;
    private byte[] buffer = [];
    private int dataInBuffer;

    public NetworkConnection() => ticksEnterState = ticksLastPing = Tools.getTicks();

    public ConnectionState state => current;
    public long ticksEnterState { get; private set; }
    public long ticksLastPing { get; set; }
    public string ip { get; private set; } = "";
    public ushort port { get; private set; }
    /// <summary>Sends that were begun and are not over.</summary>
    public int pendingSends { get; private set; }
    internal Socket? socket { get; private set; }
    /// <summary>What packets go through: TLS, or the socket itself.</summary>
    internal Stream? stream { get; set; }

    public void setState(ConnectionState next)
    {
        current = next;
        ticksEnterState = Tools.getTicks();
    }

    internal void Begin(Socket connecting, string host, ushort hostPort)
    {
        (socket, ip, port) = (connecting, host, hostPort);
        setState(ConnectionState.Connecting);
    }

    /// <summary>Makes the connection ready for packets.</summary>
    public void activate()
    {
        if (buffer.Length == 0) buffer = new byte[BufferSize];
        dataInBuffer = 0;
        setState(ConnectionState.Encrypted);
    }

    public void close()
    {
        (Stream? open, Socket? connected) = (stream, socket);
        (stream, socket) = (null, null);
        try { connected?.Shutdown(SocketShutdown.Both); }
        catch (SocketException) { /* It was never connected, or no longer is. */ }
        connected?.Close(0);
        open?.Dispose();
        if (current == ConnectionState.Encrypted) NetworkClient.instance.Live()?.Forget(this);
        bool reached = current is ConnectionState.Handshake or ConnectionState.Encrypted;
        setState(reached ? ConnectionState.Disconnected : ConnectionState.NotConnected);
    }

    /// <summary>Forgets the socket without closing it.</summary>
    internal void Abandon()
    {
        Socket? left = socket;
        // This comes first: whoever receives wakes up and would close what is still ours.
        (stream, socket) = (null, null);
        if (left is not null) AbandonedSockets.Keep(left);
    }

    /// <summary>The bytes are copied. They go behind all others: the stream takes one write at a time.</summary>
    public bool send(byte[] bytes, int length)
    {
        if (current != ConnectionState.Encrypted || stream is not Stream open) return false;
        byte[] copy = bytes[..length];
        sendStarted();
        lock (lockPendingSends) lastSend = SendBehind(lastSend, open, copy);
        return true;
    }

    public void sendStarted()
    {
        lock (lockPendingSends) pendingSends++;
    }

    public void sendCompleted()
    {
        lock (lockPendingSends) pendingSends = Math.Max(pendingSends - 1, 0);
    }

    /// <summary>Reads once and hands over the packets that are complete; false when nothing more will come.</summary>
    internal async Task<bool> Receive(Stream open)
    {
        int count = await open.ReadAsync(buffer.AsMemory(dataInBuffer)).ConfigureAwait(false);
        if (count == 0 || open != stream) return false;
        dataInBuffer += count;
        setState(ConnectionState.Encrypted);
        return ThreadedConnection.parsePackets(connection: null, ref dataInBuffer, ref buffer, NetworkClient.LongestPacket);
    }

    private async Task SendBehind(Task before, Stream open, byte[] bytes)
    {
        await before.ConfigureAwait(false);
        // Whoever receives notices that the connection is lost.
        try { await open.WriteAsync(bytes).ConfigureAwait(false); }
        catch (Exception e) when (ThreadedConnection.IsLost(e)) { }
        finally { sendCompleted(); }
    }
}
