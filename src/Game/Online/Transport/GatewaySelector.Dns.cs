/*
 * Finds gateways by name: startDnsLookup begins a lookup, and UpdateDns polls it without blocking.
 * onDnsResult keeps the addresses in the static fields of DnsLookupCache and puts them into
 * listGateways under its lock. A ticksLastDnsLookupOk other than 0 marks success and ends the
 * polling; until then UpdateDns repeats the lookup. addDnsGateways fills the list from the kept
 * addresses without asking again.
 */
namespace Game;

/// <summary>This part turns the server's name into the first gateways.</summary>
public sealed partial class GatewaySelector
{
    private const int LookupRetryMillis = 5000;

    private int dnsRetryCount;

    /// <summary>The lookups that run; none while no name is on its way.</summary>
    public DnsLookupCache? dnsLookup { get; private set; }
    // In ticks; 0 for never.
    public long dnsLookupLastAttempt { get; internal set; }
    public long ticksLastDnsLookupOk { get; private set; }

    /// <summary>
    /// The first that is not null wins, so a LAN override beats even a test gateway.
    /// </summary>
    public string currentDnsHost => overrideLanDns ?? overrideDns ?? testGateway?.ip4 ?? hostDns;
    private ushort ServerPort => NetworkClient.instance.Live()?.hostGamePort ?? gamePort;
    private int dnsPort => testGateway?.port4 ?? gamePort;

    public void startDnsLookup(string host, bool isTestGateway)
    {
        if (NetworkClient.instance != null && string.IsNullOrEmpty(NetworkClient.instance.hostDNSUnresolved))
            NetworkClient.instance.hostDNSUnresolved = NetworkClient.instance.hostDNS;
        // A lookup still running in the old cache is dropped with it: its answer is never taken.
        dnsLookup = new DnsLookupCache();
        dnsLookup.addLookup(host, dnsPort, isTestGateway);
        dnsLookupLastAttempt = Tools.getTicks();
        ticksLastDnsLookupOk = 0;
    }

    /// <summary>The next lookup need not wait.</summary>
    public void resetDnsRetry()
    {
        // An attempt at 0 looks long past, so UpdateDns repeats a failed lookup on its next call,
        // not after 5 s.
        dnsLookupLastAttempt = 0;
        LoadBalancerClient.numLoops = 0;
    }

    private void UpdateDns()
    {
        if (dnsLookup is null) return;
        if (dnsLookup.takeFinished() is DnsLookupResult result) onDnsResult(result);
        // A slow lookup is never doubled, however long it runs.
        if (dnsLookup.lookupCount > 0) return;
        if (ticksLastDnsLookupOk != 0)
        {
            dnsLookup = null;
            Say("dns lookup done");
            if (testGatewayPhase == TestGatewayPhase.WaitingForDnsReply) AskTestGateway();
        }
        else if (Math.Abs(Tools.timeSince(dnsLookupLastAttempt)) >= LookupRetryMillis)
        {
            // The pause counts from the start of an attempt: one that fails after 6 s is repeated
            // at once.
            dnsLookupLastAttempt = Tools.getTicks();
            Say("trying dns lookup again " + currentDnsHost);
            // The host is read anew, so an override set meanwhile takes effect here.
            dnsLookup.addLookup(currentDnsHost, dnsPort, testGateway is not null);
            dnsRetryCount++;
        }
    }

    private void onDnsResult(DnsLookupResult result)
    {
        string ip4 = result.getIpv4() ?? "", ip6 = result.getIpv6() ?? "";
        if (overrideLanDns is not null && !result.isTestGateway)
        {
            if (ip4 != "")
            {
                // This empties the list that Remember stores and InsertResolved reads, so no IPv6
                // address competes with the override.
                result.listIpv6.Clear();
                ip6 = "";
            }
            ip4 = overrideLanDns;
        }
        // Leaving before the time of success is set is what makes UpdateDns try again.
        if (ip4 == "" && ip6 == "") return;
        ticksLastDnsLookupOk = Tools.getTicks();
        dnsRetryCount = 0;
        Remember(ip4, result);
        lock (lock_listGateways) InsertResolved(ip4, ip6, result);
        if (loadBalancer is not null) LoadBalancerClient.ticksLastTry = 0;
        NetworkPacketHandler.instance.Live()?.AddInternetAccessFlags(InternetAccessFlags.DNS);
    }

    /// <summary>Keeps the addresses for whenever the list is made anew.</summary>
    private static void Remember(string ip4, DnsLookupResult result)
    {
        lock (DnsLookupCache.dnsLookupLock)
        {
            if (result.isTestGateway)
            {
                DnsLookupCache.dnsLookupIpv4TestGw = ip4;
                DnsLookupCache.dnsLookupListIpv6TestGw = result.listIpv6;
            }
            else
            {
                DnsLookupCache.dnsLookupIpv4 = ip4;
                DnsLookupCache.dnsLookupListIpv6 = result.listIpv6;
            }
        }
    }

    private void InsertResolved(string ip4, string ip6, DnsLookupResult result)
    {
        // The chosen IPv6 address shares the first entry with the IPv4 one; the others go to the
        // end alone. With A and the list B, C, where B was chosen, A+B comes first and C last.
        listGateways.Insert(0, Resolved(ip4, ip6, result.port, networkVersion));
        foreach (string more in result.listIpv6)
            if (!listGateways.Exists(gateway => gateway.ip6 == more))
                listGateways.Add(Resolved("", more, result.port, networkVersion));
    }

    /// <summary>Puts the addresses of the last lookup in front of the list, which the caller has locked.</summary>
    internal void addDnsGateways(int port, short version, bool isTestGateway, bool log)
    {
        string ip4 = (isTestGateway ? DnsLookupCache.dnsLookupIpv4TestGw : DnsLookupCache.dnsLookupIpv4) ?? "";
        List<string>? all = isTestGateway ? DnsLookupCache.dnsLookupListIpv6TestGw : DnsLookupCache.dnsLookupListIpv6;
        // A missing IPv4 address counts as listed, so no empty entry is made for it.
        bool Listed4() => ip4 == "" || listGateways.Exists(gateway => gateway.ip4 == ip4 && gateway.port4 == port);
        bool Listed6(string ip6) => listGateways.Exists(gateway => gateway.ip6 == ip6 && gateway.port4 == port);
        void Add(string address4, string address6)
        {
            listGateways.Insert(0, Resolved(address4, address6, port, version));
            if (log) Say("add gw from dns. ip4 " + address4 + " ip6 " + address6 + " port " + ByteOrderUtil.IntToText(port));
        }

        if (all is null or [])
        {
            if (!Listed4()) Add(ip4, "");
            return;
        }
        foreach (string ip6 in all)
        {
            // Both are checked before anything is added. On an empty list, A with B, C first gives
            // A+B; then A is listed, and C goes in front alone.
            bool listed4 = Listed4(), listed6 = Listed6(ip6);
            if (!listed4 && !listed6)
            {
                Add(ip4, ip6);
                continue;
            }
            if (!listed6) Add("", ip6);
            if (!listed4) Add(ip4, "");
        }
    }

    /// <summary>
    /// One port serves both families, which lets Listed6 compare port4.
    /// </summary>
    private static GatewayEntry Resolved(string ip4, string ip6, int port, short version) =>
        new(ip4, ip6, port, port, version, version, usage: 0);
}
