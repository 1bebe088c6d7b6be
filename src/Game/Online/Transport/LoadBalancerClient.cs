namespace Game;

/// <summary>Gets the gateways of an answer, or none at all, and the question, on the thread that has received the answer.</summary>
public delegate void GatewayListCallback(List<GatewayEntry>? gateways, GatewayRequest request);

/// <summary>Asks load balancers for the gateways there are, and gateways how far away they are. This part asks.</summary>
public sealed partial class LoadBalancerClient
{
    /// <summary>The length of a ping, and of its answer.</summary>
    public const int bytesNeededForPing = 8;

    private const long Overdue = 22_000_000, OverdueInFuture = 22_010_000;

    private readonly List<GatewayRequest> listWaiting = new(4);

    /// <summary>The newest callback gets all lists.</summary>
    internal GatewayListCallback? replyCallback { get; set; }

    public LoadBalancerClient()
    {
        instance = this;
        done = false;
        ticksLastTry = ticksLastReceive = 0;
    }

    /// <summary>The newest client, while gateways are looked for: answers go to it.</summary>
    public static LoadBalancerClient? instance { get; set; }
    /// <summary>Rounds of questions that found nothing since the last login.</summary>
    public static int numLoops { get; set; }
    /// <summary>The number of the round of questions; answers to others don't count.</summary>
    public static int currentId { get; set; }
    /// <summary>A list has been accepted; others don't count.</summary>
    public static bool done { get; set; }
    // In ticks; 0 for never.
    public static long ticksLastTry { get; set; }
    public static long ticksLastReceive { get; private set; }

    /// <summary>How long an answer is waited for.</summary>
    public static int timeoutMillis { get; internal set; } = 2000;
    /// <summary>For development: so many of a hundred datagrams are lost.</summary>
    public static int simulatePacketLoss { get; set; }

    // The selector's notes on the round.
    public bool waitingForData { get; set; }
    public bool waitingForDataAlternatePorts { get; set; }
    public int numSent { get; set; }
    /// <summary>Gateways are pinged, not asked for lists.</summary>
    public bool pingSweep { get; set; }

    /// <summary>Guards the counts of pings and what gateways know of them.</summary>
    public Lock lock_ping { get; } = new();
    public int pingsSent { get; set; }
    public int pingsReceived { get; set; }

    public int CountWaiting
    {
        get { lock (listWaiting) return listWaiting.Count; }
    }

    /// <summary>Pings the gateway; without one the address is asked for a list.</summary>
    public void sendRequest(string ip, ushort port, GatewayListCallback callback, bool isTestGateway, int id, GatewayEntry? pingGateway)
    {
        if (pingGateway is null)
            GameLog.Write(this, GameLogLevel.DNetwork, $"try get lb data from {ip} port {port} count waiting {CountWaiting} id {id}");
        replyCallback = callback;
        ticksLastTry = Tools.getTicks();
        GatewayRequest request = new(ip, port) { isTestGateway = isTestGateway, id = id, pingGateway = pingGateway };
        request.startThread();
        lock (listWaiting) listWaiting.Add(request);
    }

    /// <summary>Forgets requests that are over, and ends those that are overdue.</summary>
    public void update()
    {
        lock (listWaiting)
        {
            long now = Tools.getTicks();
            for (int i = listWaiting.Count - 1; i >= 0; i--)
            {
                GatewayRequest request = listWaiting[i];
                long elapsed = request.ticksStart == 0 ? 0 : now - request.ticksStart;
                // The clock may have been set back.
                if (request.threadAlive && elapsed is < Overdue and > -OverdueInFuture) continue;
                request.close();
                listWaiting.RemoveAt(i);
            }
        }
    }

    /// <summary>Nobody waits for answers any more.</summary>
    public void close()
    {
        lock (listWaiting)
        {
            foreach (GatewayRequest request in listWaiting) request.close();
            listWaiting.Clear();
        }
    }

    internal void CountPing(int id)
    {
        lock (lock_ping)
            if (id == currentId) pingsSent++;
    }

    internal static bool LosePacket() => simulatePacketLoss > 0 && Random.Shared.Next(99) < simulatePacketLoss;
}
