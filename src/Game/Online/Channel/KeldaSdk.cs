namespace Game;

/// <summary>
/// The one way to the channel that publishes the game: adverts, login, reports. Where there is none, as on a desktop, it answers so
/// that the game goes on: a video counts as watched, a login as done, and no other advert is to be had.
/// </summary>
/// <remarks>
/// Adverts: videos that pay, pictures and banners.<br/>
/// Player: login, gift codes, and leaving the game.<br/>
/// Reports: events for the channel, with the player's consent.<br/>
/// </remarks>
public sealed partial class KeldaSdk : Component
{
    private static KeldaSdk? _instance;

    private IQuilSdk? quilSdk;
    private ZizUdo? zizUdo;
    private KeldaSdkToast? toast;

    /// <summary>Made on first use.</summary>
    public static KeldaSdk Instance
    {
        get
        {
            if (_instance != null) return _instance;
            Node node = new("KeldaSdk") { Persistent = true };
            _instance = node.Add<KeldaSdk>();
            _instance.toast = KeldaSdkToast.CreateInstance();
            if (_instance.toast != null) _instance.toast.Node.Persistent = true;
            if (AppConfig.SDK_ON && App.Platform == AppPlatform.Android)
                _instance.Connect(new QuilSdkInstance(AppConfig.SDK_ON), new KeldaSdkGiftResult());
            return _instance;
        }
    }

    /// <summary>The other side of the channel has stopped the game, or lets it go on. Nothing in the game listens yet.</summary>
    public static event Action<bool>? OnIOSPauseGameEvent;
    public static void InvokeIOSPauseEvent(bool paused) => OnIOSPauseGameEvent?.Invoke(paused);

    internal const string LogMark = "@@##keldasdk:";

    public static bool LOG_MODE { get; set; }
    public static void Log(string text)
    {
        if (LOG_MODE) Engine.Log.Info(LogMark + text);
    }
    public int Channel => AppConfig.CHANNEL;
    /// <summary>Has no effect: whoever calls it has made the instance.</summary>
    public void Build() { }

    /// <summary>Asks a platform's own channel from now on.</summary>
    internal void Connect(IQuilSdk platform, IOnGiftResult giftResult)
    {
        quilSdk = platform;
        platform.InitializeSdk(OnRewardVideoCallBack, giftResult);
        zizUdo = new ZizUdo(platform);
    }
}
