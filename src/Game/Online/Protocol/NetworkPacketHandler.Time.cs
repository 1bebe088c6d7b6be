namespace Game;

/// <summary>This part pings the server and keeps its clock.</summary>
public abstract partial class NetworkPacketHandler
{
    // The network's threads write their pings beside the main one.
    private readonly PacketSerializer threadWriter = new() { m_data = new ByteBuffer(10_240) };
    private readonly List<PendingPing> pendingPings = new(3);
    // The server's clock when it was last heard, and the seconds since.
    private long serverTime_ticksServer;
    private float serverTime_accumulator;

    /// <summary>Answers whether the ping could be sent. With <paramref name="atLeastOneSecond"/> its way can be measured.</summary>
    public bool sendPing(long ticks, PingFinishedHandler? finished, bool atLeastOneSecond)
    {
        if (!canSendPackets || packetInfos[(int)PacketId.Ping].disableReceive) return false;
        if (ticks == 0) ticks = Tools.getTicks();
        if (atLeastOneSecond) ticks = Math.Max(ticks, NetworkClient.PacketPingValidTicksMin);
        if (finished is not null) pendingPings.Add(new PendingPing(ticks, finished));
        send(new PingPacket { ticks = ticks });
        return true;
    }

    /// <summary>Sends a ping from any thread, and at once.</summary>
    public bool sendPingImmediate(long ticks, long ticksServer)
    {
        if (!canSendPackets || NetworkClient.instance.Live() is not NetworkClient client) return false;
        lock (threadWriter)
        {
            new PingPacket { ticks = ticks, ticksServer = ticksServer }.writePacket(threadWriter);
            bool sent = client.sendData(threadWriter.m_data.arr, threadWriter.m_data.count);
            threadWriter.m_data.reset();
            return sent;
        }
    }

    /// <summary>The server's clock, in ticks like those of the client.</summary>
    public long getTicksServer() => serverTime_ticksServer == 0 ? Tools.getTicks()
        : serverTime_ticksServer + (long)(serverTime_accumulator * (double)TimeSpan.TicksPerSecond);

    /// <summary>The server has told its clock, which counts from 1970.</summary>
    internal void SetServerTime(long ticksSince1970)
    {
        serverTime_accumulator = 0;
        serverTime_ticksServer = ticksSince1970 + DateTime.UnixEpoch.Ticks;
    }

    private void handlePacket_Pong(PongPacket pong)
    {
        SetServerTime(pong.ticksServer);
        int index = pendingPings.FindLastIndex(pending => pending.Ticks == pong.ticks);
        if (index < 0) return;
        PendingPing answered = pendingPings[index];
        pendingPings.RemoveAt(index);
        answered.Finished(answered.Ticks);
    }

    private readonly record struct PendingPing(long Ticks, PingFinishedHandler Finished);
}
