namespace Game;

/// <summary>Runs the login, from the first word on a new connection, and handles the answers that concern the session.</summary>
public sealed partial class NetworkGeneralEvents(NetworkPacketHandler ph)
{
    internal NetworkPacketHandler ph { get; } = ph;

    /// <summary>The first word on a new connection.</summary>
    public void sendVersion() => NotYet.Say();
    public void onPuzzleSolved() => NotYet.Say();

    public void onVersionReply(VersionPacket reply) => NotYet.Say();
    public void handlePacket_LoginClient(LoginClientPacket reply) => NotYet.Say();
    public void handlePacket_InfoValue(InfoValuePacket reply) => NotYet.Say();
    public void handlePacket_SomeLogin(SomeLoginPacket reply) => NotYet.Say();
    public void handlePacket_ResolveSomeId(ResolveSomeIdPacket reply) => NotYet.Say();
    public void handlePacket_GDPRRequest(GdprRequestPacket reply) => NotYet.Say();
    public void onFriendIdsResolved(NetworkPacket reply) => NotYet.Say();
}
