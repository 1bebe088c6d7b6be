namespace Game;

/// <summary>
/// Chooses the gateway that the client connects to: finds those there are and takes the fastest first. It resolves the server's
/// name, asks the addresses for a list of gateways, pings these and hands them out one after another.
/// </summary>
/// <remarks>
/// Dns: turns the server's name into the first gateways.<br/>
/// LoadBalancer: asks for the list of gateways, and pings them.<br/>
/// Replies: takes the lists, and follows a test gateway.<br/>
/// </remarks>
public sealed partial class GatewaySelector
{
    /// <summary>A gateway that is busier gets no more players.</summary>
    private const float MostUsage = 0.9f;

    private readonly string hostDns;
    private readonly ushort gamePort;
    private readonly short networkVersion;
    // Guards the list, which answers rewrite on their threads. To be taken before the lock of the addresses.
    private readonly Lock lock_listGateways = new();
    private readonly List<GatewayEntry> listGateways = new(4);

    public GatewaySelector(short networkVersion, string hostDns, ushort gamePort)
    {
        this.networkVersion = networkVersion;
        this.hostDns = hostDns;
        this.gamePort = gamePort;
    }

    // Hosts to be used in place of all others.
    public string? overrideDns { get; set; }
    public string? overrideLanDns { get; set; }

    /// <summary>What has happened, for the owner to read and clear each frame.</summary>
    public List<GatewayEvent> listEvents { get; } = new(4);
    // Gateways that have had their turn.
    public List<GatewayEntry> listGatewaysTried { get; } = new(4);
    public List<GatewayEntry> listGatewaysTriedLoadBalancer { get; } = new(4);
    public List<GatewayEntry> listGatewaysTriedLoadBalancerFallback { get; } = new(4);

    public void update()
    {
        StartTestGateway();
        UpdateDns();
        // While a new lookup runs there is nobody to ask.
        if (ticksLastDnsLookupOk != 0 && (dnsRetryCount > 0 || dnsLookup is null)) updateLoadBalancer();
    }

    /// <summary>The best gateway for this version (0 for any) that has not been tried; once none when all have been.</summary>
    public GatewayEntry? getNextGateway(short version, List<GatewayEntry>? tried = null)
    {
        tried ??= listGatewaysTried;
        lock (lock_listGateways)
            foreach (GatewayEntry gateway in listGateways)
            {
                if (gateway.usage > MostUsage || tried.Contains(gateway) || version != 0 && !Serves(gateway, version)) continue;
                tried.Add(gateway);
                return gateway;
            }
        tried.Clear();
        return null;
    }

    public void logGatewayList()
    {
        if (!GameLog.IsLevelOn(GameLogLevel.DNetwork)) return;
        string Line(GatewayEntry gateway) => string.Create(CultureInfo.InvariantCulture,
            $"{gateway.ip4} {gateway.ip6} port {gateway.port4} minVer {gateway.minVersion} maxVer {gateway.version} ping {Ping(gateway)}");
        static long Ping(GatewayEntry gateway) => gateway.pingTicks / TimeSpan.TicksPerMillisecond;
        lock (lock_listGateways) Say("gateway list\n" + string.Join('\n', listGateways.Select(Line)));
    }

    private static bool Serves(GatewayEntry gateway, short version) => gateway.minVersion <= version && version <= gateway.version;

    private void Say(string text) => GameLog.Write(this, GameLogLevel.DNetwork, text);
}
