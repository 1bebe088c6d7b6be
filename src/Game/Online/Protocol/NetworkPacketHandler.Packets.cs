using System.Text;

namespace Game;

/// <summary>This part reads packets, on the threads that receive them, and gives each to whoever handles it, on the main one.</summary>
public abstract partial class NetworkPacketHandler
{
    private const int SendBufferSize = 102_400;
    /// <summary>How many refused packets the log tells of: one that comes again and again must not fill it.</summary>
    private const int MostRefusalsInLog = 20;

    private readonly ArrivalQueue<NetworkPacket> packets = new();
    private readonly ByteBuffer sendBuffer = new(SendBufferSize);
    private int refusals;

    protected NetworkPacketHandler() => byteDataWrite = new PacketSerializer { m_data = sendBuffer };

    /// <summary>Packets are written here, on the main thread, and leave with <see cref="flushData"/>.</summary>
    public PacketSerializer byteDataWrite { get; }
    /// <summary>By <see cref="PacketId"/>.</summary>
    public PacketStats[] packetInfos { get; } = [.. Enumerable.Range(0, (int)PacketId.MAX).Select(_ => new PacketStats())];

    public static string packetIdToName(int id) => ((PacketId)id).ToString();

    /// <summary>Reads a packet on the thread that received it; none for an id that this client does not know.</summary>
    public NetworkPacket? buildPacket(byte[] bytes, int start, int length, short id)
    {
        NetworkPacket? packet = (PacketId)id switch
        {
            PacketId.Ping => new PingPacket(),
            PacketId.Pong => new PongPacket(),
            PacketId.Version => new VersionPacket(),
            PacketId.LoginClient => new LoginClientPacket(),
            PacketId.InfoValue => new InfoValuePacket(),
            PacketId.SomeLogin => new SomeLoginPacket(),
            PacketId.Large => new LargePacket(),
            PacketId.SaveData => new SaveDataPacket(),
            PacketId.GetBossDifficultyReply => new BossDifficultyReplyPacket(),
            PacketId.ClientConfigs => new ClientConfigsPacket(),
            PacketId.ClaimPromoCode => new ClaimPromoCodePacket(),
            PacketId.SaveDataOther => new SaveDataOtherPacket(),
            PacketId.GetHighscores => new GetHighscoresPacket(),
            PacketId.ResolveSomeId => new ResolveSomeIdPacket(),
            PacketId.GDPRRequest => new GdprRequestPacket(),
            PacketId.SaveDataTamo => new SaveDataTamoPacket(),
            _ => null,
        };
        packet?.readPacket(new PacketSerializer { m_readData = bytes, m_pos = start, m_length = start + length });
        return packet;
    }

    /// <summary>
    /// Takes a packet from any thread. Without a connection it came on the asynchronous path. False when its sender is not to be
    /// trusted any more.
    /// </summary>
    public bool addPacket(ThreadedConnection? connection, NetworkPacket packet)
    {
        if (packet is LargePacket piece) return handleLargePacket(connection, piece);
        packets.Add(packet);
        return true;
    }

    /// <summary>From any thread: what was received is no packet that this client can read.</summary>
    internal void Refuse(int id, int length)
    {
        if (refusals >= MostRefusalsInLog) return;
        Interlocked.Increment(ref refusals);
        Log.Warn(string.Create(CultureInfo.InvariantCulture, $"A packet from the server was refused: id {id}, {length} bytes."));
    }

    /// <summary>Sends a packet. Without a flush it leaves with the next one. False when it has not gone out.</summary>
    internal bool send(NetworkPacket packet, bool flush = true)
    {
        int before = sendBuffer.count;
        try { packet.writePacket(byteDataWrite); }
        catch (OverflowException)
        {
            // Half a packet would make all that follow unreadable.
            sendBuffer.cutTo(before);
            Log.Warn("A packet is too long to be sent: " + packetIdToName(packet.m_id));
            return false;
        }
        packetSent(packet.m_id, packet.m_len);
        return !flush || flushData();
    }

    /// <summary>Sends what has been written. What the transport does not take is lost.</summary>
    public bool flushData()
    {
        bool sent = NetworkClient.instance.Live()?.sendData(sendBuffer.arr, sendBuffer.count) == true;
        sendBuffer.reset();
        return sent;
    }

    public void packetSent(short id, int length)
    {
        packetInfos[id].countSent++;
        packetInfos[id].bytesSent += length;
    }

    public void printPacketStats()
    {
        if (!GameLog.IsLevelOn(GameLogLevel.DNetwork)) return;
        StringBuilder text = new("Packet statistics\n");
        for (int id = 0; id < packetInfos.Length; id++)
        {
            PacketStats stats = packetInfos[id];
            if (stats.countSent == 0 && stats.countReceived == 0) continue;
            string name = packetIdToName(id);
            text.Append(("packetId:" + name[..Math.Min(name.Length, 17)]).PadRight(28))
                .Append(("sent:" + ByteOrderUtil.IntToText(stats.countSent)).PadRight(12))
                .Append(("received:" + ByteOrderUtil.IntToText(stats.countReceived)).PadRight(15))
                .Append(("dataOut:" + Tools.bytesToHumanReadable(stats.bytesSent, 1)).PadRight(15))
                .Append("dataIn:").Append(Tools.bytesToHumanReadable(stats.bytesReceived, 1)).Append('\n');
            stats.countSent = stats.countReceived = stats.bytesSent = stats.bytesReceived = 0;
        }
        GameLog.Write(this, GameLogLevel.DNetwork, text.ToString());
    }

    private void processPackets()
    {
        List<NetworkPacket> arrived = packets.Take();
        // Handling a packet may end the session, which empties the list.
        for (int i = 0; i < arrived.Count && encrypted; i++)
        {
            NetworkPacket packet = arrived[i];
            PacketStats stats = packetInfos[packet.m_id];
            if (stats.disableReceive) continue;
            stats.countReceived++;
            stats.bytesReceived += packet.m_len;
            try
            {
                if (stats.handlerBefore is PacketHook before) before(packet);
                else dispatchPacket(packet);
                stats.handlerAfter?.Invoke(packet);
            }
            catch (Exception e) { GameLog.LogException(GetType(), e); }
        }
    }

    private void dispatchPacket(NetworkPacket packet)
    {
        switch (packet)
        {
            case PongPacket pong: handlePacket_Pong(pong); break;
            case VersionPacket version: generalEvents.onVersionReply(version); break;
            case LoginClientPacket login: generalEvents.handlePacket_LoginClient(login); break;
            case InfoValuePacket info: generalEvents.handlePacket_InfoValue(info); break;
            case SomeLoginPacket login: generalEvents.handlePacket_SomeLogin(login); break;
            case ResolveSomeIdPacket resolved: generalEvents.handlePacket_ResolveSomeId(resolved); break;
            case GdprRequestPacket request: generalEvents.handlePacket_GDPRRequest(request); break;
            case ClientConfigsPacket configs when userId >= VALID_USERID && saveReceived: handlePacket_ClientConfigs(configs); break;
            case ClaimPromoCodePacket: PromoCodeAnswered(); break;
        }
    }
}
