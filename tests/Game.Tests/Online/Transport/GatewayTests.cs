/*
 * Follows the client from the server's name through the lookup, the gateway list and the pings to
 * a connection, and checks the pieces on that way alone. In the full runs startConnecting sets the
 * chain going and frames carry it on, with scripted peers serving both the list and the game port.
 * The later tests feed lists and ping replies straight into a LoadBalancerClient, so no socket is
 * involved. Resolver, timeoutMillis and ticksLastTry are static, so a test that changes them does
 * so for the whole process.
 */
using System.Net;
using System.Text;

namespace Game.Tests;

/// <summary>The way from the server's name to a connection.</summary>
public sealed class GatewayTests
{
    private static GatewayEntry Gateway(int port, short minVersion = 25, short version = 25, float usage = 0) =>
        new("10.0.0.1", "", port, port, version, minVersion, usage);

    [Fact]
    public void The_name_leads_to_the_gateway_that_answers_fastest()
    {
        using ScriptedPeer peer = new(tls: true);
        // Nobody answers on the port of the first one, and the last one is full.
        peer.Gateways = [Gateway(9), Gateway(peer.Port), Gateway(peer.Port, minVersion: 20, usage: 0.91f)];
        using NetworkHost game = new(peer);
        game.Handler.startConnecting();
        game.Until(() => game.Handler.encrypted);
        Assert.Equal("127.0.0.1", game.Client.getConnectedServerIp());
        Assert.Null(game.Handler.gatewayList.loadBalancer);
        InternetAccessFlags all = InternetAccessFlags.DNS | InternetAccessFlags.UDP | InternetAccessFlags.TCP | InternetAccessFlags.TLS;
        // Each stage of the way adds its flag: the name lookup, the datagrams for the list, the
        // connection and its encryption.
        Assert.Equal(all, game.Handler.internetAccessFlags);
        Assert.False(game.Handler.needToUpdate);
    }

    [Fact]
    public void A_full_gateway_gets_no_more_players()
    {
        using ScriptedPeer full = new(), free = new();
        // Both peers serve the same list, so it does not matter which one is asked. A usage of
        // 0.91 is enough to count as full.
        full.Gateways = free.Gateways = [Gateway(full.Port, usage: 0.91f), Gateway(free.Port)];
        using NetworkHost game = new(full);
        game.Handler.startConnecting();
        game.Until(() => game.Handler.encrypted);
        GatewaySelector found = game.Handler.gatewayList;
        // Connecting has already marked gateways as tried. Clearing the marks lets the loop below
        // ask for all of them again, and it ends because each one handed out is marked in turn.
        found.listGatewaysTried.Clear();
        List<int> handedOut = [];
        while (found.getNextGateway(0) is GatewayEntry next) handedOut.Add(next.port4);
        Assert.Equal([free.Port], handedOut);
    }

    [Fact]
    public void Gateways_that_are_all_newer_ask_for_an_update()
    {
        using ScriptedPeer peer = new();
        // A minimum of 26 lies above the client's 25, so no entry is left to connect to and the
        // search stops.
        peer.Gateways = [Gateway(peer.Port, minVersion: 26, version: 30)];
        using NetworkHost game = new(peer);
        game.Handler.startConnecting();
        game.Until(() => game.Handler.needToUpdate);
        Assert.False(game.Client.checkingNetworkStatus);
    }

    [Fact]
    public void Without_a_server_the_rounds_go_on_and_other_ports_have_their_turn()
    {
        using ScriptedPeer silent = new();
        using NetworkHost game = new(silent);
        // Rounds nobody answers end after 10 milliseconds, so five of them fit easily into the
        // time limit of the host.
        LoadBalancerClient.timeoutMillis = 10;
        int lookups = 0;
        // The name is not found at first.
        DnsLookupCache.Resolver = _ => ++lookups == 1 ? [] : [IPAddress.Loopback];
        game.Handler.startConnecting();
        // The first lookup must be over, not just begun, before its empty result can be judged.
        // Without an address no question can have been sent.
        game.Until(() => lookups == 1 && game.Handler.gatewayList.dnsLookup!.lookupCount == 0);
        Assert.Equal(0, silent.Questions);
        // Makes the last attempt look long past, so that the second lookup, which succeeds, starts
        // without a pause.
        game.Handler.gatewayList.dnsLookupLastAttempt = 0;

        List<int> ports = [];
        game.Until(() =>
        {
            // No pause between rounds.
            LoadBalancerClient.ticksLastTry = 0;
            // The condition runs before each frame, so a port is noted when it first appears and
            // the list keeps the order of the turns.
            if (!ports.Contains(GatewaySelector.alternatePortUdp)) ports.Add(GatewaySelector.alternatePortUdp);
            return LoadBalancerClient.numLoops == 5;
        });
        Assert.Equal([53, 123, 80, 443], ports);
        // One question per round arrives. No frames run here, so no further round can add to the
        // count.
        game.Wait(() => silent.Questions == 5);
        Assert.False(game.Client.checkingNetworkStatus);
    }

    [Fact]
    public void Every_address_of_the_server_is_listed_once()
    {
        using NetworkHost game = new();
        MainBase.RecordMainThread();
        // Chance decides which of them comes first.
        string[] addresses = [.. Enumerable.Range(1, 20).Select(static i => string.Create(CultureInfo.InvariantCulture, $"2001:db8::{i:x}"))];
        DnsLookupCache.Resolver = _ => [IPAddress.Parse("192.0.2.1"), .. addresses.Select(IPAddress.Parse)];
        // The two are filled in different ways: one by its own lookup, the other only from what
        // that lookup left behind.
        GatewaySelector found = new(25, "fenwold.example", 7000), rebuilt = new(25, "fenwold.example", 7000);
        found.startDnsLookup("fenwold.example", isTestGateway: false);
        game.Until(() =>
        {
            found.update();
            return found.dnsLookup is null;
        });
        rebuilt.addDnsGateways(7000, 25, isTestGateway: false, log: false);
        // Adding the same addresses a second time must not list any of them twice.
        rebuilt.addDnsGateways(7000, 25, isTestGateway: false, log: false);

        foreach (GatewaySelector selector in (GatewaySelector[])[found, rebuilt])
        {
            List<GatewayEntry> listed = [];
            while (selector.getNextGateway(0) is GatewayEntry next) listed.Add(next);
            Assert.Single(listed, static gateway => gateway.ip4 == "192.0.2.1");
            // Sorting both sides takes chance out of the comparison but still shows duplicates and
            // gaps.
            Assert.Equal(addresses.Order(), listed.Select(static gateway => gateway.ip6).Order());
        }
    }

    [Fact]
    public void A_test_gateway_of_this_version_is_asked_for_its_own_list()
    {
        using ScriptedPeer peer = new(), test = new();
        string name = "test" + GatewaySelector.ServerDomain;
        string Line(string host, int port, int version) => string.Create(CultureInfo.InvariantCulture, $"{host}\t{port}\t10\t{version}\n");
        // A leading 1 marks a text list. The first entry has version 24 and is passed over; the
        // second has the client's 25 and a test name, so the client asks that host for its list
        // instead of joining the game there.
        peer.ListPayload = [1, .. Encoding.ASCII.GetBytes(Line("10.0.0.1", peer.Port, 24) + Line(name, test.Port, 25))];
        test.Gateways = [Gateway(test.Port)];
        using NetworkHost game = new(peer);
        game.Handler.startConnecting();
        game.Until(() => game.Handler.encrypted);
        game.Until(() => test.Connections == 1);
        Assert.Equal(0, peer.Connections);
        Assert.Equal(name, game.Client.hostDNSUnresolvedOverride);
    }

    /// <summary>
    /// The last column is what Answer returns. "none" means the callback came with no list, while
    /// null means it never came because the payload was refused. One bad entry spoils the whole
    /// list: "cut off" lacks a single byte, yet its intact first gateway is not reported either.
    /// </summary>
    public static TheoryData<string, byte[], string?> Lists => new()
    {
        { "binary", ScriptedPeer.ListOf(new GatewayEntry("1.2.3.4", "::5", 40_000, 40_000, 26, 25, 0.35f)), "1.2.3.4 ::5 40000 25-26 0.35" },
        { "at home", ScriptedPeer.ListOf(Gateway(7000)), "127.0.0.1  7000 25-25 0" },
        { "without addresses", [3, 0, 0, 0x1B, 0x58, 10, 0, 1, 0, 2, 0, 0, 0, 0], "127.0.0.1  7000 1-2 0.1" },
        { "too short", [3, 0, 0, 0, 0, 0, 0, 0, 0], "none" },
        { "cut off", ScriptedPeer.ListOf(Gateway(7000), Gateway(7001))[..^1], null },
        { "text", [1, .. "1.2.3.4\t7000\t35\t12\n"u8], "1.2.3.4  7000 12-12 0.35" },
        { "text with both", [2, .. "1.2.3.4\t::5\t7000\t35\t12"u8], "1.2.3.4 ::5 7000 12-12 0.35" },
        { "no port", [2, .. "1.2.3.4\t\t0\t35\t12"u8], null },
        { "too few fields", [2, .. "1.2.3.4\t7000\t35\t12"u8], null },
        { "a host too short", [0, .. "a.b\t7000\t35\t12"u8], null },
        { "another format", [4, 0, 0, 0, 0, 0, 0, 0, 0, 0], null },
    };

    [Theory, MemberData(nameof(Lists))]
    public void Lists_are_read_or_refused_whole(string kind, byte[] payload, string? expected)
    {
        Assert.NotEmpty(kind);
        byte[] nonce = [1, 2, 3];
        Assert.Equal(expected, Answer(ScriptedPeer.Mask(payload, nonce), nonce));
    }

    [Fact]
    public void Only_the_answer_to_the_own_question_counts()
    {
        // The answer is masked with the question's nonce, so a nonce that differs in one byte, a
        // shortened answer or a single flipped bit must each leave the callback uncalled.
        byte[] nonce = [1, 2, 3], answer = ScriptedPeer.Mask(ScriptedPeer.ListOf(Gateway(7000)), nonce);
        Assert.NotNull(Answer(answer, nonce));
        Assert.Null(Answer(answer, [1, 2, 4]));
        Assert.Null(Answer(answer[..24], nonce));
        answer[^1] ^= 1;
        Assert.Null(Answer(answer, nonce));
    }

    private static string? Answer(byte[] answer, byte[] nonce)
    {
        using TestHost host = new(null, typeof(GameInfo).Assembly);
        LoadBalancerClient client = new();
        string? read = null;
        client.replyCallback = (gateways, _) => read = gateways is null ? "none" : string.Join(", ", gateways.Select(gateway =>
            string.Create(CultureInfo.InvariantCulture,
                $"{gateway.ip4} {gateway.ip6} {gateway.port4} {gateway.minVersion}-{gateway.version} {gateway.usage}")));
        // Hands over the request as if the bytes had just been received, with the nonce that the
        // answer has to fit.
        client.onGatewayReply(new GatewayRequest("127.0.0.1", 7001) { myRandom = nonce, m_buff = answer, bytesReceived = answer.Length });
        return read;
    }

    /// <summary>
    /// A ping of 0 becomes one tick, 0.0001 ms, so it never reads as zero. Times above two seconds
    /// and negative ones become 2000. The alternate port costs an extra second, 500 giving 1500,
    /// but stays just below the limit, so 1500 gives 1999.
    /// </summary>
    [Theory]
    [InlineData(0, false, 0.0001)]
    [InlineData(150, false, 150)]
    [InlineData(3000, false, 2000)]
    [InlineData(-5, false, 2000)]
    [InlineData(500, true, 1500)]
    [InlineData(1500, true, 1999)]
    public void Pings_are_measured(int millis, bool onAlternatePort, double expected)
    {
        using TestHost host = new(null, typeof(GameInfo).Assembly);
        LoadBalancerClient client = new();
        GatewayEntry gateway = Gateway(7000);
        GatewayRequest Ping(int id) => new("127.0.0.1", (ushort)(onAlternatePort ? GatewaySelector.alternatePortUdp : 7001))
        {
            pingGateway = gateway, id = id, bytesReceived = 8, ticksStart = 1, ticksEnd = 1 + millis * TimeSpan.TicksPerMillisecond,
        };
        // An id that does not match is ignored: nothing is counted, and the gateway keeps its
        // initial two seconds.
        client.onGatewayReply(Ping(id: 7));
        Assert.Equal((0, 2 * TimeSpan.TicksPerSecond), (client.pingsReceived, gateway.pingTicks));
        client.onGatewayReply(Ping(id: 0));
        Assert.Equal((1, (long)(expected * TimeSpan.TicksPerMillisecond)), (client.pingsReceived, gateway.pingTicks));
    }
}
