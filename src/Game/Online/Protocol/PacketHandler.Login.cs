namespace Game;

/// <summary>This part keeps the player's account, and tells him when the server asks for a newer game.</summary>
public sealed partial class PacketHandler
{
    private const float SecondsOfMaintenance = 5;

    // Told once the player is in the menu.
    private bool updateIsAnnounced;
    private float maintenancePause;

    private static AccountRow Account => MainBase.account;

    public override long getMainAccountId() => Account.accountId;
    public override string getMainAccountPass() => Account.password;

    public override void registerOk(LoginClientPacket packet)
    {
        Account.accountId = userId;
        Account.name = userNick;
        Account.password = userPassword;
        DatabaseBase._instance!.saveNewAccountId(MainBase.UserDataInstance);
    }

    public override void loginOk(LoginClientPacket packet) => AddInternetAccessFlags(InternetAccessFlags.Login);

    /// <summary>The next connection registers anew. Until then the player's progress stays under the id that is stored.</summary>
    public override void loginFailed_wrongPass(LoginClientPacket packet)
    {
        Account.password = "";
        Account.accountId = 1;
    }

    /// <summary>Looks for the server anew after a while; the player notices nothing.</summary>
    public override void serverInMaintenanceMode(LoginClientPacket packet)
    {
        NetworkClient.instance!.stopCheckingNetwork();
        disconnect();
        maintenancePause = SecondsOfMaintenance;
    }

    /// <summary>Without a pause all clients together would keep the server busy.</summary>
    private void WaitForMaintenance()
    {
        if (maintenancePause <= 0) return;
        maintenancePause -= MainBase.unscaledDeltaTime;
        if (maintenancePause <= 0) startCheckingLoadBalancer();
    }

    protected override void onNetworkMessages(List<QueuedMessage> messages)
    {
        foreach (QueuedMessage message in messages)
            if (message.myType == NetworkMessageType.UpdateRequired) updateIsAnnounced = true;
            else if (message.myType == NetworkMessageType.ConnectOkStartHandshake) startupDebug_handshakeStarted = true;
    }

    private void AnnounceUpdate()
    {
        updateIsAnnounced = false;
        ProgressScreens.TellUpdate(forced: ResLoad.instance!.GeneralConfigs.IsFlagEnabled(GeneralConfigFlags.ForcedUpdate));
    }
}
