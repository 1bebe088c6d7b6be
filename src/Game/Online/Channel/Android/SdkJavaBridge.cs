/*
 * Turns each request of SdkCallbackEvents into a call on one AndroidSdk object, which is made with
 * the bridge and kept as long as it. Requests go through CallJava, which sends a number and one
 * text to a single method of the activity, so several values must first be packed into that text.
 * Flags and the channel number go through CallReturn instead, where a method name picks the
 * question and the answer comes back from the same call. Later answers do not pass through this
 * class.
 */
using System.Text.Json.Nodes;

namespace Game;

/// <summary>Passes everything on to the phone's activity: a question by its name, any other request as a number and a text.</summary>
public sealed class SdkJavaBridge : SdkCallbackEvents
{
    /// <summary>
    /// The activity is asked for its method by this text, so the two must agree letter for letter;
    /// a change on one side alone cuts off each request that goes through CallJava.
    /// </summary>
    internal const string MessageMethod = "receiveMessageFromGame";

    private readonly AndroidSdk activity = new(isEnable: true);

    public override void Login() => CallJava(SdkJavaMethodCodes.Login);
    public override void SwitchAccount() => CallJava(SdkJavaMethodCodes.switchAccount);
    public override void Logout() => CallJava(SdkJavaMethodCodes.onLogout);

    public override void ShowBanner(string place) => CallJava(SdkJavaMethodCodes.BannerAD, place);
    public override void HideBanner() => CallJava(SdkJavaMethodCodes.HideBanner);
    public override void ShowSplash() => CallJava(SdkJavaMethodCodes.ShowSplash);
    /// <summary>
    /// The method name is plain text that the compiler cannot check, and the type argument has to
    /// fit what the phone's method returns.
    /// </summary>
    public override bool GetIntersFlag() => activity.CallReturn<bool>("getIntersFlag");
    public override void ShowInters() => CallJava(SdkJavaMethodCodes.ShowInterVideo);
    public override bool GetVideoFlag() => activity.CallReturn<bool>("getVideoFlag");
    public override void ShowVideo() => CallJava(SdkJavaMethodCodes.ShowRewardedVideo);
    public override bool GetBigNativeFlag() => activity.CallReturn<bool>("getBigNativeFlag");
    public override void ShowBigNative() => CallJava(SdkJavaMethodCodes.showBigNative);
    public override void HideBigNative() => CallJava(SdkJavaMethodCodes.hideBigNative);
    public override void CheckBigNative() => CallJava(SdkJavaMethodCodes.checkBigNative);
    public override bool GetHiddenVideoFlag() => activity.CallReturn<bool>("getHiddenVideoFlag");
    public override void ShowHiddenVideo() => CallJava(SdkJavaMethodCodes.showHiddenVideo);

    public override void Gift(string giftCode) => CallJava(SdkJavaMethodCodes.Gift, giftCode);
    public override bool IsSupportExit() => activity.CallReturn<bool>("isSupportExit");
    public override void Exit() => CallJava(SdkJavaMethodCodes.Exit);

    public override void QueryGameData(string version) => CallJava(SdkJavaMethodCodes.queryGameData, version);
    /// <summary>
    /// Both values share one text with an underscore between them: key "1" and value "abc" go out
    /// as "1_abc". An underscore inside the key would blur where the value begins.
    /// </summary>
    public override void SetGameArchive(string key, string value) => CallJava(SdkJavaMethodCodes.setGameArchive, key + "_" + value);
    public override void GetGameArchive(string key) => CallJava(SdkJavaMethodCodes.getGameArchive, key);
    public override void ClearGameArchive(string key) => CallJava(SdkJavaMethodCodes.ClearGameArchive, key);

    public override void OpenMoment() => CallJava(SdkJavaMethodCodes.OpenMoment);
    public override void OpenMoreGame() => CallJava(SdkJavaMethodCodes.OpenMoreGame);
    public override void UmCustomEvent(string text) => CallJava(SdkJavaMethodCodes.UmCustomEvent, text);
    // The phone takes these as custom events, too.
    public override void UmCustomEvents(string name, string value) => CallJava(SdkJavaMethodCodes.UmCustomEvent, name + " " + value);
    public override void UmRegisterEvent(string text) => CallJava(SdkJavaMethodCodes.UmRegisterEvent, text);
    public override void GetBlockedWords(string text) => CallJava(SdkJavaMethodCodes.getBlockedWords, text);
    public override int RequestChannelValue() => activity.CallReturn<int>("requestChannelValue");
    /// <summary>
    /// Two numbers travel as one JSON object: 10 and 20.5 become {"PosX":10,"PosY":20.5}, with a
    /// decimal point whatever the language of the phone.
    /// </summary>
    public override void ShowFloatIcon(float x, float y) =>
        CallJava(SdkJavaMethodCodes.ShowFloatIcon, JsonText.Write(new JsonObject { ["PosX"] = x, ["PosY"] = y }));
    public override void HideFloatIcon() => CallJava(SdkJavaMethodCodes.HideFloatIcon);
    public override void ReportEvent(string report) => CallJava(SdkJavaMethodCodes.ReportEvent, report);
    public override void SelectMutualPush(int number) =>
        CallJava(SdkJavaMethodCodes.SelectmutualPush, number.ToString(CultureInfo.InvariantCulture));
    public override void SetUserProperty(string properties) => CallJava(SdkJavaMethodCodes.setUserProperty, properties);

    /// <summary>
    /// The phone gets the number of the enum member, not its name, so renumbering
    /// SdkJavaMethodCodes changes what is asked for. Requests without a value send an empty text,
    /// which keeps the arguments the same in number and type.
    /// </summary>
    private void CallJava(SdkJavaMethodCodes code, string text = "") => activity.Call(MessageMethod, (int)code, text);
}
