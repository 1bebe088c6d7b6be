/*
 * Sends a ping to a scripted peer over a real client connection and checks the answer, with and
 * without TLS and manual threading.
 */
namespace Game.Tests;

public sealed class ConnectionTests
{
    /// <summary>TLS, and connections with threads of their own.</summary>
    public static TheoryData<bool, bool> Ways => new() { { true, true }, { false, true }, { true, false }, { false, false } };

    [Theory, MemberData(nameof(Ways))]
    public void Packets_go_both_ways(bool tls, bool threads)
    {
        using ScriptedPeer peer = new(tls);
        peer.On((PingPacket ping) => [new PongPacket { ticks = ping.ticks, ticksServer = TimeSpan.TicksPerDay }]);
        using NetworkHost game = new(peer);
        // Set before connecting, so that it applies from the start.
        game.Client.manualThreading = threads;
        game.Connect(peer);
        long answered = 0;
        Assert.True(game.Handler.sendPing(5, ticks => answered = ticks, atLeastOneSecond: true));
        game.Until(() => answered != 0);
        // A quick answer is raised to this minimum.
        Assert.Equal(NetworkClient.PacketPingValidTicksMin, answered);
        // The peer claims one day, 86400 seconds; 30 more allow for time passing.
        Assert.InRange(game.Handler.GetServerTimeInIntFormatMinusEpoch(), 24 * 3600, 24 * 3600 + 30);
        Assert.True(game.Handler.internetAccessFlags.HasFlag(InternetAccessFlags.TCP | InternetAccessFlags.TLS));
    }
}
