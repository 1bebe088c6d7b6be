/*
 * Passes advert requests to quilSdk and decides what happens where it is null: a video then counts
 * as available and succeeds at once, while the other flags are false and the other requests do
 * nothing. ShowVideo keeps the callbacks until OnRewardVideoCallBack picks one by whether the
 * video was watched.
 */
namespace Game;

public sealed partial class KeldaSdk
{
    // What follows the last video and the last picture that were asked for.
    private Action? videoSuccess;
    private Action? videoFail;
    private Action? intersClose;

    /// <summary>Follows the reward of a video. Nothing in the game listens yet.</summary>
    public static event Action? OnVideoRewardSuccessEvent;

    public bool HasVideo => quilSdk is null || quilSdk.GetVideoFlag();
    /// <summary>
    /// A new request replaces the callbacks of one still unanswered. Without quilSdk, success runs
    /// directly, so OnVideoRewardSuccessEvent is not raised.
    /// </summary>
    public void ShowVideo(string sceneName, Action? success, Action? fail)
    {
        (videoSuccess, videoFail) = (success, fail);
        if (quilSdk is null) success?.Invoke();
        else quilSdk.ShowVideo();
    }

    public void OnRewardVideoCallBack(bool watched)
    {
        if (watched) InvokeVideoSuccess();
        else InvokeVideoFail();
    }

    public void InvokeVideoSuccess()
    {
        videoSuccess?.Invoke();
        OnVideoRewardSuccessEvent?.Invoke();
    }

    public void InvokeVideoFail() => videoFail?.Invoke();

    /// <summary>
    /// The comparison with true turns the null of an absent quilSdk into false.
    /// </summary>
    public bool HasInters => quilSdk?.GetIntersFlag() == true;
    public void ShowInters(string sceneName, Action? onClose)
    {
        intersClose = onClose;
        quilSdk?.ShowInters();
    }

    public void ShowBanner(BannerType type) => quilSdk?.ShowBanner((int)type);
    public void HideBanner() => quilSdk?.HideBanner();
    public bool HasBigNative => quilSdk?.GetBigNativeFlag() == true;
    public void ShowBigNative() => quilSdk?.ShowBigNative();
    public void HideBigNative() => quilSdk?.HideBigNative();
    public void ShowFloatIconAd(float x, float y) => quilSdk?.ShowFloatIcon(x, y);
    public void HideFloatIcon() => quilSdk?.HideFloatIcon();
}
