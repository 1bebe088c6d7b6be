namespace Game;

/// <summary>
/// Speaks the protocol with the game server. Packets and messages arrive on the network's threads and are handled on the main one.
/// </summary>
public abstract partial class NetworkPacketHandler : Component
{
    /// <summary>The first id of an account; a lower one says that there is none.</summary>
    public const long VALID_USERID = 10;

    public static NetworkPacketHandler? instance { get; private protected set; }

    public long userId { get; set; }
    public string userNick { get; set; } = "";
    /// <summary>Made by the client for a new account.</summary>
    public string userPassword { get; set; } = "";
    public bool saveReceived { get; set; }
    public bool clientConfigsRequested { get; set; }
    public bool clientConfigsReceived { get; set; }
    public bool clientConfigsApplied { get; set; }
    public InternetAccessFlags internetAccessFlags { get; set; }
    public CustomTimeoutList customTimeoutList { get; } = new();

    /// <summary>The server speaks a newer version than this game.</summary>
    public bool needToUpdate => NotYet.Answer(false);
    public bool canSendPackets => NotYet.Answer(false);
    /// <summary>The server's configurations have arrived as well.</summary>
    public bool isLoggedIn => NotYet.Answer(false);

    public void startCheckingLoadBalancer() => NotYet.Say();
    public void startConnecting() => NotYet.Say();
    public void applicationResumed() => NotYet.Say();
    public virtual void disconnect() => NotYet.Say();
    /// <summary>Gives the client the next gateway to connect to; false when none is known.</summary>
    public virtual bool setNewServer() => NotYet.Answer(false);
    public void AddInternetAccessFlags(InternetAccessFlags flags) => NotYet.Say();

    // What the game's handler calls from its own callbacks.
    protected void initHandler() => NotYet.Say();
    protected void createGatewayList() => NotYet.Say();
    protected void updateHandler() => NotYet.Say();
    protected void resetState() => NotYet.Say();
}
