namespace Game;

/// <summary>Keeps the connection to the game server.</summary>
public sealed partial class NetworkClient : Component
{
    public static NetworkClient? instance { get; private set; }

    public NetworkPacketHandler? packetHandler;
    public bool useTls = true;
    public bool manualThreading = true;
    public int simulateDelayMillis;
    public bool connectEnabled = true;
    public string hostDNS = "";
    public ushort hostGamePort = 9051;
    public ushort hostGamePort6 = 9053;

    /// <summary>No new attempts for now.</summary>
    public bool onHold { get; set; }
    public bool certCheck_IgnoreAllErrors { get; set; }
    public bool connected { get; set; }
    /// <summary>The one that stands.</summary>
    public NetworkConnection? con { get; private set; }
    /// <summary>In seconds; after five the next attempt begins.</summary>
    public float timeSinceLastConnectTry { get; set; }

    public void setNewServer(string ip4, ushort port4, string ip6, ushort port6) => NotYet.Say();
    public void startCheckingNetwork() => NotYet.Say();
    public void stopCheckingNetwork() => NotYet.Say();
    public bool sendData(byte[] bytes, int length) => NotYet.Answer(false);
    public void shutdownSocket() => NotYet.Say();
    public void zombifySocket() => NotYet.Say();
    public string? getConnectedServerIp() => NotYet.Answer<string?>(null);
    public int timeSinceLastAlive => NotYet.Answer(0);
    public static bool isIPv4Available => NotYet.Answer(false);
    public static bool isIPv6Available => NotYet.Answer(false);

    protected override void OnCreate() => instance = this;
}
