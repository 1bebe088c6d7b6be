/*
 * Forwards the game's requests to SdkCallbackEvents, the shared table of the channel's calls.
 * Login and the adverts that may be missing are checked first, and a request that fails its check
 * ends without an answer. The phone replies later through SdkCallback, which the Instance getter
 * creates along with this component. Login state is kept there, while the user's id is stored
 * here.
 */
namespace Game;

/// <summary>Asks the publisher's channel, after a look at whether it can answer. Answers come through <see cref="SdkCallback"/>.</summary>
public sealed partial class SDKManager : Component, IClientEventListener
{
    private static SDKManager? instance;

    /// <summary>Made on first use, together with the receiver of its answers.</summary>
    public static SDKManager Instance
    {
        get
        {
            if (instance != null) return instance;
            instance = new Node("SDKManager") { Persistent = true }.Add<SDKManager>();
            // Read only for its side effect: the getter finds or makes the receiver, which has to
            // exist before the first request can be answered.
            _ = SdkCallback.InitCallback;
            return instance;
        }
    }

    /// <summary>The user of the last login.</summary>
    public string GetUid { get; set; } = "";

    private static SdkCallbackEvents Channel => SdkCallbackEvents.Instance;

    public void Login()
    {
        // A player who is logged in gets only a log line. No login event follows, so callers must
        // not count on one.
        if (SdkCallback.InitCallback.IsLogin) Log.Info("玩家已经登录");
        else Channel.Login();
    }

    public void Logout() => Channel.Logout();
    public void switchAccount() => Channel.SwitchAccount();

    public void ShowBanner(string place) => Channel.ShowBanner(place);
    public void HidenBanner() => Channel.HideBanner();
    public bool IsInterFlag() => Channel.GetIntersFlag();
    public void ShowInters()
    {
        // Asked again at the moment of showing, so callers may skip IsInterFlag themselves.
        if (IsInterFlag()) Channel.ShowInters();
    }

    public bool IsVideoFlag() => Channel.GetVideoFlag();
    public void ShowReward()
    {
        // This check comes before the dispatch, so that listeners are not told of a departure when
        // there is no video.
        if (!IsVideoFlag()) return;
        // Dispatch runs the listeners before it returns, so they have finished by the time the
        // video is asked for.
        ClientEventRegistry.Instance.Dispatch(ClientEvent.ReturnGame, []);
        Channel.ShowVideo();
    }

    public void ShowHiddenVideo()
    {
        // Same order as in ShowReward, but with the hidden video's own flag: a ready reward video
        // does not count here.
        if (!Channel.GetHiddenVideoFlag()) return;
        ClientEventRegistry.Instance.Dispatch(ClientEvent.ReturnGame, []);
        Channel.ShowHiddenVideo();
    }

    public void ShowBigNative()
    {
        if (Channel.GetBigNativeFlag()) Channel.ShowBigNative();
    }

    public void Exit() => Channel.Exit();
    public void GetGift(string giftCode) => Channel.Gift(giftCode);

    public void QueryGameDate(string version) => Channel.QueryGameData(version);
    public void setGameArchive(string key, string value) => Channel.SetGameArchive(key, value);
    public void getGameArchive(string key) => Channel.GetGameArchive(key);
    public void ClearGameArchive(string key) => Channel.ClearGameArchive(key);
    /// <summary>
    /// Null and empty text are both sent as "default", so the channel does not get an empty
    /// request.
    /// </summary>
    public void getBlockedWords(string? text) => Channel.GetBlockedWords(string.IsNullOrEmpty(text) ? "default" : text);

    public int requestChannelValue() => Channel.RequestChannelValue();
    public void setUserProperty(string properties) => Channel.SetUserProperty(properties);
    public void UmCustomEvent(string text) => Channel.UmCustomEvent(text);
    public void UmCustomEvents(string name, string value) => Channel.UmCustomEvents(name, value);
    public void SelectmutualPush(int number) => Channel.SelectMutualPush(number);

    /// <summary>Has no effect: the manager has nothing to do when a video takes the player away.</summary>
    public void OnClientEventHandler(ClientEvent clientEvent, object[] arguments) { }

    protected override void OnStart() => ClientEventRegistry.Instance.AddListener(ClientEvent.ReturnGame, this);
    protected override void OnDestroy() => ClientEventRegistry.Instance.RemoveListener(ClientEvent.ReturnGame, this);

    protected override void OnFrame()
    {
        // On other platforms Escape and Home do nothing here.
        if (App.Platform != AppPlatform.Android) return;
        if (Input.Down(Key.Escape)) Exit();
        if (Input.Down(Key.Home)) Exit();
    }
}
