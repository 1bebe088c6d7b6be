namespace Game;

/// <summary>This part knows where the server is, also in networks that only speak IPv6 and translate.</summary>
public sealed partial class NetworkClient
{
    /// <summary>The server's name, which its certificate must bear.</summary>
    public string hostDNSUnresolved { get; set; } = "";
    /// <summary>Holds in place of it once a test gateway has been chosen.</summary>
    public string? hostDNSUnresolvedOverride { get; set; }

    // Attempts since the server was last set.
    public int tried_ipv4 { get; set; }
    public int tried_ipv6 { get; set; }

    /// <summary>Guards what the network's translation is known by.</summary>
    public Lock lockIPv6 { get; } = new();
    /// <summary>An address that may hide an IPv4 address which the network has translated.</summary>
    public byte[]? possibleTranslatedIPv4 { get; set; }
    public byte[]? networkIPv6Prefix { get; set; }
    public byte[]? networkIPv6Suffix { get; set; }

    public static bool isIPv4Available => NotYet.Answer(false);
    public static bool isIPv6Available => NotYet.Answer(false);

    public void setNewServer(string ip4, ushort port4, string ip6, ushort port6) => NotYet.Say();
    /// <summary>Learns how the network translates when the one address holds the other.</summary>
    public bool checkIPv4EmbeddedInIPv6(byte[] ipv4, byte[] ipv6) => NotYet.Answer(false);
}
