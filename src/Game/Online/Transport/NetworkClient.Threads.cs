/*
 * Adopts, pings and drops connections that run on threads of their own. BeginThread adds an
 * attempt to the list; CheckThreadedConnections, called by OnFrame, moves an encrypted attempt
 * into threadedCon when that is free, and discards those that are over or come too late.
 * CheckStanding keeps the chosen one alive or ends it through Lose, which tells the packet
 * handler. Neither the list nor threadedCon has a lock, so whatever changes them must run on one
 * thread.
 */
using System.Net;

namespace Game;

/// <summary>This part looks after connections that have threads of their own.</summary>
public sealed partial class NetworkClient
{
    private const int MostAttempts = 2;

    private readonly List<ThreadedConnection> connectionAttempts = [];
    private ThreadedConnection? threadedCon;

    /// <summary>The connection that stands, when connections have threads of their own.</summary>
    public ThreadedConnection? getThreadedCon() => threadedCon;

    private void BeginThread(IPAddress address, ushort port)
    {
        string place = string.Create(CultureInfo.InvariantCulture, $"{address}:{port}");
        int same = connectionAttempts.Count(attempt => attempt.port == port && attempt.address.Equals(address));
        // With two attempts to the same address and port a third still begins; with three the next
        // is refused. beginConnectAttempt returns true either way.
        if (same > MostAttempts)
        {
            Say("too many connection attempts to ip " + place + " count " + ByteOrderUtil.IntToText(same));
            return;
        }
        Say("addConnection " + place + " delay " + ByteOrderUtil.IntToText(simulateDelayMillis));
        connectionAttempts.Add(new ThreadedConnection(address, port, useTls, simulateDelayMillis));
    }

    private void CheckThreadedConnections()
    {
        // This comes first, so that when the standing connection is lost, an attempt that is
        // already encrypted can take its place in the same frame.
        if (threadedCon is ThreadedConnection standing) CheckStanding(standing);
        // Runs backwards because entries are removed on the way. If several attempts are encrypted
        // in one frame, the newest wins.
        for (int i = connectionAttempts.Count - 1; i >= 0; i--)
        {
            ThreadedConnection attempt = connectionAttempts[i];
            if (!attempt.IsOver && attempt.state != ConnectionState.Encrypted) continue;
            connectionAttempts.RemoveAt(i);
            if (!attempt.IsOver && threadedCon is null)
            {
                threadedCon = attempt;
                connected = true;
                packetHandler.addMessage(NetworkMessageType.Encrypted, attempt.ticksStart);
                Say("connected to server " + Describe(attempt));
                continue;
            }
            if (!attempt.IsOver) Say("another connection encrypted before " + Describe(attempt));
            // Otherwise the attempt would go on receiving, beside the one that stands.
            Discard(attempt);
        }
    }

    private void CheckStanding(ThreadedConnection standing)
    {
        if (standing.IsOver)
        {
            Lose(standing, "server connection disconnected " + Describe(standing));
            return;
        }
        // Turns seconds of silence into a point in time: 1.5 seconds put it 15,000,000 ticks
        // before now.
        lastAliveTicks = Tools.getTicks() - (long)(standing.timeSinceLastAlive * TimeSpan.TicksPerSecond);
        standing.timeSinceLastPingAttempt += MainBase.unscaledDeltaTime;
        standing.timeSinceLastAlive += MainBase.unscaledDeltaTime;
        // The counters are in seconds, the limits in milliseconds. When a ping is due in the same
        // frame as the timeout, the timeout waits for the next frame.
        if (standing.timeSinceLastPingAttempt * 1000 >= timeUntilPing)
        {
            standing.timeSinceLastPingAttempt = 0;
            packetHandler.sendPing(Tools.getTicks(), finished: null, atLeastOneSecond: true);
        }
        else if (standing.timeSinceLastAlive * 1000 >= noDataTimeoutMillis)
            Lose(standing, string.Create(CultureInfo.InvariantCulture,
                $"server connection timeout {standing.timeSinceLastAlive} udt {MainBase.unscaledDeltaTime} conId {standing.id}"));
    }

    private void Lose(ThreadedConnection standing, string why)
    {
        Say(why, GameLogLevel.DMultiplayer);
        // After shutdownSocket this discards the same connection a second time, so setDisconnected
        // and stop must bear being repeated.
        Discard(standing);
        threadedCon = null;
        connected = false;
        packetHandler.addMessage(NetworkMessageType.Disconnected, data: 0);
    }

    /// <summary>Gives a connection up. Its threads end by themselves.</summary>
    private static void Discard(ThreadedConnection connection)
    {
        connection.setDisconnected();
        connection.stop();
    }

    private static string Describe(ThreadedConnection connection) =>
        string.Create(CultureInfo.InvariantCulture, $"{connection.address} {connection.port} conId {connection.id}");
}
