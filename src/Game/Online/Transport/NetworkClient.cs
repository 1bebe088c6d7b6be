using System.Net;

namespace Game;

/// <summary>
/// Keeps the connection to the game server. Gateways come from the packet handler; it gets messages when a connection stands or is
/// lost. A failed attempt is followed by the next one after some seconds, for as long as the game runs.
/// </summary>
/// <remarks>
/// Addresses: where the server is, also in networks that translate addresses.<br/>
/// Asynchronous: connections without threads of their own.<br/>
/// Certificates: which server is trusted.<br/>
/// Threads: connections with threads of their own.<br/>
/// </remarks>
public sealed partial class NetworkClient : Component
{
    /// <summary>The packet handler refuses to work with any other state of this class.</summary>
    public static readonly short GeneralAssets_NetworkClientChanges_2 = 2;
    /// <summary>A ping that carries less is no time.</summary>
    public const long PacketPingValidTicksMin = TimeSpan.TicksPerSecond;
    /// <summary>Asks the server for the next piece of a large packet.</summary>
    public const long PingTicks_sendMoreLargePacketData = 1;

    /// <summary>Seconds between two attempts.</summary>
    private const float RetrySeconds = 5;

    public static NetworkClient? instance { get; private set; }

    public NetworkPacketHandler packetHandler = null!;
    public bool useTls = true;
    /// <summary>Connections have threads of their own.</summary>
    public bool manualThreading = true;
    public int simulateDelayMillis;
    public bool connectEnabled = true;
    public bool tryIPv6First;
    public bool tryIPv4andIPv6Simultaneous;
    /// <summary>Without a server of its own the game asks this machine, and nothing leaves it.</summary>
    public string hostDNS = "localhost";
    public ushort hostGamePort = 9051;
    public ushort hostGamePort6 = 9053;

    /// <summary>No new attempts for now.</summary>
    public bool onHold { get; set; }
    /// <summary>The client tries to be connected.</summary>
    public bool checkingNetworkStatus { get; private set; }
    public bool connected { get; private set; }
    /// <summary>In seconds; after five the next attempt begins.</summary>
    public float timeSinceLastConnectTry { get; set; }
    /// <summary>Between pings that keep the connection alive, in milliseconds.</summary>
    public int timeUntilPing { get; set; } = 25_000;
    /// <summary>When something was last received.</summary>
    public long lastAliveTicks { get; private set; }

    /// <summary>Something that was sent has not left yet.</summary>
    public bool hasUnsentData => con?.pendingSends > 0 || threadedCon?.hasUnsentData == true;

    protected override void OnCreate()
    {
        if (instance != null)
        {
            Tools.Destroy(this);
            return;
        }
        instance = this;
        _hostGamePort = hostGamePort;
        _hostGamePort6 = hostGamePort6;
        lastAliveTicks = Tools.getTicks();
    }

    protected override void OnDestroy() => shutdownSocket();

    protected override void OnFrame()
    {
        // Networking is switched off.
        if (packetHandler == null) return;
        if (manualThreading) CheckThreadedConnections();
        else CheckConnections();
        if (!checkingNetworkStatus) return;
        timeSinceLastConnectTry += MainBase.unscaledDeltaTime;
        if (onHold || connected || !manualThreading && HasPending) return;
        // The other address of a gateway need not wait, unless the first one is still being tried.
        bool otherAddressIsNext = !manualThreading && otherGatewayAddressNotTried;
        if (timeSinceLastConnectTry <= RetrySeconds && !otherAddressIsNext) return;
        timeSinceLastConnectTry = 0;
        int open = connectionAttempts.Count;
        if (open > MostAttempts) Say("too many connection attempts open " + ByteOrderUtil.IntToText(open));
        else tryConnect();
    }

    public void startCheckingNetwork()
    {
        if (checkingNetworkStatus) return;
        checkingNetworkStatus = true;
        timeSinceLastConnectTry = 0;
        tryConnect();
    }

    /// <summary>No new attempts; the connection that stands stays.</summary>
    public void stopCheckingNetwork() => checkingNetworkStatus = serverSet = false;

    public bool sendData(byte[] bytes, int length) =>
        manualThreading ? threadedCon?.queueSend(bytes, offset: 0, length) == 1 : con?.send(bytes, length) == true;

    /// <summary>Closes the connection and all attempts.</summary>
    public void shutdownSocket(ConnectionState state = ConnectionState.Stopped)
    {
        NetworkConnection[] all;
        lock (pendingLock)
        {
            all = [.. pendingConnections];
            pendingConnections.Clear();
        }
        if (con is NetworkConnection standing && !all.Contains(standing)) all = [.. all, standing];
        foreach (NetworkConnection connection in all)
        {
            connection.close();
            connection.setState(state);
        }
        connected = false;
        foreach (ThreadedConnection attempt in connectionAttempts) Discard(attempt);
        connectionAttempts.Clear();
        // The next frame tells that it is lost.
        if (threadedCon is not null) Discard(threadedCon);
    }

    /// <summary>Begins attempts with the server's addresses, or with those of the next gateway when they have all been tried.</summary>
    private bool tryConnect()
    {
        if (HasPending) return true;
        if (!manualThreading) shutdownSocket();
        bool fresh4 = hostDNS != "" && tried_ipv4 == 0 && isIPv4Available, fresh6 = hostDNS6 != "" && tried_ipv6 == 0 && isIPv6Available;
        if ((!serverSet || !fresh4 && !fresh6) && !packetHandler.setNewServer() && hostDNS == "" && hostDNS6 == "") return false;
        if (!serverSet || !connectEnabled) return false;

        (bool use4, bool use6) = ChooseFamilies(isIPv4Available && hostDNS != "", isIPv6Available && hostDNS6 != "");
        if (use6) tried_ipv6++;
        if (use4) tried_ipv4++;
        bool began6 = use6 && beginConnectAttempt(hostDNS6, _hostGamePort6), began4 = use4 && beginConnectAttempt(hostDNS, _hostGamePort);
        return began4 || began6;
    }

    private (bool Use4, bool Use6) ChooseFamilies(bool possible4, bool possible6)
    {
        if (!possible4 || !possible6) return (possible4, possible6);
        if (tryIPv4andIPv6Simultaneous)
        {
            otherGatewayAddressNotTried = tryIPv6First && tried_ipv4 >= tried_ipv6;
            return (!otherGatewayAddressNotTried, true);
        }
        otherGatewayAddressNotTried = tried_ipv4 + tried_ipv6 == 0;
        // The one that was tried less often.
        bool use6 = tried_ipv6 < tried_ipv4 || tryIPv6First && tried_ipv6 == tried_ipv4;
        return (!use6, use6);
    }

    private bool beginConnectAttempt(string host, ushort port, NetworkConnection? again = null)
    {
        if (!IPAddress.TryParse(host, out IPAddress? address)) return false;
        if (!manualThreading) return BeginConnection(address, host, port, again ?? new NetworkConnection());
        BeginThread(address, port);
        return true;
    }

    private bool HasPending
    {
        get { lock (pendingLock) return pendingConnections.Count > 0; }
    }

    private void Say(string text, GameLogLevel level = GameLogLevel.DNetwork) => GameLog.Write(this, level, text);
}
