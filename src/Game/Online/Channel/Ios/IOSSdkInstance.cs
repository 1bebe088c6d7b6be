/*
 * When enabled, the constructor makes a persistent node under the name the phone calls and gives
 * its IOSSdkCallBack delegates that lead back here. Login and initialisation results then reach
 * the handler properties, finished videos reach videoCallBack, and gifts go straight to
 * giftResult. When disabled, no node is made and no message arrives. The request methods are empty
 * and the flags answer false.
 */
namespace Game;

/// <summary>
/// The channel on an iPhone. This build asks it for nothing and only hears what it tells. Nothing in the game makes it yet.
/// </summary>
internal sealed class IOSSdkInstance : IZizUdoDotEventCaller
{
    private const string Receiver = "KELDA_SDK_IOS_CALLBACK";

    private Action<bool>? videoCallBack;

    public IOSSdkInstance(bool isEnable, IOnGiftResult giftResult)
    {
        if (!isEnable) return;
        // The lambdas read videoCallBack and the handlers only when a message comes, so these may
        // be set after construction; giftResult is bound now and must not be null. A video can
        // only report true, and a finished interstitial is ignored.
        new Node(Receiver) { Persistent = true }.Add<IOSSdkCallBack>().Initialize(
            () => videoCallBack?.Invoke(true), () => { }, giftResult.OnGiftResult,
            success => (success ? OnLoginSuccess : OnLoginFail)?.Invoke(),
            success => (success ? OnInitSdkSuccess : OnInitSdkFail)?.Invoke());
    }

    public Action? OnInitSdkSuccess { get; set; }
    public Action? OnInitSdkFail { get; set; }
    public Action? OnLoginSuccess { get; set; }
    public Action? OnLoginFail { get; set; }

    public void Initialize(Action<bool> videoCallBack) => this.videoCallBack = videoCallBack;

    // None of these has an effect.

    public bool HasInters => false;
    public bool HasVideo => false;

    public void CallShowBanner() { }
    public void CallHideBanner() { }
    public void CallShowInters(string sceneName) { }
    public void CallShowVideo(string sceneName) { }
    public void CallOpenReview() { }
    public void CallOpenSettings() { }
    public void CallXSdkInit() { }
    /// <summary>
    /// Neither action is invoked, so a caller must not wait for one of them.
    /// </summary>
    public void CallXLogin(Action? success, Action? fail) { }
    public void CallXLogout() { }
    public void CallXSubmitExtraData(string text) { }
    public void CallXCashGift(string giftCode) { }

    public void DotEvent(string name, string json) { }
    public void ZizUdoDotEvent(string eventName, string field, string? value) { }
    public void ZizUdoDotEvent(string eventName, string field, float value) { }
    public void ZizUdoDotEvent(string eventName, string field, int value) { }
    public void ZizUdoDotEvent(string eventName, object[] keyValues) { }
}
