/*
 * Binds the buttons of a demonstration panel to the adverts. Requests to show or hide go through
 * SDKManager, while the flag buttons ask the channel directly and drop its answer. Both video
 * buttons first put TellResult into the channel's one OnRewardVideo slot, so the outcome ends in
 * the log.
 */
namespace Game;

public sealed class AdsPanel : Component
{
    public Button ShowBannerAD = null!;
    public Button HideBannerAD = null!;
    public Button GetInterFlag = null!;
    public Button ShowInterAD = null!;
    public Button GetRewardADFlag = null!;
    public Button ShowRewardAD = null!;
    public Button GetBigNativeAD = null!;
    public Button ShowBigNativeAD = null!;
    public Button GetHiddenVideoFlag = null!;
    public Button ShowHiddenVideo = null!;

    private static SdkCallbackEvents Channel => SdkCallbackEvents.Instance;

    /// <summary>
    /// Only "1" is logged as a video played to its end; any other text counts as failure. MainPanel
    /// uses it, too.
    /// </summary>
    internal static void TellResult(string code) => Log.Info(code == "1" ? "激励视频播放成功" : "激励视频播放失败");

    protected override void OnStart()
    {
        ShowBannerAD.Clicked += () => SDKManager.Instance.ShowBanner("0");
        HideBannerAD.Clicked += () => SDKManager.Instance.HidenBanner();
        GetInterFlag.Clicked += () => Channel.GetIntersFlag();
        ShowInterAD.Clicked += () => SDKManager.Instance.ShowInters();
        GetRewardADFlag.Clicked += () => Channel.GetVideoFlag();
        ShowRewardAD.Clicked += () =>
        {
            // Set at each click because another screen may have taken the slot since, and before
            // the request so that a quick answer finds it.
            Channel.OnRewardVideo = TellResult;
            SDKManager.Instance.ShowReward();
        };
        GetBigNativeAD.Clicked += () => Channel.GetBigNativeFlag();
        ShowBigNativeAD.Clicked += () => SDKManager.Instance.ShowBigNative();
        GetHiddenVideoFlag.Clicked += () => Channel.GetHiddenVideoFlag();
        ShowHiddenVideo.Clicked += () =>
        {
            Channel.OnRewardVideo = TellResult;
            SDKManager.Instance.ShowHiddenVideo();
        };
    }
}
