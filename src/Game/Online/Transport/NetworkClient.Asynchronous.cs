/*
 * Connects to the server with async calls and looks after each connection until it ends.
 * BeginConnection lists a NetworkConnection as pending and starts Keep, which connects, does the
 * TLS handshake if wanted, lets Adopt make the connection con, and receives until it is lost.
 * OnFrame calls CheckConnections, which compares the age of each state with its limit and closes,
 * pings or connects again. Both work on the same record, possibly on different threads: close()
 * takes the socket away, and Keep tells by this that the record is no longer its own.
 */
using System.IO;
using System.Net;
using System.Net.Security;
using System.Net.Sockets;
using System.Security.Authentication;

namespace Game;

/// <summary>This part connects without threads of its own, when <see cref="manualThreading"/> is off.</summary>
public sealed partial class NetworkClient
{
    internal const int LongestPacket = 0x100000;

    private const int connectTimeoutMillis = 4000, connectTimeoutWithAlternative = 2000;
    private const int handshakeTimeoutMillis = 10_000, noDataTimeoutMillis = 60_000, reconnectMillis = 1000;

    // Each lock guards what its name says. None is taken while another is held.
    private readonly Lock conLock = new(), pendingLock = new();
    private readonly List<NetworkConnection> pendingConnections = [];

    /// <summary>The connection that stands, on the asynchronous path.</summary>
    public NetworkConnection? con { get; private set; }

    private bool BeginConnection(IPAddress address, string host, ushort port, NetworkConnection connection)
    {
        Socket socket;
        try { socket = new Socket(address.AddressFamily, SocketType.Stream, ProtocolType.Tcp) { NoDelay = true }; }
        catch (SocketException) { return false; }
        // This must come before Keep, which takes a different connection.socket as the sign that
        // its attempt was given up.
        connection.Begin(socket, host, port);
        lock (pendingLock)
            if (!pendingConnections.Contains(connection)) pendingConnections.Add(connection);
        _ = Keep(connection, socket, address);
        return true;
    }

    /// <summary>Follows a connection from the attempt to the end. What fails on the way ends it.</summary>
    private async Task Keep(NetworkConnection connection, Socket socket, IPAddress address)
    {
        Stream? stream = null;
        try
        {
            await socket.ConnectAsync(address, connection.port).ConfigureAwait(false);
            lastAliveTicks = Tools.getTicks();
            connection.stream = stream = await Open(connection, socket).ConfigureAwait(false);
            // While this waited, a timeout may have closed the connection, so that its socket is
            // null or a newer one. If Adopt refuses, the finally block closes this surplus
            // connection.
            if (connection.socket != socket || !Adopt(connection)) return;
            packetHandler.addMessage(NetworkMessageType.Encrypted, data: 0);
            while (await connection.Receive(stream).ConfigureAwait(false)) lastAliveTicks = Tools.getTicks();
        }
        catch (Exception e) when (ThreadedConnection.IsLost(e))
        {
            if (connection.socket == socket) Say("connection to " + connection.ip + " lost: " + e.Message);
        }
        catch (Exception e) { GameLog.LogException(GetType(), e); }
        finally
        {
            // Closed by others, the same record may be on its way again.
            if (connection.socket == socket || stream is not null && connection.stream == stream)
            {
                connection.close();
                // After close() a connection that was ready is Disconnected; without TLS it stays
                // listed, so that CheckConnection connects it again. One that never got that far
                // is NotConnected and must leave the list, or HasPending would hold back new
                // attempts.
                if (useTls || connection.state != ConnectionState.Disconnected) RemovePending(connection);
            }
            stream?.Dispose();
        }
    }

    private async Task<Stream> Open(NetworkConnection connection, Socket socket)
    {
        // Neither stream owns the socket: disposing them leaves it open, which Abandon needs.
        // close() closes the socket itself.
        NetworkStream open = new(socket, ownsSocket: false);
        if (!useTls) return open;
        connection.setState(ConnectionState.Handshake);
        packetHandler.addMessage(NetworkMessageType.ConnectOkStartHandshake, data: 0);
        SslStream tls = new(open, leaveInnerStreamOpen: true, certValidation_tls1_0);
        string host = ServerName is "" ? connection.ip : ServerName;
        await tls.AuthenticateAsClientAsync(TlsOptions(host, SslProtocols.Tls12 | SslProtocols.Tls13)).ConfigureAwait(false);
        return tls;
    }

    /// <summary>The first connection that is ready stays; false for all others.</summary>
    private bool Adopt(NetworkConnection connection)
    {
        // Check and change are one step under the lock, since two attempts may become ready at
        // once on different threads.
        lock (conLock)
        {
            if (con?.state == ConnectionState.Encrypted) return false;
            connection.activate();
            con = connection;
            connected = true;
        }
        // Without TLS the connection stays in the list, and is connected again when it is lost.
        if (useTls) RemovePending(connection);
        return true;
    }

    internal void Forget(NetworkConnection connection)
    {
        lock (conLock)
        {
            if (con != connection) return;
            con = null;
            connected = false;
        }
        packetHandler.Live()?.addMessage(NetworkMessageType.Disconnected, data: 0);
    }

    private void RemovePending(NetworkConnection connection)
    {
        lock (pendingLock) pendingConnections.Remove(connection);
    }

    private void CheckConnections()
    {
        NetworkConnection[] pending;
        // Works on a copy, since CheckConnection changes the list and takes locks itself.
        lock (pendingLock) pending = [.. pendingConnections];
        foreach (NetworkConnection connection in pending) CheckConnection(connection);
        if (con is NetworkConnection standing) CheckConnection(standing);
    }

    private void CheckConnection(NetworkConnection connection)
    {
        int elapsed = Math.Abs(Tools.timeSince(connection.ticksEnterState));
        switch (connection.state)
        {
            case ConnectionState.Connecting:
                // An address gets 4000 ms if it is the only one or the other is still to be tried,
                // otherwise 2000. An attempt 2500 ms old thus goes on when one address is known,
                // but ends when both are and neither is left to try.
                bool patient = otherGatewayAddressNotTried || hostDNS == "" || hostDNS6 == "";
                if (elapsed < (patient ? connectTimeoutMillis : connectTimeoutWithAlternative)) break;
                connection.close();
                // Keep finds its socket gone and leaves the record alone, so it has to be removed
                // here.
                RemovePending(connection);
                break;
            case ConnectionState.Handshake when elapsed >= handshakeTimeoutMillis:
                connection.close();
                // With no connection standing, the record stays listed as Disconnected and is
                // tried again after 1000 ms. Beside one that stands it becomes Stopped, which no
                // case here acts on.
                if (!connected) break;
                RemovePending(connection);
                connection.setState(ConnectionState.Stopped);
                break;
            // Receive enters the Encrypted state anew with each read that brings data, so elapsed
            // is the time since data last came.
            case ConnectionState.Encrypted when elapsed >= noDataTimeoutMillis:
                connection.close();
                break;
            case ConnectionState.Disconnected when elapsed >= reconnectMillis:
                beginConnectAttempt(connection.ip, connection.port, connection);
                break;
            // This stands behind the timeout case, so that a connection silent for too long is
            // closed and not pinged.
            case ConnectionState.Encrypted when Math.Abs(Tools.timeSince(connection.ticksLastPing)) >= timeUntilPing:
                connection.ticksLastPing = Tools.getTicks();
                packetHandler.sendPing(ticks: 0, finished: null, atLeastOneSecond: true);
                break;
        }
    }
}
