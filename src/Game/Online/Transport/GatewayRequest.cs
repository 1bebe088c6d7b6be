using System.Net;
using System.Net.Sockets;
using System.Security.Cryptography;

namespace Game;

/// <summary>
/// One question over UDP and its answer, on a thread of its own: either which gateways there are, or, with a gateway to ping,
/// how far away that one is.
/// </summary>
public sealed class GatewayRequest(string ip, ushort port)
{
    private const int SendTimeout = 2500, PauseMillis = 25, PauseWithoutNetwork = 500;
    private const int QuestionLength = 18;
    /// <summary>The first byte of what is sent.</summary>
    private const byte Mark = 1;
    private const int LongestAnswer = 512, LongestPingAnswer = 16;
    /// <summary>Bytes that the answer to a question has at least.</summary>
    private const int ShortestAnswer = 20;

    private static readonly byte[] NonceBytes = [.. Enumerable.Range(1, 254).Select(value => (byte)value)];

    private volatile bool keepalive, alive;
    private long started;

    public string ip { get; } = ip;
    /// <summary>Whoever gets the answer may say on which port it counts.</summary>
    public ushort port { get; set; } = port;
    /// <summary>What is sent, new for each request. The answer can only be read with it.</summary>
    public byte[] myRandom { get; internal set; } = [];
    public bool isTestGateway { get; init; }
    /// <summary>The round of questions that the request belongs to.</summary>
    public int id { get; init; }
    public GatewayEntry? pingGateway { get; init; }

    public bool isIPv6 { get; private set; }
    public byte[] m_buff { get; internal set; } = [];
    public int bytesReceived { get; internal set; }
    /// <summary>0 until the question has left.</summary>
    public long ticksStart { get => Volatile.Read(ref started); internal set => Volatile.Write(ref started, value); }
    public long ticksEnd { get; internal set; }
    public bool threadAlive => alive;

    public void startThread()
    {
        keepalive = alive = true;
        Work.Thread("gateway", threadRun);
    }

    /// <summary>The request no longer waits; its thread ends by itself.</summary>
    public void close() => keepalive = false;

    private void threadRun()
    {
        try
        {
            Exchange();
            HandOver();
        }
        catch (SocketException e)
        {
            // The system has no addresses of this family.
            GameLog.Write(this, GameLogLevel.DNetwork, "no way to " + ip + ": " + e.Message);
        }
        finally { alive = false; }
    }

    private void Exchange()
    {
        isIPv6 = TextUtil.CountChar(ip, '.') != 3;
        using Socket socket = new(isIPv6 ? AddressFamily.InterNetworkV6 : AddressFamily.InterNetwork, SocketType.Dgram, ProtocolType.Udp);
        if (!keepalive) return;
        if (!Connect(socket))
        {
            keepalive = false;
            Thread.Sleep(PauseWithoutNetwork);
        }
        socket.ReceiveTimeout = LoadBalancerClient.timeoutMillis;
        socket.SendTimeout = SendTimeout;
        ticksStart = Tools.getTicks();
        if (pingGateway is not null) LoadBalancerClient.instance?.CountPing(id);
        if (!keepalive) return;
        int length = pingGateway is null ? QuestionLength : LoadBalancerClient.bytesNeededForPing;
        myRandom = RandomNumberGenerator.GetItems<byte>(NonceBytes, length);
        myRandom[0] = Mark;
        // What does not leave is not answered either.
        if (!LoadBalancerClient.LosePacket()) socket.Send(myRandom, 0, myRandom.Length, SocketFlags.None, out _);
        Receive(socket);
    }

    private bool Connect(Socket socket)
    {
        try
        {
            if (!IPAddress.TryParse(ip, out IPAddress? address) || address.AddressFamily != socket.AddressFamily) return false;
            socket.Connect(address, port);
            return true;
        }
        catch (SocketException) { return false; }
    }

    private void Receive(Socket socket)
    {
        m_buff = new byte[pingGateway is null ? LongestAnswer : LongestPingAnswer];
        long start = Tools.getTicks();
        while (keepalive)
        {
            // A time-out and a closed port bring no bytes.
            int count = socket.Receive(m_buff, 0, m_buff.Length, SocketFlags.None, out _);
            if (count > 0)
            {
                ticksEnd = Tools.getTicks();
                if (pingGateway is null)
                    GameLog.Write(this, GameLogLevel.DNetwork,
                        $"threaded udp received {count} ip {ip} port {port} ticks {ticksEnd - start}");
                bytesReceived = count;
                return;
            }
            if (Math.Abs(Tools.timeSince(start)) > LoadBalancerClient.timeoutMillis) return;
            Thread.Sleep(PauseMillis);
        }
    }

    /// <summary>Gives the answer to the client of now, whichever has asked. An answer to an older round is of no use.</summary>
    private void HandOver()
    {
        if (LoadBalancerClient.instance is not LoadBalancerClient client || id != LoadBalancerClient.currentId) return;
        bool wanted = pingGateway is not null
            ? bytesReceived == LoadBalancerClient.bytesNeededForPing
            : keepalive && bytesReceived >= ShortestAnswer && !LoadBalancerClient.done;
        if (wanted) client.onGatewayReply(this);
    }
}
