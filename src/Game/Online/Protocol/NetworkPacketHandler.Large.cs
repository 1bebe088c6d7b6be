namespace Game;

/// <summary>
/// This part puts payloads together that are too long for one packet, on the thread that receives the pieces. A payload is packets
/// again.
/// </summary>
public abstract partial class NetworkPacketHandler
{
    /// <summary>How much the server may send on each word that a piece has come.</summary>
    private const int NextPieceLength = 10_240;
    /// <summary>How deep payloads may lie inside payloads.</summary>
    private const int MostNesting = 4;

    [ThreadStatic] private static int nesting;

    private volatile Transfer? largePacketBuffer;

    /// <summary>False for a payload that no honest server sends.</summary>
    private bool handleLargePacket(ThreadedConnection? connection, LargePacket piece)
    {
        Transfer? transfer = largePacketBuffer;
        if (transfer?.Connection != connection) transfer = null;
        long whole = (transfer?.Bytes.count ?? 0L) + piece._data.Length + piece.dataRemaining;
        if (whole >= ThreadedConnection.maxBufferLen || nesting >= MostNesting)
        {
            largePacketBuffer = null;
            Refuse(piece.m_id, piece.m_len);
            return false;
        }
        if (transfer is null)
        {
            transfer = new Transfer(connection, new ByteBuffer((int)whole));
            // Transfers that were cut off are tried again more gently.
            Pause(connection, Math.Min(customTimeoutList.requestClientConfigsDisconnections * 100, 1000));
        }
        transfer.Bytes.append(piece._data);
        if (piece.dataRemaining > 0)
        {
            largePacketBuffer = transfer;
            sendPingImmediate(NetworkClient.PingTicks_sendMoreLargePacketData, NextPieceLength);
            customTimeoutList.restartTimeouts(LoginStep.RequestClientConfigs);
            return true;
        }

        largePacketBuffer = null;
        Pause(connection, millis: 0);
        customTimeoutList.requestClientConfigsDisconnections = 0;
        byte[] bytes = transfer.Bytes.arr;
        int count = transfer.Bytes.count;
        nesting++;
        try { return ThreadedConnection.parsePackets(connection, ref count, ref bytes); }
        finally { nesting--; }
    }

    private static void Pause(ThreadedConnection? connection, int millis)
    {
        if (connection is not null) connection.sleepAfterSend = millis;
    }

    private sealed record Transfer(ThreadedConnection? Connection, ByteBuffer Bytes);
}
