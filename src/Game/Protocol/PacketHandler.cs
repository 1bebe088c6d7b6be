/*
 * Ties the protocol handler to this game: it supplies the version, project id and account that
 * identify the client, and passes the component's callbacks on to the base class. OnCreate
 * publishes the instance and sets the handler up, OnStart begins the load balancer check or quits,
 * and OnFrame then drives the updates.
 */
namespace Game;

/// <summary>What the protocol means for this game.</summary>
public sealed partial class PacketHandler : NetworkPacketHandler
{
    public const short NETWORK_VERSION = 25;
    public const int ProjectUniqueId = 1669593195;

    /// <summary>
    /// Hides the base property of the same name, which has its own storage; OnCreate assigns this
    /// one.
    /// </summary>
    public new static PacketHandler? instance { get; private set; }

    public override short networkVersion => NETWORK_VERSION;
    public override long getProjectUniqueId() => ProjectUniqueId;
    /// <summary>
    /// Read from the account at each call, as is the password, so a changed account shows at the
    /// next call.
    /// </summary>
    public override long getMainAccountId() => MainBase.account.accountId;
    public override string getMainAccountPass() => MainBase.account.password;
    /// <summary>
    /// The member's name is the key, so BossValues gives "BossValues" and renaming a member changes
    /// its key.
    /// </summary>
    public override string clientConfigTypeToString(ClientConfigType type) => type.ToString();

    /// <summary>The step reached on the way to a full login, from 1 to 10.</summary>
    public int connectingToServerProgress => NotYet.Answer(0);
    /// <summary>Without a flush it leaves with the next packet.</summary>
    public bool sendPacket_SaveData(SaveDataTamoPacket packet, bool flush) => NotYet.Answer(false);

    protected override void OnCreate()
    {
        // Set before initHandler, so that code reached from there already finds the instance.
        instance = this;
        initHandler();
    }

    protected override void OnStart()
    {
        // Any value but 2 ends in quit, and the load balancer check is not started.
        if (NetworkClient.GeneralAssets_NetworkClientChanges_2 == 2) startCheckingLoadBalancer();
        else MainBase.quit("pull general assets");
    }

    protected override void OnFrame() => updateHandler();

    public override void reset() => resetState();
    protected override void onNetworkMessages(List<QueuedMessage> messages) => NotYet.Say();
    public override void registerOk(LoginClientPacket packet) => NotYet.Say();
    public override void loginOk(LoginClientPacket packet) => NotYet.Say();
    public override void loginFailed_wrongPass(LoginClientPacket packet) => NotYet.Say();
    public override void serverInMaintenanceMode(LoginClientPacket packet) => NotYet.Say();
    public override void ApplyAllClientConfigs() => NotYet.Say();
    protected override void _applyClientConfig(ClientConfigRow config) => NotYet.Say();
}
