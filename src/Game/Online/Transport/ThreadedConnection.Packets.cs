using System.Buffers.Binary;

namespace Game;

/// <summary>This part cuts received bytes into packets.</summary>
public sealed partial class ThreadedConnection
{
    /// <summary>No packet, and no payload in pieces, may be as long.</summary>
    public const int maxBufferLen = 10 * 1024 * 1024;

    /// <summary>
    /// Takes whole packets from the front of a buffer, which may grow, and hands them to the packet handler. False for bytes that
    /// are no packets: whoever has sent them is not to be trusted any more.
    /// </summary>
    public static bool parsePackets(ThreadedConnection? connection, ref int fill, ref byte[] buffer, int longest = maxBufferLen - 1)
    {
        if (NetworkPacketHandler.instance.Live() is not NetworkPacketHandler handler) return false;
        int start = 0;
        while (fill - start >= NetworkPacket.minLen)
        {
            int length = BinaryPrimitives.ReadInt32BigEndian(buffer.AsSpan(start)), missing = length - (fill - start);
            short id = BinaryPrimitives.ReadInt16BigEndian(buffer.AsSpan(start + sizeof(int)));
            if (length < NetworkPacket.minLen || length > longest || missing > 0 && !MakeRoom(length, ref buffer))
            {
                handler.Refuse(id, length);
                fill = 0;
                return false;
            }
            if (missing > 0)
            {
                handler.addMessage(NetworkMessageType.WaitingForMoreData, missing);
                break;
            }
            if (!Take(handler, connection, buffer, start, length, id))
            {
                fill = 0;
                return false;
            }
            start += length;
        }
        fill -= start;
        if (start > 0) buffer.AsSpan(start, fill).CopyTo(buffer);
        return true;
    }

    private static bool MakeRoom(int length, ref byte[] buffer)
    {
        int capacity = buffer.Length;
        while (capacity < length) capacity *= 2;
        if (capacity >= maxBufferLen) return false;
        if (capacity > buffer.Length) Array.Resize(ref buffer, capacity);
        return true;
    }

    private static bool Take(NetworkPacketHandler handler, ThreadedConnection? connection, byte[] buffer, int start, int length, short id)
    {
        try
        {
            if (handler.buildPacket(buffer, start, length, id) is not { m_valid: true } packet || packet.m_len != length)
            {
                handler.Refuse(id, length);
                return true;
            }
            if (connection is not null) connection.timeSinceLastAlive = 0;
            if (packet is PongPacket { ticks: >= NetworkClient.PacketPingValidTicksMin } pong)
            {
                long roundTrip = Tools.getTicks() - pong.ticks;
                if (connection is not null) connection.lastPing = roundTrip / TimeSpan.TicksPerMillisecond;
                handler.addMessage(NetworkMessageType.Ping, roundTrip);
            }
            return handler.addPacket(connection, packet);
        }
        catch (Exception e)
        {
            // One packet that cannot be read must not stop those behind it.
            GameLog.LogException(typeof(ThreadedConnection), e);
            return true;
        }
    }
}
