/*
 * Throws random mixtures of whole and damaged frames at the packet parser and checks that no error
 * is reported and packets still reach their handlers. Each round joins twenty frames into one
 * buffer, parses it and runs a frame before the counters are read. The fixed seed keeps the choice
 * of frames and damage the same from run to run.
 */
namespace Game.Tests;

/// <summary>Answers of the server that are wrong, in the wrong order or damaged on their way.</summary>
public sealed class DamagedSessionTests
{
    private const int Rounds = 1000, AtOnce = 20;

    private readonly Random random = new(3);

    [Fact]
    public void Nothing_that_a_server_says_breaks_the_game_or_fills_the_memory()
    {
        using GameServer nobody = new();
        using OnlinePlayer player = new(nobody);
        player.Client.onHold = true;
        LocalizationTable.Create("id\tEnglish\n\tEnglish\n0\t\n1\tChests").LoadLanguage(1);
        NetworkPacket[] said =
        [
            .. PacketLayoutTests.Packets.Select(entry => entry.Packet),
            .. Enum.GetValues<LoginAction>().Select(action => new LoginClientPacket { action = action, userId = 1000, pass = "Nick" }),
            .. Enum.GetValues<ClientConfigType>()
                .Select(type => new ClientConfigsPacket { configs = [new(1, 1, type, "1\tBoxes"u8.ToArray())] }),
            SaveDataPacketBuilder.buildSaveDataPacket(MainBase.UserDataInstance),
        ];
        byte[][] frames = [.. said.Select(packet => ScriptedPeer.Bytes(packet))];
        int handled = 0;
        for (int round = 0; round < Rounds; round++)
        {
            // The last round may have ended the session (an answer to a deletion switches the node
            // off), so each round starts again from a working one.
            if (!player.Handler.encrypted) player.Handler.addMessage(NetworkMessageType.Encrypted, 0);
            player.Handler.Node.Active = true;
            player.Host.Frame();
            player.Handler.saveReceived = round % 2 == 0;
            player.Handler.userId = 1000;
            byte[] bytes = [.. Enumerable.Range(0, AtOnce).SelectMany(_ => Damage(frames[random.Next(frames.Length)]))];
            int fill = bytes.Length;
            ThreadedConnection.parsePackets(null, ref fill, ref bytes);
            player.Host.Frame();
            handled += player.Handler.packetInfos.Sum(stats => stats.countReceived);
            // Set back to zero, or the next round would count these packets again.
            foreach (PacketStats stats in player.Handler.packetInfos) stats.countReceived = 0;
        }
        Assert.InRange(handled, Rounds, Rounds * AtOnce);
        Assert.Empty(player.Host.TakeErrors());
        // Damaged configurations may have been kept by now; applying them must not throw.
        player.Handler.ApplyAllClientConfigs();
    }

    /// <summary>Half of them stay whole: handlers get them in any order.</summary>
    private byte[] Damage(byte[] frame)
    {
        byte[] damaged = [.. frame];
        // Next gives -3 to 3, and just 1, 2 and 3 change that many bytes. Two in three new bytes
        // are 0 to 3, small enough to pass as a count or an action.
        for (int i = random.Next(-3, 4); i > 0; i--)
            damaged[random.Next(NetworkPacket.minLen, damaged.Length)] = (byte)(random.Next(3) == 0 ? random.Next(256) : random.Next(4));
        return damaged;
    }
}
