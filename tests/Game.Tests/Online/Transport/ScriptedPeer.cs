using System.Buffers.Binary;
using System.IO;
using System.Net;
using System.Net.Security;
using System.Net.Sockets;

namespace Game.Tests;

/// <summary>
/// A game server on this machine that speaks the game's protocol over real sockets, with TLS or without. It keeps what it receives
/// and gives the answers that a test has written for it:
/// <code>
/// using ScriptedPeer peer = new();
/// peer.On((PingPacket ping) => [new PongPacket { ticks = ping.ticks }]);
/// </code>
/// </summary>
internal sealed partial class ScriptedPeer : IDisposable
{
    private readonly TcpListener listener;
    private readonly Dictionary<short, Func<byte[], NetworkPacket[]>> answers = [];
    private readonly List<byte[]> received = [];
    private readonly List<Stream> clients = [];
    private volatile bool over;
    private int connections;

    public ScriptedPeer(bool tls = false)
    {
        Tls = tls;
        (listener, questions) = Listen();
        Work.Thread("peer", Accept);
        Work.Thread("peer's load balancer", AnswerQuestions);
    }

    public bool Tls { get; }
    public ushort Port => (ushort)((IPEndPoint)listener.LocalEndpoint).Port;

    /// <summary>How many clients have come this far: with TLS the handshake is done.</summary>
    public int Connections => Volatile.Read(ref connections);

    /// <summary>How many are still there.</summary>
    public int Clients { get { lock (clients) return clients.Count; } }

    /// <summary>What to send back whenever such a packet comes.</summary>
    public void On<T>(Func<T, NetworkPacket[]> answer) where T : NetworkPacket, new()
    {
        lock (received) answers[new T().m_id] = frame => answer(Read<T>(frame));
    }

    /// <summary>All packets of this class that have come.</summary>
    public List<T> Received<T>() where T : NetworkPacket, new()
    {
        short id = new T().m_id;
        lock (received) return [.. received.Where(frame => IdOf(frame) == id).Select(Read<T>)];
    }

    /// <summary>The last packet with this id, byte for byte.</summary>
    public byte[]? LastFrame(PacketId id)
    {
        lock (received) return received.FindLast(frame => IdOf(frame) == (short)id);
    }

    /// <summary>To all clients, in one piece.</summary>
    public void Send(params NetworkPacket[] packets) => Send(Bytes(packets));

    public void Send(byte[] bytes)
    {
        lock (clients)
            foreach (Stream client in clients) client.Write(bytes);
    }

    public void HangUp()
    {
        lock (clients)
        {
            foreach (Stream client in clients) client.Dispose();
            clients.Clear();
        }
    }

    public static byte[] Bytes(params NetworkPacket[] packets)
    {
        PacketSerializer writer = new() { m_data = new ByteBuffer(1024) };
        foreach (NetworkPacket packet in packets) packet.writePacket(writer);
        return writer.m_data.toArray();
    }

    public void Dispose()
    {
        over = true;
        listener.Dispose();
        questions.Dispose();
        HangUp();
    }

    private static short IdOf(byte[] frame) => BinaryPrimitives.ReadInt16BigEndian(frame.AsSpan(4));

    private static T Read<T>(byte[] frame) where T : NetworkPacket, new()
    {
        T packet = new();
        packet.readPacket(new PacketSerializer { m_readData = frame, m_length = frame.Length });
        return packet;
    }

    /// <summary>Gateways are asked on the port behind that of the game, so both must be free.</summary>
    private static (TcpListener, Socket) Listen()
    {
        while (true)
        {
            TcpListener game = new(IPAddress.Loopback, 0);
            game.Start();
            Socket asked = new(AddressFamily.InterNetwork, SocketType.Dgram, ProtocolType.Udp);
            try
            {
                asked.Bind(new IPEndPoint(IPAddress.Loopback, ((IPEndPoint)game.LocalEndpoint).Port + 1));
                return (game, asked);
            }
            catch (Exception e) when (e is SocketException or ArgumentOutOfRangeException)
            {
                game.Dispose();
                asked.Dispose();
            }
        }
    }

    private void Accept() => UntilOver(() =>
    {
        TcpClient client = listener.AcceptTcpClient();
        Work.Thread("peer's client", () => UntilOver(() => Serve(client), once: true));
    });

    /// <summary>Clients may go whenever they like.</summary>
    private void UntilOver(Action action, bool once = false)
    {
        try
        {
            do action();
            while (!over && !once);
        }
        catch (Exception e) when (ThreadedConnection.IsLost(e) || over) { }
    }

    private void Serve(TcpClient client)
    {
        using Stream stream = Open(client);
        lock (clients) clients.Add(stream);
        Interlocked.Increment(ref connections);
        try { Converse(stream); }
        finally { lock (clients) clients.Remove(stream); }
    }

    private void Converse(Stream stream)
    {
        while (true)
        {
            byte[] head = new byte[NetworkPacket.minLen];
            stream.ReadExactly(head);
            byte[] frame = [.. head, .. new byte[BinaryPrimitives.ReadInt32BigEndian(head) - head.Length]];
            stream.ReadExactly(frame, head.Length, frame.Length - head.Length);
            Func<byte[], NetworkPacket[]>? answer;
            lock (received)
            {
                received.Add(frame);
                answer = answers.GetValueOrDefault(IdOf(frame));
            }
            if (answer is null) continue;
            // Only for whoever has asked: the last player's connection may still be closing.
            byte[] bytes = Bytes(answer(frame));
            lock (clients) stream.Write(bytes);
        }
    }

    private Stream Open(TcpClient client)
    {
        if (!Tls) return client.GetStream();
        SslStream stream = new(client.GetStream());
        stream.AuthenticateAsServer(new SslServerAuthenticationOptions { ServerCertificateContext = PeerAuthority.Certificate });
        return stream;
    }
}
