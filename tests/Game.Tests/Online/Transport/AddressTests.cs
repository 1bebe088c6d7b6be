/*
 * Checks how the client tells addresses from names, looks a host up, and works out how a
 * translating network embeds IPv4 in IPv6. The lookup test swaps in its own resolver, then polls
 * the cache until the result can be taken. The translation test has the client learn a prefix and
 * suffix from one known address and builds another address from them.
 */
using System.Net;

namespace Game.Tests;

public sealed class AddressTests
{
    [Theory]
    [InlineData("10.0.0.1", DnsLookupCache.AddressKind.IPv4)]
    [InlineData("1.2.3", DnsLookupCache.AddressKind.Dns)]
    [InlineData("1.2.3.4.5", DnsLookupCache.AddressKind.Dns)]
    [InlineData("a.b.c.d", DnsLookupCache.AddressKind.Dns)]
    [InlineData("", DnsLookupCache.AddressKind.Dns)]
    [InlineData("x:y", DnsLookupCache.AddressKind.IPv6)]
    public void Addresses_are_told_from_names(string text, DnsLookupCache.AddressKind kind) =>
        Assert.Equal(kind, DnsLookupCache.classifyAddress(text));

    [Theory]
    [InlineData("10.0.0.1", "", "10.0.0.1", "")]
    [InlineData("::5", "", "", "::5")]
    [InlineData("host", "10.0.0.1,10.0.0.1,::1,::2", "10.0.0.1", "::1 ::2")]
    [InlineData("host", "127.0.0.1,10.0.0.1", "127.0.0.1", "")]
    [InlineData("host", "", "", "")]
    [InlineData("no such host", "unknown", "", "")]
    public void A_host_is_looked_up_once(string host, string answers, string ipv4, string ipv6)
    {
        using TestHost game = new(null, typeof(GameInfo).Assembly);
        MainBase.RecordMainThread();
        // "unknown" fails the way a real lookup does, with a SocketException, while "" resolves to
        // an empty array because empty entries are dropped. Both must end as a finished result
        // without addresses.
        DnsLookupCache.Resolver = _ => answers == "unknown" ? throw new System.Net.Sockets.SocketException()
            : [.. answers.Split(',', StringSplitOptions.RemoveEmptyEntries).Select(IPAddress.Parse)];
        DnsLookupCache cache = new();
        cache.addLookup(host, 9, isTestGateway: false);
        DnsLookupResult? result = null;
        Assert.True(SpinWait.SpinUntil(() => (result = cache.takeFinished()) is not null, 10_000));
        Assert.Equal(0, cache.lookupCount);
        Assert.Equal((ipv4, 9), (result!.getIpv4() ?? "", result.port));
        Assert.Equal(ipv6, string.Join(' ', result.listIpv6));
        // An empty expectation splits into one empty string, so a missing IPv6 address, turned
        // into "", still matches. With "::1 ::2" either address will do.
        Assert.Contains(result.getIpv6() ?? "", ipv6.Split(' '));
    }

    /// <summary>Where networks that translate hide 192.0.2.33, and so 198.51.100.7.</summary>
    [Theory]
    [InlineData("2001:db8:c000:221::", "2001:db8:c633:6407::")]
    [InlineData("2001:db8:1c0:2:21::", "2001:db8:1c6:3364:7::")]
    [InlineData("2001:db8:122:c000:2:2100::", "2001:db8:122:c633:64:700::")]
    [InlineData("2001:db8:122:3c0:0:221::", "2001:db8:122:3c6:33:6407::")]
    [InlineData("2001:db8:122:344:c0:2:2100::", "2001:db8:122:344:c6:3364:700:0")]
    [InlineData("2001:db8:122:344::c000:221", "2001:db8:122:344::c633:6407")]
    [InlineData("64:ff9b::c000:221", "64:ff9b::c633:6407")]
    [InlineData("2001:db8:122:344:8000::", "")]
    public void Networks_that_translate_are_found_out(string seen, string other)
    {
        using NetworkHost game = new();
        lock (game.Client.lockIPv6)
            Assert.Equal(other != "", game.Client.checkIPv4EmbeddedInIPv6([192, 0, 2, 33], IPAddress.Parse(seen).GetAddressBytes()));
        if (other == "") return;
        (byte[] prefix, byte[] suffix) = (game.Client.networkIPv6Prefix!, game.Client.networkIPv6Suffix!);
        Assert.Equal(other, NetworkClient.createIPv6_EmbeddedIPv4(prefix, suffix, "198.51.100.7"));
    }
}
