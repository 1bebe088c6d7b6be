namespace Game;

/// <summary>
/// This part asks every known address for the list of gateways, round after round, and then pings the gateways of the list.
/// </summary>
public sealed partial class GatewaySelector
{
    private const int alternatePortTcp = 443;
    /// <summary>Once a gateway answers as fast, the others are not waited for.</summary>
    private const int GoodPingMillis = 199;
    private const int FirstPingsAtOnce = 5, PingPauseMillis = 100;
    private const int FirstRetryMillis = 1000;

    // Ports that are open in most networks.
    private static readonly int[] listAlternateUdpPorts = [53, 123, 80, 443];

    private int alternateUdpPortIndex;
    private int pingsSeen;
    private bool firstPingEventSent;
    // Answers write these, on their threads.
    private volatile bool gatewayListReceived, listAccepted;

    /// <summary>The port of questions to gateways that cannot be reached on the port of their own.</summary>
    public static int alternatePortUdp { get; set; } = listAlternateUdpPorts[0];

    /// <summary>The client that asks; none while no gateways are looked for.</summary>
    public LoadBalancerClient? loadBalancer { get; private set; }
    /// <summary>A list has arrived that has not been looked at.</summary>
    public bool loadBalancerDone => listAccepted;

    public void startCheckingLoadBalancer()
    {
        Say("startCheckingLoadBalancer old instance null " + (loadBalancer is null));
        loadBalancer?.close();
        loadBalancer = new LoadBalancerClient();
        resetLoadBalancerCounters(loadBalancer);
        gatewayListReceived = false;
        if (testGatewayPhase != TestGatewayPhase.None)
        {
            Say("start dns lookup again because test gateway progress was not completed " + testGatewayPhase);
            testGatewayPhase = TestGatewayPhase.None;
            startDnsLookup(currentDnsHost, isTestGateway: false);
        }
        testGateway = null;
        ClearTried();
        listAccepted = LoadBalancerClient.done = false;
    }

    public void stopCheckingLoadBalancer()
    {
        Say("stopCheckingLoadBalancer old instance null " + (loadBalancer is null));
        if (loadBalancer?.pingSweep == true) listEvents.Add(GatewayEvent.AllPingsReceived);
        loadBalancer?.close();
        loadBalancer = LoadBalancerClient.instance = null;
    }

    private void updateLoadBalancer()
    {
        if (loadBalancer is not LoadBalancerClient client) return;
        client.update();
        if (listAccepted)
        {
            listAccepted = false;
            if (!hasCompatibleGateway())
            {
                listEvents.Add(GatewayEvent.UpdateRequired);
                stopCheckingLoadBalancer();
                return;
            }
            listEvents.Add(GatewayEvent.LoadBalancerDone);
            startPingSweep(client);
        }
        if (client.pingSweep) checkFirstPing(client);
        if (!client.waitingForData || !client.waitingForDataAlternatePorts) AskNext(client);
        else if (client.CountWaiting > 0) return;
        else if (client.pingSweep) EndPingSweep();
        else if (SinceLastTry >= RetryMillis(client)) StartNextRound(client);
    }

    private static int SinceLastTry => Math.Abs(Tools.timeSince(LoadBalancerClient.ticksLastTry));

    private static int RetryMillis(LoadBalancerClient client) =>
        LoadBalancerClient.numLoops == 0 ? FirstRetryMillis : Math.Clamp(client.numSent * 2500, 5000, 15_000);

    /// <summary>Asks the next address when its time has come.</summary>
    private void AskNext(LoadBalancerClient client)
    {
        int pause = !client.pingSweep ? Math.Min(250 + 50 * client.numSent, 1000)
            : client.numSent < FirstPingsAtOnce ? 0 : PingPauseMillis;
        if (SinceLastTry < pause) return;

        short version = client.pingSweep ? networkVersion : (short)0;
        int sent = 0;
        if (!client.waitingForData)
        {
            if (getNextGateway(version, listGatewaysTriedLoadBalancer) is GatewayEntry next) sent = Ask(client, next, alternate: false);
            else
            {
                client.waitingForData = true;
                client.waitingForDataAlternatePorts = client.pingSweep;
            }
        }
        // Other ports are asked only where the usual ones have failed once.
        else if (LoadBalancerClient.numLoops > 0
            && getNextGateway(version, listGatewaysTriedLoadBalancerFallback) is GatewayEntry next)
            sent = Ask(client, next, alternate: true);
        else client.waitingForDataAlternatePorts = true;

        client.numSent += sent;
        if (sent == 0 && !client.pingSweep) Say("lb request sent to all gateways " + ByteOrderUtil.IntToText(client.numSent));
    }

    private int Ask(LoadBalancerClient client, GatewayEntry gateway, bool alternate)
    {
        int Send(string address, int tcpPort)
        {
            if (address == "") return 0;
            int port = alternate || tcpPort == alternatePortTcp ? alternatePortUdp : tcpPort + 1;
            client.sendRequest(address, (ushort)port, onGatewayList, testGatewayPhase == TestGatewayPhase.WaitingForLoadBalancer,
                LoadBalancerClient.currentId, client.pingSweep ? gateway : null);
            return 1;
        }
        return Send(gateway.ip4, gateway.port4) + Send(gateway.ip6, gateway.port6);
    }

    private void StartNextRound(LoadBalancerClient client)
    {
        StartRound(client);
        LoadBalancerClient.numLoops++;
        testGateway = null;
        nextAlternateUdpPort();
        lock (lock_listGateways)
        {
            if (testGatewayPhase == TestGatewayPhase.None) listGateways.Clear();
            addDnsGateways(ServerPort, networkVersion, isTestGateway: false, log: false);
        }
        if (testGatewayPhase != TestGatewayPhase.None)
        {
            LoadBalancerClient.done = false;
            if (NetworkClient.instance != null) NetworkClient.instance.hostDNSUnresolvedOverride = null;
        }
        testGatewayPhase = TestGatewayPhase.None;
        if (dnsLookupLastAttempt == 0) startDnsLookup(currentDnsHost, isTestGateway: false);
    }

    /// <summary>Answers to earlier questions no longer count.</summary>
    private void StartRound(LoadBalancerClient client)
    {
        LoadBalancerClient.currentId++;
        client.waitingForData = client.waitingForDataAlternatePorts = false;
        client.numSent = 0;
        ClearTried();
    }

    private void startPingSweep(LoadBalancerClient client)
    {
        resetLoadBalancerCounters(client);
        client.pingSweep = true;
        client.waitingForData = client.waitingForDataAlternatePorts = false;
        pingsSeen = 0;
        ClearTried();
        lock (lock_listGateways) Say("start pinging gateways " + ByteOrderUtil.IntToText(listGateways.Count));
    }

    private void EndPingSweep()
    {
        if (!firstPingEventSent) listEvents.Add(GatewayEvent.FirstPingReceived);
        firstPingEventSent = true;
        stopCheckingLoadBalancer();
    }

    private void checkFirstPing(LoadBalancerClient client)
    {
        if (client.pingsReceived <= pingsSeen) return;
        pingsSeen = client.pingsReceived;
        if (sortGatewaysByPing(client) > GoodPingMillis || firstPingEventSent) return;
        firstPingEventSent = true;
        listEvents.Add(GatewayEvent.FirstPingReceived);
        Say("good gateway found before all pings were finished. Starting to connect");
    }

    /// <summary>Answers the shortest ping in milliseconds.</summary>
    private int sortGatewaysByPing(LoadBalancerClient client)
    {
        lock (lock_listGateways)
            // Answers write the pings meanwhile.
            lock (client.lock_ping)
            {
                listGateways.Sort((a, b) => a.pingTicks.CompareTo(b.pingTicks));
                return listGateways.Count == 0 ? int.MaxValue : (int)(listGateways[0].pingTicks / TimeSpan.TicksPerMillisecond);
            }
    }

    private bool hasCompatibleGateway()
    {
        lock (lock_listGateways) return listGateways.Exists(gateway => Serves(gateway, networkVersion));
    }

    private void resetLoadBalancerCounters(LoadBalancerClient client)
    {
        LoadBalancerClient.currentId++;
        client.numSent = 0;
        lock (client.lock_ping) client.pingsSent = client.pingsReceived = 0;
        client.pingSweep = firstPingEventSent = false;
    }

    /// <summary>The next round asks, or pings, all gateways again.</summary>
    internal void ClearTried()
    {
        listGatewaysTriedLoadBalancer.Clear();
        listGatewaysTriedLoadBalancerFallback.Clear();
    }

    private void nextAlternateUdpPort()
    {
        alternateUdpPortIndex = (alternateUdpPortIndex + 1) % listAlternateUdpPorts.Length;
        alternatePortUdp = listAlternateUdpPorts[alternateUdpPortIndex];
    }
}
