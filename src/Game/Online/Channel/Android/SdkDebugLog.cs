/*
 * Answers for the channel wherever SdkCallbackEvents.Instance finds a platform other than Android.
 * Login and Logout flip the shared SdkCallback.InitCallback.IsLogin themselves; Show turns several
 * advert requests into client events; the rest end in a log line, apart from ReportEvent, which
 * throws. The flags answer true at once, so a caller that checks first goes on to its request.
 * None of the inherited handlers is invoked here, so code that waits for OnLoginSuccess or
 * OnRewardVideo hears nothing from this class.
 */
namespace Game;

/// <summary>
/// A channel without a phone: it writes down what it is asked and lets <see cref="ADManager"/> show the adverts. No answer comes later.
/// </summary>
public sealed class SdkDebugLog : SdkCallbackEvents
{
    public override void Login()
    {
        // Set right here because no message from a phone will follow; LoginPanel and FirstIn read
        // it to decide whether a login may be asked for.
        SdkCallback.InitCallback.IsLogin = true;
        Log.Info("登录/Login");
    }

    public override void SwitchAccount() => Log.Info("切换账号/SwitchAccount");

    public override void Logout()
    {
        SdkCallback.InitCallback.IsLogin = false;
        Log.Info("登出/Logout");
    }

    public override void ShowBanner(string place) => Show(ClientEvent.ShowBanner, "显示横幅/ShowBanner:" + place);
    public override void HideBanner() => Show(ClientEvent.HideBanner, "关闭横幅/HideBanner");
    public override void ShowSplash() => Log.Info("显示闪屏/ShowSplash");
    public override bool GetIntersFlag() => true;
    public override void ShowInters() => Show(ClientEvent.ShowInter, "播放插屏广告/Play InterstitialAd  ads");
    public override bool GetVideoFlag() => true;
    public override void ShowVideo() => Show(ClientEvent.ShowVideo, "播放激励视频广告/Play RewardVideo ads");
    public override bool GetBigNativeFlag() => true;
    public override void ShowBigNative() => Show(ClientEvent.ShowBigNative, "播放大图广告/showBigNative");
    /// <summary>
    /// Only logged: unlike HideBanner, it dispatches no event.
    /// </summary>
    public override void HideBigNative() => Log.Info("关闭大图广告/hideBigNative");
    public override void CheckBigNative() => Log.Info("点击大图广告/checkBigNative");
    public override bool GetHiddenVideoFlag() => true;
    public override void ShowHiddenVideo() => Log.Info("特殊激励视频/Show Hidden Video");

    public override void Gift(string giftCode) => Log.Info("兑换礼品/Gift：" + giftCode);
    public override bool IsSupportExit() => true;
    public override void Exit() => Log.Info("退出/Exit");

    public override void QueryGameData(string version) => Log.Info("查询游戏数据/queryGameData：" + version);
    public override void SetGameArchive(string key, string value) => Log.Info("游戏存档/Game save");
    public override void GetGameArchive(string key) => Log.Info("游戏读档/Game loading");
    public override void ClearGameArchive(string key) => Log.Info("清理存档/Clear Game Archive");

    public override void OpenMoment() => Log.Info("打开论坛/Openforum");
    public override void OpenMoreGame() => Log.Info("打开更多游戏/OpenMoreGame");
    public override void UmCustomEvent(string text) => Log.Info("打点调用/UmCustomEvent");
    public override void UmCustomEvents(string name, string value) => Log.Info("多参数自定义打点/UmCustomEvents");
    public override void UmRegisterEvent(string text) => Log.Info("注册打点/RegisterEven");
    public override void GetBlockedWords(string text) => Log.Info("敏感词检测/get Blocked Words");

    public override int RequestChannelValue()
    {
        Log.Info("渠道号/request Channel Value");
        return 0;
    }

    public override void ShowFloatIcon(float x, float y) => Log.Info("显示图标/Show Float Icon");
    public override void HideFloatIcon() => Log.Info("关闭图标/Hide Float Icon");
    /// <summary>
    /// Throws where the other requests log, so a caller that reaches it off Android is interrupted.
    /// </summary>
    public override void ReportEvent(string report) => throw new NotImplementedException("Reports need a phone.");
    public override void SelectMutualPush(int number) => Log.Info("游戏互推/Select mutual Push");
    public override void SetUserProperty(string properties) => Log.Info("设置用户属性:/setUserProperty");

    /// <summary>
    /// The event goes out with an empty argument list, before the line is logged. The place given
    /// to ShowBanner therefore reaches the log but not the listeners.
    /// </summary>
    private static void Show(ClientEvent advert, string line)
    {
        ClientEventRegistry.Instance.Dispatch(advert, []);
        Log.Info(line);
    }
}
