namespace Game;

/// <summary>Keeps the connection to the game server.</summary>
public sealed partial class NetworkClient : Component
{
    /// <summary>The packet handler refuses to work with any other state of this class.</summary>
    public static readonly short GeneralAssets_NetworkClientChanges_2 = 2;
    /// <summary>A ping that carries less is no time.</summary>
    public const long PacketPingValidTicksMin = TimeSpan.TicksPerSecond;
    /// <summary>Asks the server for the next piece of a large packet.</summary>
    public const long PingTicks_sendMoreLargePacketData = 1;

    public static NetworkClient? instance { get; private set; }

    public NetworkPacketHandler packetHandler = null!;
    public bool useTls = true;
    /// <summary>Connections have threads of their own.</summary>
    public bool manualThreading = true;
    public int simulateDelayMillis;
    public bool connectEnabled = true;
    public bool tryIPv6First;
    public bool tryIPv4andIPv6Simultaneous;
    public string hostDNS = "";
    public ushort hostGamePort = 9051;
    public ushort hostGamePort6 = 9053;

    /// <summary>No new attempts for now.</summary>
    public bool onHold { get; set; }
    /// <summary>The client tries to be connected.</summary>
    public bool checkingNetworkStatus { get; private set; }
    public bool connected { get; set; }
    /// <summary>The one that stands, on the asynchronous path.</summary>
    public NetworkConnection? con { get; set; }
    /// <summary>In seconds; after five the next attempt begins.</summary>
    public float timeSinceLastConnectTry { get; set; }
    /// <summary>Between pings that keep the connection alive, in milliseconds.</summary>
    public int timeUntilPing { get; set; } = 25_000;

    // Which errors of a server's certificate count.
    public bool certCheck_RemoteCertificateChainErrors { get; set; } = true;
    public bool certCheck_IgnoreAllErrors { get; set; }

    public void startCheckingNetwork() => NotYet.Say();
    public void stopCheckingNetwork() => NotYet.Say();
    public bool sendData(byte[] bytes, int length) => NotYet.Answer(false);
    public void shutdownSocket(ConnectionState state = ConnectionState.Stopped) => NotYet.Say();
    /// <summary>Abandons the connection without closing it.</summary>
    public void zombifySocket() => NotYet.Say();
    /// <summary>The one that stands, when connections have threads of their own.</summary>
    public ThreadedConnection? getThreadedCon() => NotYet.Answer<ThreadedConnection?>(null);
    public string? getConnectedServerIp() => NotYet.Answer<string?>(null);
    /// <summary>In milliseconds.</summary>
    public int timeSinceLastAlive => NotYet.Answer(0);

    protected override void OnCreate() => instance = this;
}
