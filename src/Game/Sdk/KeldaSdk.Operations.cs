/*
 * Holds the calls the game makes on its channel: login, adverts, exit, gifts, reports and toasts.
 * Most commands only call NotYet.Say, and most queries return what NotYet.Answer gives for a
 * neutral value such as false, 0 or -1. Videos differ: HasVideo is true and ShowVideo reports
 * success itself, so code that waits for a reward goes on.
 */
namespace Game;

public sealed partial class KeldaSdk
{
    public bool IsEnable => NotYet.Answer(false);
    public int Channel => NotYet.Answer(0);
    public void Build() => NotYet.Say();
    /// <summary>
    /// The body calls neither callback, so don't make progress depend on one of them.
    /// </summary>
    public void Login(Action? success, Action? fail) => NotYet.Say();

    // Without a channel there are no videos, and each counts as watched at once.
    public bool HasVideo => true;
    /// <summary>
    /// The success callback runs before this method returns, so the caller's state must be ready
    /// beforehand. A null callback is passed over, and fail is not called.
    /// </summary>
    public void ShowVideo(string sceneName, Action? success, Action? fail) => success?.Invoke();
    public bool HasInters => NotYet.Answer(false);
    /// <summary>
    /// Unlike ShowVideo, this doesn't call its callback.
    /// </summary>
    public void ShowInters(string sceneName, Action? onClose) => NotYet.Say();
    public void ShowBanner(BannerType type) => NotYet.Say();
    public void ShowBanner(string sceneName) => NotYet.Say();
    public void HideBanner() => NotYet.Say();
    public bool HasBigNative => NotYet.Answer(false);
    public void ShowBigNative() => NotYet.Say();
    public void HideBigNative() => NotYet.Say();
    public void ShowFloatIconAd(float x, float y) => NotYet.Say();
    public void HideFloatIcon() => NotYet.Say();

    public bool HasExit => NotYet.Answer(false);
    public void Exit() => NotYet.Say();
    public bool HasGameCounsel => NotYet.Answer(false);
    public ChannelName GetChannelName() => NotYet.Answer(ChannelName.Unknown);
    public bool CanGift => NotYet.Answer(false);
    public void Gift(string giftCode) => NotYet.Say();
    public void SetUserProperty(params object[] keyValues) => NotYet.Say();
    public void RequestRemoteConfig(Action<string>? complete, float timeOut) => NotYet.Say();
    public string GetVersionCode() => NotYet.Answer("");
    public void DotEvent(string eventName, string field, string value) => NotYet.Say();
    public void DotEvent(string eventName, string field, int value) => NotYet.Say();
    public void DotEvent(string eventName, string field, float value) => NotYet.Say();
    public void DoEventMultiple(string eventName, params object[] keyValues) => NotYet.Say();
    public int ShowToast(string text, bool blocksTouches, float seconds) => NotYet.Answer(-1);
}
