using System.Net;
using System.Net.Sockets;
using System.Security.Cryptography;

namespace Game.Tests;

/// <summary>This part is the load balancer: it lists gateways and answers pings over UDP.</summary>
internal sealed partial class ScriptedPeer
{
    private static readonly byte[] Mix = [1, 2, 3, 4];

    private readonly Socket questions;

    /// <summary>The gateways that it tells of. Without any it stays silent.</summary>
    public GatewayEntry[] Gateways { set => ListPayload = ListOf(value); }
    /// <summary>The same as it is before it is masked.</summary>
    public byte[] ListPayload { get; set; } = [];
    public int Questions { get; private set; }

    /// <summary>The list as it goes over the wire, for the question with this nonce.</summary>
    public static byte[] Mask(byte[] payload, byte[] nonce)
    {
        byte[] masked = ByteOrderUtil.xorRepeat(payload, LoadBalancerClient.KeyOf(nonce, Mix));
        return [.. MD5.HashData(masked), .. Mix, .. masked];
    }

    public static byte[] ListOf(params GatewayEntry[] gateways)
    {
        PacketSerializer writer = new() { m_data = new ByteBuffer(512) };
        writer.writeByte(3);
        foreach (GatewayEntry gateway in gateways)
        {
            writer.writeByte(4);
            writer.writeBytes([.. IPAddress.Parse(gateway.ip4).GetAddressBytes().Reverse()]);
            writer.writeByte(gateway.ip6 == "" ? 0 : 16);
            if (gateway.ip6 != "") writer.writeBytes(IPAddress.Parse(gateway.ip6).GetAddressBytes());
            writer.writeInt16((short)gateway.port4);
            writer.writeByte((int)MathF.Round(gateway.usage * 100));
            writer.writeInt16(gateway.minVersion);
            writer.writeInt16(gateway.version);
        }
        return writer.m_data.toArray();
    }

    private void AnswerQuestions() => UntilOver(() =>
    {
        byte[] question = new byte[64];
        EndPoint from = new IPEndPoint(IPAddress.Any, 0);
        int length = questions.ReceiveFrom(question, ref from);
        Questions++;
        if (ListPayload.Length == 0) return;
        questions.SendTo(length == LoadBalancerClient.bytesNeededForPing ? new byte[8] : Mask(ListPayload, question[..length]), from);
    });
}
