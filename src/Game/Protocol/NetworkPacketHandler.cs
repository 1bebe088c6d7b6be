namespace Game;

/// <summary>Speaks the protocol with the game server.</summary>
public abstract partial class NetworkPacketHandler : Component
{
    public static NetworkPacketHandler? instance { get; private protected set; }

    public long userId { get; set; }
    public string userNick { get; set; } = "";
    public bool saveReceived { get; set; }
    public InternetAccessFlags internetAccessFlags { get; set; }
    public CustomTimeoutList customTimeoutList { get; } = new();

    /// <summary>From any thread.</summary>
    public void addMessage(NetworkMessageType type, long data) => NotYet.Say();
    public void AddInternetAccessFlags(InternetAccessFlags flags) => NotYet.Say();
    public void startCheckingLoadBalancer() => NotYet.Say();
    public void startConnecting() => NotYet.Say();
    public void applicationResumed() => NotYet.Say();
    public virtual void disconnect() => NotYet.Say();
    /// <summary>Forgets the session with the server.</summary>
    public virtual void reset() => NotYet.Say();
    public virtual void setNewServer(string ip4, ushort port4, string ip6, ushort port6) => NotYet.Say();
    public bool needToUpdate => NotYet.Answer(false);
    public bool isLoggedIn => NotYet.Answer(false);
    public bool canSendPackets => NotYet.Answer(false);
    public bool flushData() => NotYet.Answer(false);

    public bool sendPing(long ticks, PingFinishedHandler? finished, bool atLeastOneSecond) => NotYet.Answer(false);
    public long getTicksServer() => NotYet.Answer<long>(default);
    public int GetServerTimeInIntFormatMinusEpoch() => NotYet.Answer(0);
    public float elapsedSinceServerTicks(long ticks) => NotYet.Answer(0f);

    public bool sendGetHighscores(bool friendsOnly, bool resolveFirst) => NotYet.Answer(false);
    public bool sendAddHighscore(int score) => NotYet.Answer(false);
    public bool sendChangeNick(string nick) => NotYet.Answer(false);
    public bool canTryToClaimPromoCode() => NotYet.Answer(false);
    public bool tryClaimPromoCode(string code) => NotYet.Answer(false);
    public bool IsEuropeanUnionCountry(string code) => NotYet.Answer(false);
}
