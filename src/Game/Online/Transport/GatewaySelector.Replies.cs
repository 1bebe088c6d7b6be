namespace Game;

/// <summary>
/// This part takes the lists that load balancers answer with. A list may name a test gateway, which serves a newer version of the
/// protocol than the others: a game of that version then asks the test gateway's own load balancer.
/// </summary>
public sealed partial class GatewaySelector
{
    /// <summary>Test gateways lie below the game's own domain.</summary>
    internal const string ServerDomain = ".fenwold.example";

    private enum TestGatewayPhase { None = 0, WantToStart, WaitingForDnsReply, WaitingForLoadBalancer, Done }

    // Answers write these, on their threads.
    private volatile GatewayEntry? testGateway;
    private volatile TestGatewayPhase testGatewayPhase;

    /// <summary>Takes a list, on the thread that has received it.</summary>
    private void onGatewayList(List<GatewayEntry>? gateways, GatewayRequest request)
    {
        if (gateways is null or []) return;
        if (request.id != LoadBalancerClient.currentId)
        {
            Say(string.Create(CultureInfo.InvariantCulture, $"wrong load balancer id {request.id} current {LoadBalancerClient.currentId}"));
            return;
        }
        // What answers on the alternate port is reached like a web server.
        if (request.port == alternatePortUdp)
            foreach (GatewayEntry gateway in gateways) gateway.port4 = gateway.port6 = alternatePortTcp;

        GatewayEntry? candidate;
        short oldest = gateways.Min(gateway => gateway.version), newest = gateways.Max(gateway => gateway.version);
        lock (lock_listGateways)
        {
            bool accepted = request.isTestGateway ? testGatewayPhase == TestGatewayPhase.WaitingForLoadBalancer : !gatewayListReceived;
            if (!accepted) return;
            candidate = testGatewayPhase == TestGatewayPhase.None && newest != oldest && gateways[^1].version == newest
                ? gateways[^1] : testGateway;
            Accept(gateways, request, candidate, oldest);
        }
        NetworkPacketHandler.instance.Live()?.addMessage(NetworkMessageType.UdpReply, data: 0);

        if (newest != oldest && newest == networkVersion && testGatewayPhase != TestGatewayPhase.Done
            && candidate is not null && IsOurs(candidate.ip4))
        {
            testGateway = candidate;
            lock (lock_listGateways) listGateways.Clear();
            testGatewayPhase = TestGatewayPhase.WantToStart;
        }
        else listAccepted = true;
    }

    private void Accept(List<GatewayEntry> gateways, GatewayRequest request, GatewayEntry? candidate, short oldest)
    {
        listGateways.Clear();
        listGateways.AddRange(gateways);
        bool fromTestGateway = testGatewayPhase == TestGatewayPhase.WaitingForLoadBalancer;
        int port = fromTestGateway && candidate is not null ? candidate.port4 : ServerPort;
        if (!request.isTestGateway && request.port == alternatePortUdp) request.port = alternatePortTcp;
        lock (DnsLookupCache.dnsLookupLock) addDnsGateways(port, oldest, request.isTestGateway, log: true);
        gatewayListReceived = LoadBalancerClient.done = true;
        if (!fromTestGateway) return;
        if (candidate is not null && NetworkClient.instance != null) NetworkClient.instance.hostDNSUnresolvedOverride = candidate.ip4;
        testGatewayPhase = TestGatewayPhase.Done;
    }

    private bool IsOurs(string host) => DnsLookupCache.classifyAddress(host) == DnsLookupCache.AddressKind.Dns
        && (host.EndsWith(ServerDomain, StringComparison.Ordinal) || host == hostDns);

    private void StartTestGateway()
    {
        if (testGateway is null || testGatewayPhase != TestGatewayPhase.WantToStart) return;
        LoadBalancerClient.currentId++;
        testGatewayPhase = TestGatewayPhase.WaitingForDnsReply;
        Say("resolving DNS of test gateway " + currentDnsHost);
        startDnsLookup(currentDnsHost, isTestGateway: true);
    }

    private void AskTestGateway()
    {
        Say("getting load balancer data from test gateway");
        testGatewayPhase = TestGatewayPhase.WaitingForLoadBalancer;
        loadBalancer ??= new LoadBalancerClient();
        listAccepted = false;
        StartRound(loadBalancer);
        LoadBalancerClient.ticksLastTry = 0;
        LoadBalancerClient.done = false;
    }
}
