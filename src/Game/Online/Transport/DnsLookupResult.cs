using System.Net;
using System.Net.Sockets;

namespace Game;

/// <summary>One host and the addresses that were found for it. An address needs no lookup and is finished at once.</summary>
public sealed class DnsLookupResult
{
    private readonly string host;
    private string? ipv4, ipv6;
    private volatile bool isFinished;

    public DnsLookupResult(string host, int port, bool isTestGateway)
    {
        this.host = host;
        this.port = port;
        this.isTestGateway = isTestGateway;
        switch (DnsLookupCache.classifyAddress(host))
        {
            case DnsLookupCache.AddressKind.IPv4:
                ipv4 = host;
                break;
            case DnsLookupCache.AddressKind.IPv6:
                ipv6 = host;
                listIpv6.Add(host);
                break;
            default:
                Work.Thread("host lookup", resolve);
                return;
        }
        isFinished = true;
    }

    public int port { get; }
    public bool isTestGateway { get; }
    public List<string> listIpv4 { get; } = [];
    public List<string> listIpv6 { get; } = [];
    /// <summary>The lookup is over: nothing changes any more.</summary>
    public bool finished => isFinished;

    /// <summary>One of the addresses, so that players spread over the addresses of a host.</summary>
    public string? getIpv4() => Choose(listIpv4, ipv4);
    public string? getIpv6() => Choose(listIpv6, ipv6);

    private string? Choose(List<string> all, string? usual)
    {
        if (!isFinished) return "";
        return all.Count > 0 && MainBase.IsMainThread() ? all[Random.Shared.Next(all.Count)] : usual;
    }

    private void resolve()
    {
        try
        {
            foreach (IPAddress address in DnsLookupCache.Resolver(host))
            {
                if (address.AddressFamily == AddressFamily.InterNetworkV6) TakeIPv6(address);
                else if (address.AddressFamily == AddressFamily.InterNetwork) TakeIPv4(address.ToString());
            }
        }
        // The host is unknown, its name makes no sense, or there is no network: whoever asked tries again.
        catch (Exception e) when (e is SocketException or ArgumentException)
        {
            GameLog.Write(this, GameLogLevel.DLevel2, "no address for " + TextUtil.QuoteOrNull(host) + ": " + e.Message);
        }
        finally { isFinished = true; }
    }

    private void TakeIPv4(string address)
    {
        GameLog.Write(this, GameLogLevel.DLevel2, "IPv4 " + TextUtil.QuoteOrNull(address));
        if (DnsLookupCache.isLoopback(ipv4)) return;
        listIpv4.Add(address);
        ipv4 ??= address;
    }

    private void TakeIPv6(IPAddress address)
    {
        string text = address.ToString();
        GameLog.Write(this, GameLogLevel.DLevel2, "IPv6 " + TextUtil.QuoteOrNull(text));
        if (DnsLookupCache.isLoopback(ipv6))
        {
            ipv6 = "";
            return;
        }
        ipv6 = text;
        listIpv6.Add(text);
        NetworkClient.instance.Live()?.SuspectTranslation(address.GetAddressBytes());
    }
}
