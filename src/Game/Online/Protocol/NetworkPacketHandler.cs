namespace Game;

/// <summary>
/// Speaks the protocol with the game server. Packets and messages arrive on the network's threads and are handled on the main one.
/// This part knows how far the session with the server is.
/// </summary>
/// <remarks>
/// Configs: keeps what the server has configured.<br/>
/// Friends: finds the player's friends among the server's users.<br/>
/// Game: what the game supplies.<br/>
/// Large: puts payloads together that came in pieces.<br/>
/// Messages: hears from the transport how the connection is.<br/>
/// Packets: reads, hands out and sends packets.<br/>
/// Requests: asks for scores, and keeps which requests wait for an answer.<br/>
/// Time: pings, and the server's clock.<br/>
/// </remarks>
public abstract partial class NetworkPacketHandler : Component
{
    /// <summary>The first id of an account; a lower one says that there is none.</summary>
    public const long VALID_USERID = 10;

    private GatewaySelector? gateways;

    public static NetworkPacketHandler? instance { get; private protected set; }

    public long userId { get; set; }
    public string userNick { get; set; } = "";
    /// <summary>Made by the client for a new account.</summary>
    public string userPassword { get; set; } = "";
    public long facebookId { get; set; }
    public long googleId { get; set; }
    /// <summary>Where the player is, as far as the server can tell by his address.</summary>
    public string isoCountryCode { get; set; } = "";
    /// <summary>The token of this connection, from the server.</summary>
    public long sessionToken { get; set; }
    /// <summary>The version of the protocol that the server speaks.</summary>
    public short server_version { get; set; }
    /// <summary>The version that a gateway has asked for; 0 for none.</summary>
    public short server_versionLast { get; private set; }

    /// <summary>The connection can be used, and the login may run.</summary>
    public bool encrypted { get; private set; }
    /// <summary>The player's save has come, which ends the login.</summary>
    public bool saveReceived { get; set; }
    public bool clientConfigsRequested { get; set; }
    public bool clientConfigsReceived { get; set; }
    public bool clientConfigsApplied { get; set; }
    public InternetAccessFlags internetAccessFlags { get; set; }
    public CustomTimeoutList customTimeoutList { get; } = new();

    /// <summary>The search for gateways, made on the first call.</summary>
    public GatewaySelector gatewayList => gateways ??= createGatewayList();
    public NetworkGeneralEvents generalEvents { get; private set; } = null!;
    /// <summary>The search for a login's puzzle, while it runs.</summary>
    public LoginPuzzleSolver? puzzleSolver { get; set; }
    public bool canSendPackets => encrypted && saveReceived && NetworkClient.instance.Live()?.connected == true;

    private static NetworkClient Client => NetworkClient.instance!;

    public void startCheckingLoadBalancer()
    {
        gatewayList.startCheckingLoadBalancer();
        server_versionLast = 0;
    }

    public void startConnecting() => gatewayList.startDnsLookup(gatewayList.currentDnsHost, isTestGateway: false);

    public void applicationResumed()
    {
        gatewayList.resetDnsRetry();
        startCheckingLoadBalancer();
    }

    public virtual void disconnect()
    {
        encrypted = false;
        NetworkClient.instance.Live()?.shutdownSocket(ConnectionState.Disconnected);
    }

    /// <summary>Gives the client the next gateway to connect to; false when none is known.</summary>
    public virtual bool setNewServer()
    {
        GatewayEntry? gateway = gatewayList.getNextGateway(networkVersion);
        if (gateway is null)
        {
            Client.tried_ipv4 = Client.tried_ipv6 = 0;
            if (gatewayList.loadBalancer is null) gatewayList.startCheckingLoadBalancer();
            gateway = gatewayList.getNextGateway(networkVersion);
        }
        if (gateway is null) return false;
        Client.setNewServer(gateway.ip4, (ushort)gateway.port4, gateway.ip6, (ushort)gateway.port6);
        return true;
    }

    public void AddInternetAccessFlags(InternetAccessFlags flags)
    {
        bool isNew = (flags & ~internetAccessFlags) != 0;
        internetAccessFlags |= flags;
        if (isNew) GameLog.Write(this, GameLogLevel.DLevel3, "GotInternetAccess " + internetAccessFlags);
        SettingsBase.instance.Live()?.GotInternetAccess(flags, internetAccessFlags);
    }

    // What the game's handler calls from its own callbacks.
    protected void initHandler()
    {
        instance = this;
        generalEvents = new NetworkGeneralEvents(this);
        packetInfos[(int)PacketId.ResolveSomeId].handlerAfter = generalEvents.onFriendIdsResolved;
    }

    protected void updateHandler()
    {
        serverTime_accumulator += Time.UnscaledDelta;
        UpdateGateways();
        processMessages();
        if (customTimeoutList.updateTimeouts(MainBase.unscaledDeltaTime)) disconnect();
        if (puzzleSolver?.Poll() == true) generalEvents.onPuzzleSolved();
        updateSomeIdResolve();
        processPackets();
    }

    /// <summary>Forgets what was known of the session.</summary>
    protected void resetState()
    {
        server_version = 0;
        userId = sessionToken = facebookId = googleId = 0;
        saveReceived = encrypted = clientConfigsRequested = clientConfigsReceived = false;
        largePacketBuffer = null;
        sendBuffer.reset();
        customTimeoutList.clearTimeouts();
        pendingPings.Clear();
        packets.Clear();
        ResetRequests();
        if (NetworkClient.instance != null) Client.tried_ipv4 = Client.tried_ipv6 = 0;
        gatewayList.listGatewaysTried.Clear();
        gatewayList.ClearTried();
        if (puzzleSolver is not null) puzzleSolver.keepalive = false;
        puzzleSolver = null;
    }

    protected override void OnDestroy() => gateways?.stopCheckingLoadBalancer();

    private GatewaySelector createGatewayList()
    {
        GatewaySelector made = new(networkVersion, Client.hostDNS, Client.hostGamePort);
        if (Settings.Features.Live() is not FeatureOnOff features) return made;
        GeneralAssetsSettings addresses = SettingsBase.instance!.generalAssetsSettings;
        if (features.officeServerTest)
        {
            made.overrideDns = addresses.officeTestServerDns;
            GatewaySelector.alternatePortUdp = 123;
            Client.certCheck_RemoteCertificateChainErrors = false;
        }
        if (features.lanNetworking)
        {
            made.overrideLanDns = addresses.officeTestServerLanIp;
            Client.certCheck_IgnoreAllErrors = true;
        }
        return made;
    }

    private void UpdateGateways()
    {
        gatewayList.update();
        if (gatewayList.listEvents.Count == 0) return;
        bool connectLater = false;
        foreach (GatewayEvent happened in gatewayList.listEvents)
            switch (happened)
            {
                case GatewayEvent.FirstPingReceived when Client.onHold:
                    connectLater = true;
                    break;
                case GatewayEvent.FirstPingReceived:
                    Client.startCheckingNetwork();
                    break;
                case GatewayEvent.UpdateRequired:
                    server_versionLast = (short)(networkVersion + 1);
                    gatewayList.logGatewayList();
                    addMessage(NetworkMessageType.UpdateRequired, server_versionLast);
                    break;
                case GatewayEvent.AllPingsReceived:
                    gatewayList.logGatewayList();
                    break;
            }
        gatewayList.listEvents.Clear();
        if (connectLater) gatewayList.listEvents.Add(GatewayEvent.FirstPingReceived);
    }
}
