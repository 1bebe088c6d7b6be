/*
 * Sends raw bytes from the peer to the client and checks which packets come out at the other end.
 * The constructor connects once and hooks a handler onto Pong that collects ticks in handled, so
 * numbered pongs show what was read and in which order. Damaged input is placed between intact
 * pongs: a bad body may cost only its own packet, while a bad length or an oversized payload must
 * end the connection.
 */
using System.Buffers.Binary;

namespace Game.Tests;

/// <summary>What the server sends, right and wrong.</summary>
public sealed class PacketStreamTests : IDisposable
{
    private readonly ScriptedPeer peer = new();
    private readonly NetworkHost game;
    private readonly List<long> handled = [];

    public PacketStreamTests()
    {
        game = new NetworkHost(peer);
        game.Handler.packetInfos[(int)PacketId.Pong].handlerBefore = pong => handled.Add(((PongPacket)pong).ticks);
        game.Connect(peer);
        game.Until(() => peer.Connections == 1);
    }

    public void Dispose()
    {
        game.Dispose();
        peer.Dispose();
    }

    private static PongPacket Pong(long ticks) => new() { ticks = ticks };
    private static byte[] Pongs(params long[] ticks) => ScriptedPeer.Bytes([.. ticks.Select(Pong)]);

    /// <summary>
    /// A frame is a big-endian length of four bytes, an id of two, and the body. The length counts
    /// the six header bytes too, so 14 bytes of body make 20. It is passed separately so that a
    /// test can make it lie.
    /// </summary>
    private static byte[] Frame(int length, PacketId id, int bodyLength)
    {
        byte[] frame = new byte[6 + bodyLength];
        BinaryPrimitives.WriteInt32BigEndian(frame, length);
        BinaryPrimitives.WriteInt16BigEndian(frame.AsSpan(4), (short)id);
        return frame;
    }

    [Fact]
    public void Packets_come_whole_and_in_order_however_the_bytes_are_cut()
    {
        byte[] bytes = Pongs([.. Enumerable.Range(1, 3000).Select(i => (long)i)]);
        // The fixed seed gives the same cuts on each run, many of them inside a header or body.
        Random random = new(1);
        for (int at = 0; at < bytes.Length;)
        {
            int length = Math.Min(random.Next(1, 3000), bytes.Length - at);
            peer.Send(bytes[at..(at + length)]);
            at += length;
        }
        game.Until(() => handled.Count == 3000);
        Assert.Equal(Enumerable.Range(1, 3000).Select(i => (long)i), handled);
    }

    [Fact]
    public void A_packet_that_cannot_be_read_costs_a_line_in_the_log_and_nothing_else()
    {
        // Four frames are wrong in their bodies but right in their lengths, so the reader can find
        // the next one. The last is cut after ten bytes and completed with 0x80000000, a negative
        // number where a count belongs.
        peer.Send([.. Pongs(1), .. Frame(20, PacketId.Pong, 14), .. Frame(6, PacketId.AdminCommand, 0), .. Frame(9, (PacketId)0xFFFF, 3),
            .. Frame(14, PacketId.Large, 8).AsSpan(..10), 0x80, 0, 0, 0, .. Pongs(2)]);
        game.Until(() => handled.Contains(2));
        Assert.Equal([1, 2], handled);
        Assert.Equal(4, game.Log.Split("refused").Length - 1);

        for (int i = 0; i < 100; i++) peer.Send(Frame(6, PacketId.AdminCommand, 0));
        peer.Send(Pong(3));
        game.Until(() => handled.Contains(3));
        // The log stops at 20 lines for the connection: four from before and 16 of the next
        // hundred. The pong after them is still read.
        Assert.Equal(20, game.Log.Split("refused").Length - 1);
    }

    [Theory]
    [InlineData(5)]
    [InlineData(-1)]
    [InlineData(int.MaxValue)]
    [InlineData(9_830_401)]
    public void Lengths_that_no_packet_has_end_the_connection(int length)
    {
        peer.Send([.. Pongs(1), .. Frame(length, PacketId.Pong, 100)]);
        game.Until(() => !game.Handler.encrypted);
        game.Until(() => peer.Clients == 0);
    }

    [Fact]
    public void A_payload_in_pieces_is_packets_again()
    {
        // Longer than the connection's buffer at first, and with another payload inside.
        byte[] inner = ScriptedPeer.Bytes(new LargePacket { _data = Pongs(3) });
        byte[] payload = [.. Pongs(1, 2), .. inner, .. Pongs([.. new long[20_000]]), .. Pongs(4)];
        // The cuts ignore packet borders, and dataRemaining tells how much is still to come. Only
        // a piece that leaves it at zero completes the payload.
        int first = 400_000, second = 10;
        peer.Send(new LargePacket { _data = payload[..first], dataRemaining = payload.Length - first });
        peer.Send(new LargePacket { _data = payload[first..(first + second)], dataRemaining = payload.Length - first - second });
        // Each of the two unfinished pieces is answered with a ping, yet no packet inside is
        // handled before the last piece is there.
        game.Until(() => peer.Received<PingPacket>().Count == 2);
        Assert.All(peer.Received<PingPacket>(), ping => Assert.Equal((1, 10_240), (ping.ticks, ping.ticksServer)));
        Assert.Empty(handled);
        peer.Send(new LargePacket { _data = payload[(first + second)..] });
        game.Until(() => handled.Contains(4));
        Assert.Equal([1, 2, 3, 4], handled.Where(ticks => ticks != 0));
        // 20,000 pongs with zero ticks as filling, and the four numbered ones.
        Assert.Equal(20_004, handled.Count);
    }

    [Fact]
    public void Payloads_that_would_fill_the_memory_or_the_stack_end_the_connection()
    {
        // The announced size alone must be enough for a refusal, since hardly any data is sent.
        peer.Send(new LargePacket { dataRemaining = ThreadedConnection.maxBufferLen });
        game.Until(() => !game.Handler.encrypted);
        Reconnect();
        byte[] nested = Pongs(1);
        // Ten payloads, each wrapped in the next. The pong at the core must not be reached.
        for (int i = 0; i < 10; i++) nested = ScriptedPeer.Bytes(new LargePacket { _data = nested });
        peer.Send(nested);
        game.Until(() => !game.Handler.encrypted);
        Assert.Empty(handled);
    }

    /// <summary>Whatever comes, the packets between are read, and nothing is thrown.</summary>
    [Fact]
    public void Damaged_packets_of_all_kinds_disturb_no_others()
    {
        const int Count = 20_000;
        // Some are whole by chance. What they would say is no matter here.
        foreach (PacketStats stats in game.Handler.packetInfos) stats.handlerBefore ??= _ => { };
        Random random = new(7);
        List<byte> bytes = [];
        for (int i = 1; i <= Count; i++)
        {
            byte[] frame = Frame(0, (PacketId)random.Next(-1, 34), random.Next(60));
            // Small numbers look like lengths and counts that could be meant.
            for (int at = 6; at < frame.Length; at++) frame[at] = (byte)(random.Next(3) == 0 ? random.Next(256) : random.Next(4) / 3);
            // A chance Pong would spoil the count, and a chance Large could end the connection or
            // swallow what follows.
            if (frame[5] is (byte)PacketId.Pong or (byte)PacketId.Large) frame[5] = 0;
            // The length is always true, so only bodies and ids are damaged and the stream stays
            // in step.
            BinaryPrimitives.WriteInt32BigEndian(frame, frame.Length);
            bytes.AddRange(frame);
            if (i % 100 == 0) bytes.AddRange(Pongs(i));
        }
        peer.Send([.. bytes]);
        // Also stops when the connection is lost, so that the count below fails at once instead of
        // the wait running out.
        game.Until(() => handled.Contains(Count) || !game.Client.connected);
        Assert.Equal(Count / 100, handled.Count);
    }

    private void Reconnect()
    {
        // The old connection must be gone first, or the wait for encrypted could be met by it.
        game.Until(() => !game.Client.connected);
        game.Client.setNewServer("127.0.0.1", peer.Port, "", 0);
        game.Client.timeSinceLastConnectTry = 5;
        game.Until(() => game.Handler.encrypted);
        game.Until(() => peer.Clients == 1);
    }
}
