using System.Net;
using System.Security.Cryptography;
using System.Text;

namespace Game;

/// <summary>
/// This part reads answers, on the threads that receive them. A list of gateways is masked with a key that only the question
/// and the load balancers know; one that does not fit is dropped without a word.
/// </summary>
public sealed partial class LoadBalancerClient
{
    /// <summary>The load balancers hold the same text.</summary>
    internal const string ListKey = "Fenwold-gateways-001";

    private const int DigestLength = 16, MixLength = 4, ShortestList = 25;
    private const int ShortestBinaryList = 9, LengthBehindAddresses = 7;
    private const long LongestPing = 20_000_000, AlternatePortPenalty = 10_000_000;

    public void onGatewayReply(GatewayRequest request)
    {
        if (LosePacket()) return;
        if (request.pingGateway is GatewayEntry pinged)
        {
            if (request.bytesReceived == bytesNeededForPing) onPingReply(request, pinged);
            return;
        }
        if (Unmask(request) is not byte[] payload || !Parse(payload, request, out List<GatewayEntry>? gateways)) return;
        if (request.isIPv6 && gateways is not null) detectNat64Translation(gateways, request.ip);
        if (!done) replyCallback?.Invoke(gateways, request);
        ticksLastReceive = Tools.getTicks();
    }

    private static byte[]? Unmask(GatewayRequest request)
    {
        if (request.bytesReceived < ShortestList) return null;
        ReadOnlySpan<byte> answer = request.m_buff.AsSpan(0, request.bytesReceived);
        ReadOnlySpan<byte> masked = answer[(DigestLength + MixLength)..];
        if (!MD5.HashData(masked).AsSpan().SequenceEqual(answer[..DigestLength])) return null;
        return ByteOrderUtil.xorRepeat(masked.ToArray(), KeyOf(request.myRandom, answer.Slice(DigestLength, MixLength)));
    }

    internal static byte[] KeyOf(byte[] nonce, ReadOnlySpan<byte> mix) =>
        MD5.HashData([.. nonce, .. mix, .. Encoding.ASCII.GetBytes(ListKey)]);

    /// <summary>The first byte tells the format. Answers false for a list that is not to be trusted.</summary>
    private static bool Parse(byte[] payload, GatewayRequest request, out List<GatewayEntry>? gateways)
    {
        gateways = null;
        return payload[0] switch
        {
            0 or 1 or 2 => parseTextGatewayList(payload.AsSpan(1), hasIPv6: payload[0] == 2, request, gateways = []),
            // Too short for one gateway.
            3 when payload.Length <= ShortestBinaryList => true,
            3 => parseBinaryGatewayList(payload, request, gateways = []),
            _ => false,
        };
    }

    private static bool parseTextGatewayList(ReadOnlySpan<byte> text, bool hasIPv6, GatewayRequest request, List<GatewayEntry> gateways)
    {
        int more = hasIPv6 ? 1 : 0;
        foreach (string line in Encoding.ASCII.GetString(text).Split('\n', StringSplitOptions.RemoveEmptyEntries))
        {
            string[] fields = line.Split('\t');
            if (fields.Length != 4 + more) return false;
            // What is no number reads as 0.
            _ = ushort.TryParse(fields[1 + more], CultureInfo.InvariantCulture, out ushort port);
            _ = int.TryParse(fields[2 + more], CultureInfo.InvariantCulture, out int usage);
            _ = short.TryParse(fields[3 + more], CultureInfo.InvariantCulture, out short version);
            if (port == 0 || version == 0 || fields[0].Length < 7) return false;
            string ip6 = hasIPv6 ? fields[1] : "";
            gateways.Add(new GatewayEntry(Reachable(fields[0], request), ip6, port, port, version, version, usage / 100f));
        }
        return true;
    }

    private static bool parseBinaryGatewayList(byte[] payload, GatewayRequest request, List<GatewayEntry> gateways)
    {
        PacketSerializer reader = new() { m_readData = payload, m_pos = 1, m_length = payload.Length };
        while (reader.m_length - reader.m_pos >= ShortestBinaryList)
        {
            // The octets come last octet first.
            if (!ReadAddress(reader, 4, out byte[] ip4) || !ReadAddress(reader, 16, out byte[] ip6)) return false;
            if (reader.m_length - reader.m_pos < LengthBehindAddresses) return false;
            Array.Reverse(ip4);
            string address = ip4.AsSpan().ContainsAnyExcept((byte)0) ? new IPAddress(ip4).ToString() : "";
            ushort port = (ushort)reader.readInt16();
            float usage = (sbyte)reader.readByte() / 100f;
            short minVersion = reader.readInt16(), version = reader.readInt16();
            gateways.Add(new GatewayEntry(Reachable(address, request), ip6.Length == 0 ? "" : new IPAddress(ip6).ToString(),
                port, port, version, minVersion, usage));
        }
        return true;
    }

    /// <summary>An address stands behind its length; any other length says that there is none.</summary>
    private static bool ReadAddress(PacketSerializer reader, int length, out byte[] address)
    {
        sbyte announced = (sbyte)reader.readByte();
        bool held = reader.m_length - reader.m_pos >= announced;
        address = held && announced == length ? reader.readBytes(length) : [];
        return held;
    }

    /// <summary>A gateway that only knows its address at home is where the answer came from.</summary>
    private static string Reachable(string ip4, GatewayRequest request)
    {
        bool isPrivate = ip4.Length < 7 || ip4 == "127.0.0.1" || ip4.StartsWith("192.168.", StringComparison.Ordinal)
            || ip4.StartsWith("10.", StringComparison.Ordinal);
        if (!isPrivate) return ip4;
        if (!request.isIPv6)
        {
            GameLog.Write(typeof(LoadBalancerClient), GameLogLevel.DNetwork,
                "try fix4 local gw ip from '" + ip4 + "' to '" + request.ip + "'");
            return request.ip;
        }
        lock (DnsLookupCache.dnsLookupLock)
            return (request.isTestGateway ? DnsLookupCache.dnsLookupIpv4TestGw : DnsLookupCache.dnsLookupIpv4) ?? "";
    }

    /// <summary>The address that has answered may hide the IPv4 address of one of the gateways.</summary>
    private static void detectNat64Translation(List<GatewayEntry> gateways, string answered)
    {
        if (NetworkClient.instance.Live() is not NetworkClient client || !IPAddress.TryParse(answered, out IPAddress? address)) return;
        byte[] suspect = address.GetAddressBytes();
        lock (client.lockIPv6)
        {
            client.SuspectTranslation(suspect);
            foreach (GatewayEntry gateway in gateways)
                if (DnsLookupCache.classifyAddress(gateway.ip4) == DnsLookupCache.AddressKind.IPv4
                    && IPAddress.TryParse(gateway.ip4, out IPAddress? ip4)
                    && client.checkIPv4EmbeddedInIPv6(ip4.GetAddressBytes(), suspect)) return;
        }
    }

    private static void onPingReply(GatewayRequest request, GatewayEntry gateway)
    {
        long ticks = request.ticksEnd - request.ticksStart;
        // The clock may have been set meanwhile.
        if (ticks is < 0 or > LongestPing) ticks = LongestPing;
        else if (ticks == 0) ticks = 1;
        // Gateways that only answer there come behind all others, but before those that don't answer.
        if (request.port == GatewaySelector.alternatePortUdp)
        {
            ticks += AlternatePortPenalty;
            if (ticks >= LongestPing) ticks = LongestPing - TimeSpan.TicksPerMillisecond;
        }
        if (instance is not LoadBalancerClient client) return;
        lock (client.lock_ping)
        {
            if (request.id != currentId) return;
            gateway.pingTicks = Math.Min(gateway.pingTicks, ticks);
            client.pingsReceived++;
        }
    }
}
