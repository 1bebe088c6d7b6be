// Nothing in the game calls these yet.
namespace Game;

public sealed partial class PacketHandler
{
    // Each answers whether the packet has gone out. Without a flush it leaves with the next one.
    public bool sendPacket_SaveChanges(SaveChangesPacket packet, bool flush) => SendWhenLoggedIn(packet, flush);
    public bool sendPacket_SaveDataItems(SaveDataItemsPacket packet, bool flush) => SendWhenLoggedIn(packet, flush);
    public bool sendPacket_BossPassed(BossPassedPacket packet, bool flush) => SendWhenLoggedIn(packet, flush);
    public bool sendPacket_GetBossDifficulty(BossDifficultyRequestPacket packet, bool flush) => SendWhenLoggedIn(packet, flush);

    /// <summary>The step reached on the way to a full login, from 1 to 10.</summary>
    public int connectingToServerProgress =>
        clientConfigsReceived ? 10 : clientConfigsRequested ? 9 : saveReceived ? 8
        : startupDebug_firstPacketReceived ? 7 : startupDebug_handshakeStarted ? 5 : ConnectingProgress;

    private int ConnectingProgress
    {
        get
        {
            GatewaySelector gateways = gatewayList;
            bool isAsking = gateways.loadBalancer is not null;
            if ((gateways.loadBalancerDone || !isAsking) && NetworkClient.instance!.checkingNetworkStatus) return 4;
            if (isAsking && gateways is { dnsLookup: null, dnsLookupLastAttempt: >= 1 }) return 3;
            return gateways.ticksLastDnsLookupOk != 0 ? 2 : 1;
        }
    }

    public ResolvedAccount? getFriend(long accountId, SomeNetwork network) =>
        network == SomeNetwork.Facebook && dictDatabaseIdToFacebookId.TryGetValue(accountId, out string? id)
            ? dictSomeIdToFacebookFriend.GetValueOrDefault(id) : null;
}
