using System.IO;
using System.Net;
using System.Net.Security;
using System.Net.Sockets;
using System.Security.Authentication;

namespace Game;

/// <summary>
/// One attempt to connect to a gateway, and what became of it. One thread connects and receives, another sends. It never connects
/// again: the network client makes a new one.
/// </summary>
/// <remarks>
/// Packets: cuts received bytes into packets.<br/>
/// Receiving: reads what the server sends.<br/>
/// Sending: the queue of what leaves, and its thread.<br/>
/// </remarks>
public sealed partial class ThreadedConnection
{
    /// <summary>Milliseconds for the way to the server and the handshake together.</summary>
    private const int ConnectTimeout = 30_000;
    private const int SocketTimeout = 5000, ReceiveBufferSize = 102_400;
    private const int MostTlsFailures = 5;
    /// <summary>How long the thread waits before it looks whether it is still wanted.</summary>
    private const int WaitMillis = 250;

    // Handshakes that failed in a row: each gives the next one more time.
    private static int tlsFailCount;
    private static int lastConnectionId;

    private readonly bool useTls;
    private readonly int simulateDelayMillis;
    private readonly CancellationTokenSource connecting = new(ConnectTimeout);
    private volatile ConnectionState current;
    private volatile bool running = true, alive = true, zombify;
    private Socket? socket;
    private SocketStreamAdapter? doubleStream;
    private SslStream? tlsStream;

    /// <summary>The attempt begins at once.</summary>
    public ThreadedConnection(IPAddress address, int port, bool useTls, int simulateDelayMillis)
    {
        this.address = address;
        this.port = port;
        this.useTls = useTls;
        this.simulateDelayMillis = simulateDelayMillis;
        ipString = address.ToString();
        id = ++lastConnectionId;
        Work.Thread("connection", connectionLoop);
    }

    public IPAddress address { get; }
    public string ipString { get; }
    public int port { get; }
    /// <summary>Tells connections apart in the log.</summary>
    public int id { get; }
    public ConnectionState state => current;
    /// <summary>When the attempt began.</summary>
    public long ticksStart { get; private set; }

    // In seconds, counted by the network client.
    public float timeSinceLastPingAttempt { get; set; }
    public float timeSinceLastAlive { get; set; }
    /// <summary>In milliseconds.</summary>
    public long lastPing { get; private set; }
    /// <summary>A pause behind everything sent, in milliseconds.</summary>
    public int sleepAfterSend { get; set; }
    /// <summary>The connection is to be abandoned without a word to the server.</summary>
    public bool wantToZombify { get => zombify; set => zombify = value; }

    /// <summary>Nothing comes of this connection any more.</summary>
    internal bool IsOver => !alive || current is ConnectionState.Stopped or ConnectionState.Disconnected;

    public void setDisconnected() => current = ConnectionState.Disconnected;

    /// <summary>The threads end after what they are doing.</summary>
    public void stop()
    {
        running = false;
        connecting.Cancel();
        sendSignal.Set();
    }

    private void connectionLoop()
    {
        try
        {
            while (running && !IsOver)
                switch (current)
                {
                    case ConnectionState.NotConnected: connectStep(); break;
                    case ConnectionState.Handshake: tlsHandshakeStep(); break;
                    default: receiveStep(); break;
                }
        }
        catch (Exception e) when (IsLost(e))
        {
            if (running)
                GameLog.Write(this, GameLogLevel.DNetwork, "connection " + ByteOrderUtil.IntToText(id) + " lost: " + e.Message);
        }
        finally
        {
            closeConnection();
            alive = false;
        }
    }

    /// <summary>What sockets and TLS throw when the other side, or the way there, is at fault.</summary>
    internal static bool IsLost(Exception e) => e is SocketException or IOException or AuthenticationException
        or ObjectDisposedException or OperationCanceledException;

    private void connectStep()
    {
        socket = new Socket(address.AddressFamily, SocketType.Stream, ProtocolType.Tcp)
        {
            SendTimeout = SocketTimeout, ReceiveTimeout = SocketTimeout, NoDelay = true,
        };
        if (socket.ReceiveBufferSize < ReceiveBufferSize) socket.ReceiveBufferSize = ReceiveBufferSize;
        ticksStart = Tools.getTicks();
        socket.ConnectAsync(address, port, connecting.Token).AsTask().GetAwaiter().GetResult();
        SimulateDelay();
        if (useTls)
        {
            current = ConnectionState.Handshake;
            NetworkClient.instance.Live()?.packetHandler.addMessage(NetworkMessageType.ConnectOkStartHandshake, data: 0);
        }
        else BeReady();
    }

    private void tlsHandshakeStep()
    {
        int timeout = SocketTimeout + 1000 * Volatile.Read(ref tlsFailCount);
        socket!.ReceiveTimeout = socket.SendTimeout = timeout;
        doubleStream = new SocketStreamAdapter(socket, timeout, connecting.Token);
        tlsStream = new SslStream(doubleStream, leaveInnerStreamOpen: true, NetworkClient.certValidation_tls1_0);
        SimulateDelay();
        try
        {
            tlsStream.AuthenticateAsClient(NetworkClient.TlsOptions(NetworkClient.instance.Live()?.ServerName ?? "", SslProtocols.Tls12));
            SimulateDelay();
        }
        catch (Exception)
        {
            if (tlsFailCount < MostTlsFailures) Interlocked.Increment(ref tlsFailCount);
            throw;
        }
        tlsFailCount = 0;
        BeReady();
    }

    private void BeReady()
    {
        // The client may have given it up meanwhile.
        if (!running || IsOver) return;
        connecting.CancelAfter(Timeout.Infinite);
        current = ConnectionState.Encrypted;
        Work.Thread("sending", sendLoop);
    }

    private void SimulateDelay()
    {
        if (simulateDelayMillis > 0) Thread.Sleep(simulateDelayMillis);
    }

    private void closeConnection()
    {
        current = ConnectionState.Stopped;
        stop();
        // What has been sent may still arrive.
        if (!zombify) socket?.Close(SocketTimeout / 1000);
        tlsStream?.Dispose();
    }
}
