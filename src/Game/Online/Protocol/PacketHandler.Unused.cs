// Nothing in the game calls these yet.
namespace Game;

public sealed partial class PacketHandler
{
    public bool sendPacket_SaveChanges(SaveChangesPacket packet, bool flush) => SendWhenLoggedIn(packet, flush);
    public bool sendPacket_SaveDataItems(SaveDataItemsPacket packet, bool flush) => SendWhenLoggedIn(packet, flush);
    public bool sendPacket_BossPassed(BossPassedPacket packet, bool flush) => SendWhenLoggedIn(packet, flush);
    public bool sendPacket_GetBossDifficulty(BossDifficultyRequestPacket packet, bool flush) => SendWhenLoggedIn(packet, flush);

    /// <summary>The step reached on the way to a full login, from 1 to 10.</summary>
    public int connectingToServerProgress =>
        clientConfigsReceived ? 10 : clientConfigsRequested ? 9 : saveReceived ? 8
        : startupDebug_firstPacketReceived ? 7 : startupDebug_handshakeStarted ? 5 : ConnectingProgress;

    public ResolvedAccount? getFriend(long accountId, SomeNetwork network) =>
        network == SomeNetwork.Facebook && dictDatabaseIdToFacebookId.TryGetValue(accountId, out string? id)
            ? dictSomeIdToFacebookFriend.GetValueOrDefault(id) : null;
}
