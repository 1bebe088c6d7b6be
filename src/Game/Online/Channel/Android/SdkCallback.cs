/*
 * Turns each numbered message into a call of the matching handler in SdkCallbackEvents. Dowork
 * picks the case by its code and takes the text apart where needed, then one of the On methods
 * invokes the handler. Handlers have to be set beforehand, as AccountHandlers.Bind does for the
 * account: without one the message is lost. IsLogin is shared with SDKManager.Login, which reads
 * it, and with those account handlers, which change it.
 */
namespace Game;

/// <summary>Takes the phone's messages, which name its node and method, and hands them to whoever waits for them.</summary>
public sealed partial class SdkCallback : Component
{
    /// <summary>
    /// Messages are addressed to a node of this name, so it cannot be changed on this side alone.
    /// </summary>
    private const string Receiver = "QuilReceive";

    private static SdkCallback? instance;

    /// <summary>The receiver, made on first use. A scene can bring its node; then the receiver goes with that scene.</summary>
    public static SdkCallback InitCallback
    {
        get
        {
            if (instance != null) return instance;
            // A node from the scene is preferred, and only one made here is persistent.
            Node node = Scenes.Find(Receiver).Live() ?? new Node(Receiver) { Persistent = true };
            // A component already on the node is reused, so that login state is not split between
            // two receivers.
            return instance = node.Get<SdkCallback>().Live() ?? node.Add<SdkCallback>();
        }
    }

    public bool IsLogin { get; set; }

    private static SdkCallbackEvents Channel => SdkCallbackEvents.Instance;

    /// <summary>
    /// There is no default case: an unknown code is ignored without a log line.
    /// </summary>
    public void Dowork(int code, string msg)
    {
        switch ((SdkCallbackCodes)code)
        {
            case SdkCallbackCodes.InitSDKSuccessful:
                Log.Info("The channel is ready.");
                OnInitSDKSuccessful();
                break;
            case SdkCallbackCodes.InitSDKFail:
                Log.Info("The channel could not be started.");
                OnInitSDKFail();
                break;
            case SdkCallbackCodes.LoginSuccess:
                Log.Info("The channel has logged the player in.");
                OnLoginSuccess();
                // Stored after the handlers have run, so during them GetUid still holds its
                // earlier value.
                SDKManager.Instance.GetUid = msg;
                Log.Info("uid为" + msg);
                break;
            case SdkCallbackCodes.LoginFail:
                Log.Info("The channel has not logged the player in.");
                OnLoginFail();
                break;
            case SdkCallbackCodes.onRedeemResult:
                // All three fields have to be present and readable; if one is missing, no result
                // is passed on.
                if (JsonText.Read(msg) is { } gift && gift.Whole("propNumber") is { } count && gift.Text("propType") is { } type
                    && gift.Text("msg") is { } result) OnRedeemResult(count, type, result);
                break;
            case SdkCallbackCodes.onResult: OnRewardVideo(msg); break;
            case SdkCallbackCodes.onResourceResult: OnResourceResult(msg); break;
            case SdkCallbackCodes.LogOut: OnLoginOut(); break;
            case SdkCallbackCodes.onSwitchAccount: OnSwitchAccount(); break;
            case SdkCallbackCodes.GameArchive: OnGameArchiveResult(msg); break;
            case SdkCallbackCodes.OnSelectResult:
                // Expects two words joined by an underscore: "true_false" means the request
                // succeeded and nothing was blocked. Further parts are ignored, while "true" alone
                // or "1_0" is dropped.
                if (msg.Split('_') is [var first, var second, ..] && bool.TryParse(first, out bool success)
                    && bool.TryParse(second, out bool blocked)) OnBlockedWordsResult(success, blocked);
                break;
        }
    }

    public void OnInitSDKSuccessful() => Channel.OnInitSDKSuccessful?.Invoke();
    public void OnInitSDKFail() => Channel.OnInitSDKFail?.Invoke();

    public void OnLoginSuccess()
    {
        // Without a handler the login does not count, and IsLogin stays as it was.
        if (Channel.OnLoginSuccess is not { } handler) return;
        handler();
        IsLogin = true;
    }

    public void OnLoginFail() => Channel.OnLoginFail?.Invoke();
    /// <summary>
    /// IsLogin is not touched here or in OnSwitchAccount; the handlers from AccountHandlers.Bind
    /// reset it.
    /// </summary>
    public void OnLoginOut() => Channel.OnLoginOut?.Invoke();
    public void OnSwitchAccount() => Channel.OnSwitchAccount?.Invoke();
    public void OnRewardVideo(string result) => Channel.OnRewardVideo?.Invoke(result);
    public void OnRedeemResult(int propNumber, string propType, string msg) => Channel.OnRedeemResult?.Invoke(propNumber, propType, msg);
    public void OnResourceResult(string address) => Channel.OnResourceResult?.Invoke(address);
    public void OnGameArchiveResult(string archive) => Channel.OnGameArchiveResult?.Invoke(archive);
    public void OnBlockedWordsResult(bool reqSuccess, bool isContain) => Channel.OnBlockedWordsResult?.Invoke(reqSuccess, isContain);
}
