namespace Game;

/// <summary>What the protocol means for this game.</summary>
/// <remarks>
/// Configs: lets the server's configurations change the game.<br/>
/// Login: the player's account, maintenance, and newer versions of the game.<br/>
/// Saves: exchanges the player's progress with the server.<br/>
/// </remarks>
public sealed partial class PacketHandler : NetworkPacketHandler
{
    public const short NETWORK_VERSION = 25;
    public const int ProjectUniqueId = 1669593195;

    // Steps for connectingToServerProgress; once set, they stay.
    private bool startupDebug_handshakeStarted, startupDebug_firstPacketReceived;

    public new static PacketHandler? instance { get; private set; }

    public override short networkVersion => NETWORK_VERSION;
    public override long getProjectUniqueId() => ProjectUniqueId;
    public override string clientConfigTypeToString(ClientConfigType type) => type.ToString();

    /// <summary>What the server's saves and configurations do to this game.</summary>
    internal SaveDataPacketBuilder events { get; } = new();

    private static GameState State => Main.instance!.RuntimeStatisticsValues.GameState;

    protected override void OnCreate()
    {
        instance = this;
        initHandler();
        packetInfos[(int)PacketId.Version].handlerAfter = _ => startupDebug_firstPacketReceived = true;
        packetInfos[(int)PacketId.SaveDataTamo].handlerBefore = handlePacketBefore_saveData;
    }

    protected override void OnStart()
    {
        if (NetworkClient.GeneralAssets_NetworkClientChanges_2 == 2) startCheckingLoadBalancer();
        else MainBase.quit("pull general assets");
    }

    protected override void OnFrame()
    {
        updateHandler();
        WaitForMaintenance();
        if (clientConfigsReceived && !clientConfigsApplied) ApplyNewConfigs();
        else if (updateIsAnnounced && State == GameState.MainMenu) AnnounceUpdate();
        if (events.unhandledSaveData is not null) TakeOverSave();
    }

    public override void reset() => resetState();
}
