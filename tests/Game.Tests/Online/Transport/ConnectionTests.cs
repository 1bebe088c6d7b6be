/*
 * Runs the client against a scripted peer on this machine and follows a connection from its start
 * to its loss and replacement. Conditions are awaited with Until, which runs frames while sockets
 * and threads do their work; Wait runs none, so the client cannot react. The peer's Connections
 * counts up over a test, while Clients falls again when a connection closes. Tests that need a
 * second attempt set timeSinceLastConnectTry themselves instead of sitting out the pause.
 */
namespace Game.Tests;

public sealed class ConnectionTests
{
    /// <summary>With TLS or without, on threads of the connection's own or without them.</summary>
    public static TheoryData<bool, bool> Ways => new() { { true, true }, { false, true }, { true, false }, { false, false } };

    [Theory, MemberData(nameof(Ways))]
    public void Packets_go_both_ways(bool tls, bool threads)
    {
        using ScriptedPeer peer = new(tls);
        peer.On((PingPacket ping) => [new PongPacket { ticks = ping.ticks, ticksServer = TimeSpan.TicksPerDay }]);
        using NetworkHost game = new(peer);
        game.Client.manualThreading = threads;
        game.Connect(peer);
        long answered = 0;
        Assert.True(game.Handler.sendPing(5, ticks => answered = ticks, atLeastOneSecond: true));
        game.Until(() => answered != 0);
        // The callback is expected to report the least valid ping, not a time measured on this
        // machine.
        Assert.Equal(NetworkClient.PacketPingValidTicksMin, answered);
        // The peer claims a server time of exactly one day, which is 86,400 seconds. The 30
        // seconds on top leave room for time passing since the answer.
        Assert.InRange(game.Handler.GetServerTimeInIntFormatMinusEpoch(), 24 * 3600, 24 * 3600 + 30);
        Assert.True(game.Handler.internetAccessFlags.HasFlag(InternetAccessFlags.TCP | InternetAccessFlags.TLS));
        game.Until(() => !game.Client.hasUnsentData);
    }

    [Theory, MemberData(nameof(Ways))]
    public void A_lost_connection_is_followed_by_the_next(bool tls, bool threads)
    {
        using ScriptedPeer peer = new(tls);
        using NetworkHost game = new(peer);
        game.Client.manualThreading = threads;
        game.Connect(peer);
        game.Until(() => peer.Connections == 1);
        peer.HangUp();
        game.Until(() => !game.Handler.encrypted);
        Assert.False(game.Handler.sendPing(0, null, true));
        game.Client.setNewServer("127.0.0.1", peer.Port, "", 0);
        // Without this the client would wait out its pause between attempts before using the new
        // server.
        game.Client.timeSinceLastConnectTry = 5;
        game.Until(() => game.Handler.encrypted && peer.Connections == 2);
    }

    [Fact]
    public void A_silent_server_is_pinged_and_then_left()
    {
        using ScriptedPeer peer = new();
        using NetworkHost game = new(peer);
        game.Connect(peer);
        // The steps add up to simulated time: after 26 seconds one ping has gone out, after 57 the
        // connection still stands, and by 63 the client has given up on it.
        game.Host.Run(26, step: 1);
        game.Until(() => peer.Received<PingPacket>().Count == 1);
        game.Host.Run(31, step: 1);
        Assert.True(game.Client.connected);
        game.Host.Run(6, step: 1);
        // The connection ends on its own thread.
        game.Until(() => !game.Handler.encrypted);
    }

    [Theory]
    [InlineData("localhost", true, false, true)]
    [InlineData("elsewhere", true, false, false)]
    [InlineData("localhost", false, false, false)]
    [InlineData("elsewhere", false, true, true)]
    public void Only_the_right_server_is_trusted(string name, bool isSignedByAuthority, bool ignoreErrors, bool trusted)
    {
        using ScriptedPeer peer = new(tls: true);
        using NetworkHost game = new(peer);
        game.Features.detailedDebugLevels = (int)GameLogLevel.DNetwork;
        // With the intermediate certificate pinned as root, the peer's chain no longer leads to
        // the pinned root. The field is static, but each NetworkHost sets it anew, so the change
        // does not outlast this case.
        if (!isSignedByAuthority) NetworkClient.pinnedRootCertificate = NetworkClient.pinnedIntermediateCertificate;
        game.Client.certCheck_IgnoreAllErrors = ignoreErrors;
        game.Client.hostDNSUnresolved = name;
        game.Client.setNewServer("127.0.0.1", peer.Port, "", 0);
        game.Client.startCheckingNetwork();
        // A refused server never makes encrypted true, so the log line has to end the wait in
        // those cases.
        game.Until(() => game.Handler.encrypted || game.Log.Contains(" lost: ", StringComparison.Ordinal));
        Assert.Equal(trusted, game.Handler.encrypted);
    }

    [Fact]
    public void Of_two_connections_that_succeed_one_stays()
    {
        using ScriptedPeer peer = new();
        using NetworkHost game = new(peer);
        game.Connect(peer);
        game.Client.shutdownSocket();
        game.Until(() => !game.Handler.encrypted);

        // Both are ready before the client looks.
        game.Client.setNewServer("127.0.0.1", peer.Port, "127.0.0.1", peer.Port);
        // Both addresses are the same loopback port, so one round of attempts reaches the peer
        // twice.
        game.Client.tryIPv4andIPv6Simultaneous = true;
        game.Client.timeSinceLastConnectTry = 5;
        game.Host.Frame();
        // One connection from before and two new ones make three. Waiting without frames keeps the
        // client from settling on one before the other has arrived.
        game.Wait(() => peer.Connections == 3);
        game.Until(() => game.Handler.encrypted);
        // The surplus connection must be closed, not merely ignored, or the peer would go on
        // counting two.
        game.Until(() => peer.Clients == 1);
    }

    [Theory, MemberData(nameof(Ways))]
    public void An_abandoned_connection_stays_open_for_the_server(bool tls, bool threads)
    {
        using ScriptedPeer peer = new(tls);
        using NetworkHost game = new(peer);
        game.Client.manualThreading = threads;
        game.Connect(peer);
        game.Until(() => peer.Clients == 1);
        game.Client.zombifySocket();
        game.Until(() => !game.Client.connected);
        game.Client.timeSinceLastConnectTry = 5;
        // Two clients at once prove that the old socket is still open beside the new one. Had it
        // been closed, the count would only return to 1.
        game.Until(() => peer.Clients == 2);
    }

    [Theory]
    [InlineData(true, 1, 0)]
    [InlineData(false, 1, 1)]
    public void Nobody_there_is_asked_again_after_a_while(bool threads, int tried4, int tried6)
    {
        using NetworkHost game = new();
        // The peer is disposed at once, which leaves a port number where nobody listens any more.
        using (ScriptedPeer gone = new()) game.Client.setNewServer("127.0.0.1", gone.Port, "127.0.0.1", gone.Port);
        game.Client.manualThreading = threads;
        game.Client.startCheckingNetwork();
        // Without threads of their own the second address need not wait.
        game.Until(() => game.Client.tried_ipv4 + game.Client.tried_ipv6 == tried4 + tried6);
        int frames = 0;
        // These frames last 0.001 seconds each, far too short for the pause to run out, so the
        // counts must not move.
        game.Until(() => ++frames == 50);
        Assert.Equal((tried4, tried6), (game.Client.tried_ipv4, game.Client.tried_ipv6));
        game.Client.timeSinceLastConnectTry = 5;
        game.Until(() => game.Client.tried_ipv4 + game.Client.tried_ipv6 != tried4 + tried6);
    }

    [Fact]
    public void A_request_without_an_answer_ends_the_connection()
    {
        using ScriptedPeer peer = new();
        using NetworkHost game = new(peer);
        game.Connect(peer);
        CustomTimeoutList waiting = game.Handler.customTimeoutList;
        waiting.clearTimeouts();
        waiting.addTimeout(5, LoginStep.MAX);
        waiting.addTimeout(0, LoginStep.TryLogin);
        waiting.addTimeout(5, LoginStep.TryLogin);
        waiting.addTimeout(5, LoginStep.TryLogin);
        waiting.addTimeout(5, LoginStep.RequestClientConfigs);
        // Takes out both the entry that is due at once and the later ones of the same step. If the
        // one with 0 seconds stayed, the next frame would end the connection.
        waiting.removeTimeouts(LoginStep.TryLogin);
        // A frame that hangs counts for one second: the answer may have come meanwhile.
        game.Host.Frame(60);
        game.Host.Run(3, step: 1);
        // One second from the long frame and three more make four of five, so the restart comes
        // just in time. Four seconds later the connection still stands, and two more exceed the
        // five. By then the entry for LoginStep.MAX is long past its time as well, without having
        // ended anything.
        waiting.restartTimeouts(LoginStep.RequestClientConfigs);
        game.Host.Run(4, step: 1);
        Assert.True(game.Handler.encrypted);
        game.Host.Run(2, step: 1);
        Assert.False(game.Handler.encrypted);
        Assert.Equal(1, waiting.requestClientConfigsDisconnections);
        // The next attempt begins at once, since the last one was long ago.
        game.Until(() => peer.Connections == 2 && peer.Clients == 1);
    }
}
