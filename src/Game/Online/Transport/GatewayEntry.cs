namespace Game;

/// <summary>A way into the game server.</summary>
public sealed class GatewayEntry(string ip4, string ip6, int port4, int port6, short version, short minVersion, float usage)
{
    public string ip4 { get; } = ip4;
    public string ip6 { get; } = ip6;
    public int port4 { get; set; } = port4;
    public int port6 { get; set; } = port6;
    // The versions of the protocol that it serves.
    public short version { get; } = version;
    public short minVersion { get; } = minVersion;
    /// <summary>How busy it is, up to 1.</summary>
    public float usage { get; } = usage;
    /// <summary>The shortest way there and back so far; 2 s until one is measured.</summary>
    public long pingTicks { get; set; } = 2 * TimeSpan.TicksPerSecond;
}
