using System.Net;
using System.Net.Sockets;

namespace Game;

/// <summary>
/// This part knows where the server is. In networks that only speak IPv6, and translate, an IPv4 address is reached inside an IPv6
/// address: how the network builds it shows once an address with a known one inside has been seen.
/// </summary>
public sealed partial class NetworkClient
{
    private const int IPv4Length = 4, IPv6Length = 16;
    /// <summary>The place of a byte that is always 0 in translated addresses.</summary>
    private const int ReservedByte = 8;

    // 64:ff9b::/96, which most networks use.
    private static readonly byte[] WellKnownIPv6Prefix = [0x00, 0x64, 0xFF, 0x9B, 0, 0, 0, 0, 0, 0, 0, 0];
    private static readonly int[] PrefixLengths = [4, 5, 6, 7, 8, 12];

    // The pair of addresses that is tried now.
    private ushort _hostGamePort, _hostGamePort6;
    private string hostDNS6 = "";
    private bool serverSet;
    private bool otherGatewayAddressNotTried;

    /// <summary>The server's name, which its certificate must bear.</summary>
    public string hostDNSUnresolved { get; set; } = "";
    /// <summary>Holds in place of <see cref="hostDNSUnresolved"/> once a test gateway has been chosen.</summary>
    public string? hostDNSUnresolvedOverride { get; set; }
    internal string ServerName => string.IsNullOrEmpty(hostDNSUnresolvedOverride) ? hostDNSUnresolved : hostDNSUnresolvedOverride;

    // Attempts since the server was last set.
    public int tried_ipv4 { get; set; }
    public int tried_ipv6 { get; set; }

    /// <summary>Guards what the network's translation is known by.</summary>
    public Lock lockIPv6 { get; } = new();
    /// <summary>An address that may hide an IPv4 address which the network has translated.</summary>
    public byte[]? possibleTranslatedIPv4 { get; private set; }
    public byte[]? networkIPv6Prefix { get; private set; }
    public byte[]? networkIPv6Suffix { get; private set; }

    public static bool isIPv4Available => Settings.Features.Live()?.disable_ipv4 != true;
    public static bool isIPv6Available => Settings.Features.Live()?.disable_ipv6 != true;

    public void setNewServer(string ip4, ushort port4, string ip6, ushort port6)
    {
        (hostDNS, _hostGamePort, hostDNS6, _hostGamePort6) = (ip4, port4, ip6, port6);
        otherGatewayAddressNotTried = false;
        serverSet = true;
        tried_ipv4 = tried_ipv6 = 0;
        Say("set new server " + ip4 + " " + ByteOrderUtil.IntToText(port4) + " " + ip6);
        if (ip6 != "" || ip4 == "") return;
        lock (lockIPv6)
        {
            if (networkIPv6Prefix is null || networkIPv6Suffix is null) return;
            hostDNS6 = createIPv6_EmbeddedIPv4(networkIPv6Prefix, networkIPv6Suffix, ip4);
        }
        Say("created embedded IPv6 address from network suffix. IPv4 " + ip4 + " IPv6 " + hostDNS6);
    }

    /// <summary>From any thread: what was known of the translation no longer holds.</summary>
    internal void SuspectTranslation(byte[] address)
    {
        lock (lockIPv6)
        {
            possibleTranslatedIPv4 = address;
            networkIPv6Prefix = networkIPv6Suffix = null;
        }
    }

    /// <summary>Learns how the network translates when the one address holds the other. The caller holds <see cref="lockIPv6"/>.</summary>
    public bool checkIPv4EmbeddedInIPv6(byte[] ipv4, byte[] ipv6)
    {
        if (ipv6.Length != IPv6Length || ipv6[ReservedByte] != 0) return false;
        if (isIPv6WellKnownIPv4Translation(ipv6))
        {
            networkIPv6Prefix = WellKnownIPv6Prefix;
            networkIPv6Suffix = [];
            return true;
        }
        foreach (int length in PrefixLengths)
        {
            bool found = true;
            for (int i = 0; i < IPv4Length; i++) found &= ipv6[PlaceOfOctet(length, i)] == ipv4[i];
            if (!found) continue;
            networkIPv6Prefix = ipv6[..length];
            networkIPv6Suffix = ipv6[PlaceOfOctet(length, IPv4Length)..];
            return true;
        }
        return false;
    }

    /// <summary>The octets stand behind the prefix, around the reserved byte.</summary>
    private static int PlaceOfOctet(int prefixLength, int octet)
    {
        int place = prefixLength + octet;
        return prefixLength <= ReservedByte && place >= ReservedByte ? place + 1 : place;
    }

    public static bool isIPv6WellKnownIPv4Translation(byte[] address) =>
        address.AsSpan(0, WellKnownIPv6Prefix.Length).SequenceEqual(WellKnownIPv6Prefix);

    public static string createIPv6_EmbeddedIPv4(byte[] prefix, byte[] suffix, string ipv4)
    {
        if (!IPAddress.TryParse(ipv4, out IPAddress? address) || address.AddressFamily != AddressFamily.InterNetwork) return "";
        byte[] bytes = new byte[IPv6Length], octets = address.GetAddressBytes();
        prefix.CopyTo(bytes, 0);
        for (int i = 0; i < IPv4Length; i++) bytes[PlaceOfOctet(prefix.Length, i)] = octets[i];
        suffix.CopyTo(bytes, IPv6Length - suffix.Length);
        return new IPAddress(bytes).ToString();
    }
}
