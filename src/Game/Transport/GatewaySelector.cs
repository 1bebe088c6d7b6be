namespace Game;

/// <summary>Chooses the gateway that the client connects to: finds those there are and takes the fastest first.</summary>
public sealed partial class GatewaySelector
{
    /// <summary>Where gateways are asked that cannot be reached on the port of their own.</summary>
    public static int alternatePortUdp { get; set; } = 53;

    public GatewaySelector(short networkVersion, string hostDns, ushort gamePort) => NotYet.Say();

    // Hosts to be used in place of all others.
    public string? overrideDns { get; set; }
    public string? overrideLanDns { get; set; }

    /// <summary>What has happened, for the owner to read and clear each frame.</summary>
    public List<GatewayEvent> listEvents { get; } = new(4);
    // Gateways that have had their turn.
    public List<GatewayEntry> listGatewaysTried { get; } = new(4);
    public List<GatewayEntry> listGatewaysTriedLoadBalancer { get; } = new(4);
    public List<GatewayEntry> listGatewaysTriedLoadBalancerFallback { get; } = new(4);

    /// <summary>None while no gateways are looked for.</summary>
    public LoadBalancerClient? loadBalancer { get; private set; }
    public bool loadBalancerDone { get; private set; }
    public DnsLookupCache? dnsLookup { get; private set; }
    // In ticks; 0 for never.
    public long dnsLookupLastAttempt { get; private set; }
    public long ticksLastDnsLookupOk { get; private set; }
    public string currentDnsHost => NotYet.Answer("");

    public void update() => NotYet.Say();
    public void startCheckingLoadBalancer() => NotYet.Say();
    public void stopCheckingLoadBalancer() => NotYet.Say();
    public void startDnsLookup(string host, bool isTestGateway) => NotYet.Say();
    /// <summary>The next lookup need not wait.</summary>
    public void resetDnsRetry() => NotYet.Say();
    /// <summary>The best gateway for this version (0 for any) that has not been tried; once none when all have been.</summary>
    public GatewayEntry? getNextGateway(short version, List<GatewayEntry>? tried = null) => NotYet.Answer<GatewayEntry?>(null);
    public void logGatewayList() => NotYet.Say();
}
