using System.Net;

namespace Game;

/// <summary>Names of hosts on their way to become addresses. The main thread asks each frame which have arrived.</summary>
public sealed class DnsLookupCache
{
    private readonly List<DnsLookupResult> lookups = [];

    public enum AddressKind { Dns = 0, IPv4, IPv6 }

    /// <summary>Guards the addresses of the last lookups.</summary>
    public static Lock dnsLookupLock { get; } = new();
    // What the last lookup of the server has found, and that of a test gateway.
    public static string? dnsLookupIpv4 { get; set; }
    public static List<string>? dnsLookupListIpv6 { get; set; }
    public static string? dnsLookupIpv4TestGw { get; set; }
    public static List<string>? dnsLookupListIpv6TestGw { get; set; }

    /// <summary>Asks the system for all addresses of a host, however long it takes.</summary>
    internal static Func<string, IPAddress[]> Resolver { get; set; } = Dns.GetHostAddresses;

    /// <summary>Lookups that nobody has taken yet, finished or not.</summary>
    public int lookupCount => lookups.Count;

    public static AddressKind classifyAddress(string text)
    {
        if (text.Contains(':')) return AddressKind.IPv6;
        bool dotted = text.AsSpan().Count('.') == 3 && !text.AsSpan().ContainsAnyExcept("0123456789.");
        return dotted ? AddressKind.IPv4 : AddressKind.Dns;
    }

    public static bool isLoopback(string? text) => text is "127.0.0.1" or "::80:8888:83d";

    public DnsLookupResult addLookup(string host, int port, bool isTestGateway)
    {
        DnsLookupResult lookup = new(host, port, isTestGateway);
        lookups.Add(lookup);
        return lookup;
    }

    /// <summary>Answers the first lookup that is finished, and forgets it.</summary>
    public DnsLookupResult? takeFinished()
    {
        int index = lookups.FindIndex(lookup => lookup.finished);
        if (index < 0) return null;
        DnsLookupResult taken = lookups[index];
        lookups.RemoveAt(index);
        return taken;
    }
}
