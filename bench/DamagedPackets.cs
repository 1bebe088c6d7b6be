/*
 * Feeds damaged packets to the parser of the network client and checks time, memory and log. One
 * sample of each packet type is turned into bytes; batches of 100 random samples are joined,
 * damaged and parsed, and a host frame follows each batch. The run fails when a limit is passed or
 * when the log holds an error.
 */
using System.Diagnostics;
using Game;
using Varnel.Base;
using Varnel.Skills;

namespace Bench;

/// <summary>
/// A million packets as no honest server sends them: each is refused with little work, the log and the memory stay small.
/// </summary>
internal sealed class DamagedPackets : IMeasurement
{
    private const int Count = 1_000_000, AtOnce = 100;
    private const double MostMicroseconds = 100, MostMegabytes = 20;
    private const int MostLogLines = 100;

    /// <summary>
    /// The fixed seed makes each run draw the same numbers, so a failure can be repeated.
    /// </summary>
    private readonly Random random = new(1);

    public bool Run()
    {
        using StringWriter log = new();
        using EngineHost host = new(new HostOptions { Content = new MemorySource(), Types = [typeof(NetworkClient).Assembly], Log = log });
        Main main = new Node("Main").Add<Main>();
        main.skillExecuter = main.skillExecuterNoKill = main.Node.Add<SkillExecuter>();
        NetworkClient client = new Node("Network").Add<NetworkClient>();
        client.packetHandler = new Node("PacketHandler").Add<PacketHandler>();
        host.Frame(1 / 60f);

        // Types are found by reflection, so a new packet class joins by itself, but it needs a
        // public constructor without parameters.
        byte[][] good = [.. typeof(NetworkPacket).Assembly.GetTypes()
            .Where(type => type.IsSubclassOf(typeof(NetworkPacket)) && !type.IsAbstract)
            .Select(type => Bytes((NetworkPacket)Activator.CreateInstance(type)!))];
        // The full collection comes before the clock is read, so its time isn't counted.
        long before = GC.GetTotalMemory(forceFullCollection: true), started = Stopwatch.GetTimestamp();
        int cutOff = 0;
        for (int i = 0; i < Count; i += AtOnce)
        {
            byte[] bytes = Damage([.. Enumerable.Range(0, AtOnce).SelectMany(_ => good[random.Next(good.Length)])]);
            int fill = bytes.Length;
            // The parser takes the fill and the array by reference and may change both, so each
            // batch brings its own. An answer of false counts as a connection cut off.
            if (!ThreadedConnection.parsePackets(null, ref fill, ref bytes)) cutOff++;
            host.Frame(1 / 60f);
        }
        // The time includes making the damage and the host's frames, shared among all packets.
        double micros = Stopwatch.GetElapsedTime(started).TotalMicroseconds / Count;
        // Collecting first leaves only what is still referenced, and that includes the log's own
        // text.
        double megabytes = (GC.GetTotalMemory(forceFullCollection: true) - before) / 1e6;
        string text = log.ToString();
        int lines = text.Count(c => c == '\n');
        bool enough = Measurements.Tell(micros < MostMicroseconds,
            $"{micros:0.0} µs a packet (at most {MostMicroseconds}), {cutOff} of {Count / AtOnce} connections cut off");
        enough &= Measurements.Tell(megabytes < MostMegabytes && lines < MostLogLines,
            $"{megabytes:0.0} MB kept (at most {MostMegabytes}), {lines} lines in the log (at most {MostLogLines})");
        bool thrown = text.Contains("error: ", StringComparison.Ordinal);
        if (thrown) Console.WriteLine(text);
        return enough && !thrown;
    }

    private static byte[] Bytes(NetworkPacket packet)
    {
        PacketSerializer writer = new() { m_data = new ByteBuffer(64) };
        packet.writePacket(writer);
        return writer.m_data.toArray();
    }

    /// <summary>Wrong bytes, small and large, in wrong places; pieces that are missing, doubled or at another place.</summary>
    private byte[] Damage(List<byte> bytes)
    {
        // Overwrites 0 to 99 bytes. Two thirds of the values are 0 to 3, the rest anything up to
        // 255. The list must not be empty.
        for (int i = random.Next(AtOnce); i > 0; i--)
            bytes[random.Next(bytes.Count)] = (byte)(random.Next(3) == 0 ? random.Next(256) : random.Next(4));
        if (random.Next(2) == 0)
        {
            // The length stays below what is left behind the start, so the range fits and at least
            // one byte survives the removal.
            int at = random.Next(bytes.Count), length = random.Next(Math.Min(bytes.Count - at, 100));
            List<byte> piece = bytes.GetRange(at, length);
            // The two draws are independent: removing alone loses the piece, inserting alone
            // doubles it, both move it, and neither changes nothing.
            if (random.Next(2) == 0) bytes.RemoveRange(at, length);
            if (random.Next(2) == 0) bytes.InsertRange(random.Next(bytes.Count), piece);
        }
        return [.. bytes];
    }
}
