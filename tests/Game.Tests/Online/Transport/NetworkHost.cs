using System.Diagnostics;
using System.Net;

namespace Game.Tests;

/// <summary>The game's side of the network, on its way to a peer on this machine. It has menu and save only with a player.</summary>
internal sealed class NetworkHost : IDisposable
{
    private static readonly TimeSpan Limit = TimeSpan.FromSeconds(30);

    private readonly StringWriter text = new();
    // Other threads write too.
    private readonly TextWriter log;

    public NetworkHost(ScriptedPeer? peer = null, PlayerHost? player = null)
    {
        log = TextWriter.Synchronized(text);
        Host = player?.Host
            ?? new TestHost(new HostOptions { Content = new MemorySource(), Types = [typeof(GameInfo).Assembly], Log = log });
        DnsLookupCache.Resolver = _ => [IPAddress.Loopback];
        NetworkClient.pinnedRootCertificate = PeerAuthority.Root;
        NetworkClient.pinnedIntermediateCertificate = PeerAuthority.Intermediate;
        if (player is null)
        {
            new Node("Settings").Add<Settings>();
            Main main = new Node("Main").Add<Main>();
            main.skillExecuter = main.skillExecuterNoKill = main.Node.Add<SkillExecuter>();
        }
        Settings.instance!.featuresAsset = Features;
        Client = new Node("Network").Add<NetworkClient>();
        Handler = new Node("PacketHandler").Add<PacketHandler>();
        Client.packetHandler = Handler;
        if (peer is null) return;
        Client.hostGamePort = peer.Port;
        Client.useTls = peer.Tls;
    }

    public TestHost Host { get; }
    public FeatureOnOff Features { get; } = new() { networking = true };
    public NetworkClient Client { get; }
    public PacketHandler Handler { get; }
    public string Log { get { lock (log) return text.ToString(); } }

    /// <summary>Runs frames in real time until what happens on other threads has come through.</summary>
    public void Until(Func<bool> condition) => Wait(() =>
    {
        if (condition()) return true;
        Host.Frame(0.001f);
        return false;
    });

    /// <summary>The same without frames: the game hears of nothing.</summary>
    public void Wait(Func<bool> condition)
    {
        for (Stopwatch watch = Stopwatch.StartNew(); !condition(); Thread.Sleep(1))
            if (watch.Elapsed > Limit) throw new TimeoutException("The condition never came to hold.\n" + Log);
    }

    /// <summary>Goes to the peer at once, without asking for gateways.</summary>
    public void Connect(ScriptedPeer peer)
    {
        Client.hostDNSUnresolved = "localhost";
        Client.setNewServer("127.0.0.1", peer.Port, "", 0);
        Client.startCheckingNetwork();
        Until(() => Handler.encrypted);
        // As if the login were over.
        Handler.customTimeoutList.clearTimeouts();
        Handler.saveReceived = true;
    }

    public void Dispose() => Host.Dispose();
}
