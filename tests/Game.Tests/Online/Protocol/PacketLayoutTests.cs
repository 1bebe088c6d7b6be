/*
 * Fixes the bytes of the packets: Packets pairs samples with the hex digits of their bodies, and
 * Frame puts length and id in front. One test sends each sample to a ScriptedPeer, compares the
 * bytes and, where the server sends that type too, sends them back and compares what the game
 * makes of them. The others try counts that cannot be right and a text that is too long.
 * DamagedSessionTests draws on the same samples, so a new entry widens both tests.
 */
using System.Buffers.Binary;

namespace Game.Tests;

/// <summary>The server reads and writes the same bytes.</summary>
public sealed class PacketLayoutTests
{
    /// <summary>
    /// One is the number 1.0 as a double, highest byte first. Item is the record below, field by
    /// field: amount as a double, cost in eight bytes, then 1, 2, 1, 1, 2 and 4 bytes. The spaces
    /// are for the reader.
    /// </summary>
    private const string One = "3FF0000000000000", Item = One + "0000000000000002 03 0004 05 06 0007 00000008";

    /// <summary>
    /// Each field has a value of its own, so that two swapped fields show in the bytes.
    /// </summary>
    private static readonly ShopItemRecord Bought = new()
    {
        amount = 1, cost = 2, vendorType = 3, globalType = 4, realMoney = 5, isAvailable = 6, menuImage = 7, goldSeconds = 8,
    };

    /// <summary>Packets, and what stands behind their length and id.</summary>
    internal static readonly (NetworkPacket Packet, string Body)[] Packets =
    [
        (new PingPacket { ticks = 1, ticksServer = 10_240 }, "0000000000000001 0000000000002800"),
        (new PongPacket { ticks = -1 }, "FFFFFFFFFFFFFFFF 0000000000000000"),
        (new VersionPacket { version = 25, ticksServer = 2, sessionToken = 1 }, "0019 0000000000000002 0000000000000001"),
        (new LoginClientPacket { action = LoginAction.TryLogin, puzzleId = -1, userId = 1000, googleId = 2, facebookId = 3, pass = "aé" },
            "03 FFFFFFFFFFFFFFFF 00000000000003E8 0000000000000002 0000000000000003 0004 6100 E900"),
        (new InfoValuePacket { infoType = InfoType.NewHighscore, values = 1000 }, "0006 00000000000003E8"),
        (new SomeLoginPacket { someNetwork = SomeNetwork.Facebook, statusCode = -1, token = [1, 2], newPass = "a", newAccRowid = 5 },
            "02 FF 0002 0102 0002 6100 0000000000000005"),
        (new SaveDataPacket
        {
            ints = [1], longs = [2, 3], doubles = [4], missions = [new() { progress = 7, completed = 1, claimed = -1 }], items = [Bought],
        }, "0001 01 0002 0203 0000 0001 04 0001 00000007 01 FF 0001" + Item),
        (new SaveChangesPacket { changes = { [1] = new(1, 2, 3) } }, Zeros(11) + "0000000000000001 0002 03" + Zeros(33)),
        (new BossPassedPacket { stageNumber = 3, passed = 1, weights = { [14] = 1 }, values = { [0] = 1 } },
            "00000003 0001" + Zeros(56) + "3F800000" + One + Zeros(112)),
        (new BossDifficultyRequestPacket { stageNumber = 3, values = { [(int)BossCounter.damage4] = 1 } }, "00000003" + Zeros(112) + One),
        (new BossDifficultyReplyPacket
        {
            stageNumber = 3, handleStatus = -1, lowCountPassed = 1, lowCountTotal = 2, lowAvgPower = 1, highCountPassed = 3,
            highCountTotal = 4, currentPower = 1,
        }, "00000003 FF 0001 0002" + One + "0003 0004" + Zeros(8) + One),
        (new SaveDataItemsPacket { items = [Bought] }, "01" + Item),
        (new ClientConfigsPacket { configs = [new(3, 9, ClientConfigType.GeneralConfigs, [1, 2]), new(-1, 1, 0, [])] },
            "02 0003 0009 0007 00000002 0102 FFFF 0001 0000 00000000"),
        (new ClaimPromoCodePacket { result = PromoCodeResult.Ok, waitSeconds = 60, code = "AB" }, "00000001 0000003C 0004 41004200 0000"),
        (new SaveDataOtherPacket { version = -1, ints = [1], characters = [2], mysteryBoxes = [3], extra = [4, 5] },
            "FFFF 0001 01 0000 0001 02 0000 0001 03 00000002 0405"),
        (new GetHighscoresPacket { count = 10, extraUserId = 1000 }, "00000000 0000000A 00000000000003E8" + Zeros(19)),
        (new GetHighscoresPacket
        {
            offset = 1, extraRank = 2, extraScore = 3, extraName = "ABC", nicks = [0x41], status = 1, friendsOnly = 1,
            highscores = [new() { userId = 5, score = 6, rank = 7, offsetNick = 8, nickLen = 1 }],
        }, "00000001" + Zeros(12) + "00000002 00000003 06 410042004300"
            + "00000001 0000000000000005 00000006 00000007 00000008 01 00000001 41 01 01"),
        (new ResolveSomeIdPacket
        {
            someNetwork = SomeNetwork.Facebook, status = RequestStatus.RateLimited, someIds = [0x61, 0x62, 0x63],
            accounts = [new() { userId = 9, someIdLen = 2 }, new() { offsetSomeId = 2, someIdLen = 1 }],
        }, "02 0B 02 0000000000000009 0000 02 0000000000000000 0002 01 0003 616263"),
        (new GdprRequestPacket
        {
            requestType = 1, userId = 1000, text = "abc", dataFields = [new() { fieldType = 5, rawData = [1] }, new()],
        }, "00000001 00000000 00000000000003E8 0006 610062006300 0002 00000005 00000001 01 00000000 00000000"),
        (new SaveDataTamoPacket { version = 1, timestamp = 2, generationCount = 3, saveData = [1, 2], hash = [9] },
            "00000001 00000002 00000003 00000002 0102 0001 09"),
    ];

    /// <summary>
    /// Two digits for each byte, for stretches of fields that a sample leaves at zero.
    /// </summary>
    private static string Zeros(int bytes) => new('0', 2 * bytes);

    /// <summary>
    /// The length counts itself and the id: a ping has 16 bytes of fields and so a length of 22.
    /// Numbers stand highest byte first, but the characters of a text take two bytes with the low
    /// one first, behind a count of bytes: "aé" is 0004 6100 E900.
    /// </summary>
    private static byte[] Frame(PacketId id, string body)
    {
        // The spaces have to go, because FromHexString throws on them.
        byte[] fields = Convert.FromHexString(body.Replace(" ", "", StringComparison.Ordinal)), frame = new byte[6 + fields.Length];
        BinaryPrimitives.WriteInt32BigEndian(frame, frame.Length);
        BinaryPrimitives.WriteInt16BigEndian(frame.AsSpan(4), (short)id);
        fields.CopyTo(frame, 6);
        return frame;
    }

    [Fact]
    public void Every_packet_crosses_the_wire_both_ways()
    {
        using ScriptedPeer peer = new();
        using NetworkHost game = new(peer);
        NetworkPacket? arrived = null;
        // Puts a note-taker in place of the game's own handlers before the connection starts, so
        // that a sample is just remembered and the game does not act on it.
        foreach (PacketStats stats in game.Handler.packetInfos)
            (stats.handlerBefore, stats.handlerAfter) = (packet => arrived = packet, null);
        game.Connect(peer);
        // The peer must have taken the connection before anything can be sent either way.
        game.Until(() => peer.Clients == 1);
        foreach ((NetworkPacket packet, string body) in Packets)
        {
            byte[] frame = Frame((PacketId)packet.m_id, body);
            Assert.True(game.Handler.send(packet));
            // Until a frame of this id has arrived the comparison is null, which is not true, and
            // the waiting goes on. A wrong layout therefore shows as a wait without end, not as a
            // difference in bytes.
            game.Wait(() => peer.LastFrame((PacketId)packet.m_id)?.SequenceEqual(frame) == true);

            // These only the client sends.
            if (packet is SaveChangesPacket or BossPassedPacket or BossDifficultyRequestPacket or SaveDataItemsPacket) continue;
            // Forgets the last packet, which would otherwise end the wait at once.
            arrived = null;
            peer.Send(frame);
            game.Until(() => arrived is not null);
            Assert.Equal(packet.GetType(), arrived!.GetType());
            // Writing the packet again compares all its fields in one go: one that was not read
            // would be written with another value.
            Assert.Equal(frame, ScriptedPeer.Bytes(arrived));
        }
    }

    /// <summary>
    /// Frame computes a correct length, so just the body is wrong. Some counts have their highest
    /// bit set, others promise more than follows: the first GDPRRequest announces three fields, and
    /// the third ends after its type. The ClaimPromoCode case is complete but has one byte too
    /// many.
    /// </summary>
    [Theory]
    [InlineData(PacketId.LoginClient, "01 0000000000000000 0000000000000000 0000000000000000 0000000000000000 8000")]
    [InlineData(PacketId.SomeLogin, "02 00 FFFF")]
    [InlineData(PacketId.SaveData, "0000 0000 0000 0000 7FFF")]
    [InlineData(PacketId.SaveDataOther, "0000 0000 0000 0000 0000 0000 80000000")]
    [InlineData(PacketId.ClientConfigs, "80")]
    [InlineData(PacketId.ClientConfigs, "03 0003 0009 0007 00000000 0003 0009 0007 00000000")]
    [InlineData(PacketId.GetHighscores, "00000000 00000000 0000000000000000 00000000 00000000 00 7FFFFFFF")]
    [InlineData(PacketId.GetHighscores, "00000000 00000000 0000000000000000 00000000 00000000 80")]
    [InlineData(PacketId.ResolveSomeId, "02 01 FF")]
    [InlineData(PacketId.GDPRRequest, "00000001 00000000 0000000000000000 0000 0003 0000000000000000 0000000000000000 00000000")]
    [InlineData(PacketId.GDPRRequest, "00000001 00000000 0000000000000000 0000 0001 00000000 FFFFFFFF")]
    [InlineData(PacketId.SaveDataTamo, "00000001 00000002 00000003 FFFFFFFF")]
    [InlineData(PacketId.ClaimPromoCode, "00000001 00000002 0000 0000 00")]
    public void Counts_and_lengths_that_cannot_be_make_a_packet_unreadable(PacketId id, string body)
    {
        using NetworkHost game = new();
        byte[] frame = Frame(id, body);
        // Built straight from the bytes, so no connection is needed.
        NetworkPacket packet = game.Handler.buildPacket(frame, 0, frame.Length, (short)id)!;
        // Either sign is enough: the packet calls itself invalid, or it has not used exactly the
        // whole frame, as with the surplus byte.
        Assert.False(packet.m_valid && packet.m_len == frame.Length);
    }

    [Fact]
    public void A_text_that_no_packet_can_hold_is_not_sent_and_leaves_nothing_behind()
    {
        using ScriptedPeer peer = new();
        using NetworkHost game = new(peer);
        game.Connect(peer);
        // 32767 / 2 = 16383 characters take 32766 bytes, which a signed 16-bit count can still
        // hold; one more character makes 32768.
        string longest = new('x', short.MaxValue / 2);
        // The refusal comes first on purpose: bytes left over from it would spoil the packet after
        // it.
        Assert.False(game.Handler.sendChangeNick(longest + "x"));
        Assert.True(game.Handler.sendChangeNick(longest));
        game.Wait(() => peer.Received<LoginClientPacket>().Count == 1);
        // The text arrives whole, and as the single login packet.
        Assert.Equal(longest, peer.Received<LoginClientPacket>()[0].pass);
    }
}
