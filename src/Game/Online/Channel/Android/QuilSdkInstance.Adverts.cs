/*
 * Passes the game's advert requests on, mostly through SDKManager, which checks that an advert is
 * there before showing it; the float icon and the big native's flag and hiding go straight to the
 * channel.
 */
namespace Game;

internal sealed partial class QuilSdkInstance
{
    public bool GetVideoFlag() => SDKManager.Instance.IsVideoFlag();
    public void ShowVideo(string sceneName) => ShowVideo();

    /// <summary>Without a video at hand nobody is called.</summary>
    public void ShowVideo()
    {
        // Set before the video is asked for, so that the answer finds it. Only "1" earns true; any
        // other text gives false.
        Channel.OnRewardVideo = result => videoCallBack?.Invoke(result == "1");
        SDKManager.Instance.ShowReward();
    }

    public bool GetIntersFlag() => SDKManager.Instance.IsInterFlag();
    public void ShowInters(string sceneName) => ShowInters();
    public void ShowInters() => SDKManager.Instance.ShowInters();

    public void ShowBanner(int type) => SDKManager.Instance.ShowBanner(type.ToString(CultureInfo.InvariantCulture));
    public void HideBanner() => SDKManager.Instance.HidenBanner();

    public bool GetBigNativeFlag() => Channel.GetBigNativeFlag();
    public void ShowBigNative() => SDKManager.Instance.ShowBigNative();
    public void HideBigNative() => Channel.HideBigNative();

    public void ShowFloatIcon(float x, float y) => Channel.ShowFloatIcon(x, y);
    public void HideFloatIcon() => Channel.HideFloatIcon();
}
