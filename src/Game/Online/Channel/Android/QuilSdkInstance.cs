namespace Game;

/// <summary>The channel on an Android phone. All but the reports goes through <see cref="SDKManager"/>.</summary>
internal sealed partial class QuilSdkInstance : AndroidSdk, IQuilSdk
{
    private readonly ReportDataCreator reportDataCreator = new();

    private Action<bool>? videoCallBack;
    // What follows the last login that was asked for.
    private ActionHandler? loginSuccess;
    private ActionHandler? loginFail;

    public QuilSdkInstance(bool isEnable) : base(isEnable)
    {
        if (isEnable) DebugLog("The phone's channel is there.");
    }

    private static SdkCallbackEvents Channel => SdkCallbackEvents.Instance;

    public void InitializeSdk(Action<bool> videoCallBack, IOnGiftResult giftResult)
    {
        this.videoCallBack = videoCallBack;
        AccountHandlers.Bind(EndLogin);
        Channel.OnRedeemResult = (count, productName, result) => giftResult.OnGiftResult(result == "success", count, productName);
    }

    /// <summary>Whoever is logged in is not asked again; then the actions wait for the next news of his account.</summary>
    public void Login(Action? success, Action? fail)
    {
        (loginSuccess, loginFail) = (new ActionHandler(success), new ActionHandler(fail));
        SDKManager.Instance.Login();
    }

    public int GetChannelName() => SDKManager.Instance.requestChannelValue();
    public bool HasGameCounsel() => (ChannelName)GetChannelName() is not (ChannelName.HuaWei_Sea or ChannelName.Honor_Sea);
    public bool IsSupportExit() => Channel.IsSupportExit();
    public void Exit() => SDKManager.Instance.Exit();
    public void Gift(string giftCode) => SDKManager.Instance.GetGift(giftCode);

    public void SetUserProperty(object[] keyValues)
    {
        if (ReportDataCreator.CreatePropertyJson(keyValues) is { } properties) SDKManager.Instance.setUserProperty(properties);
    }

    public void ZizUdoDotEvent(string eventName, string field, string? value) => Report(eventName, field, value);
    public void ZizUdoDotEvent(string eventName, string field, float value) => Report(eventName, field, value);
    public void ZizUdoDotEvent(string eventName, string field, int value) => Report(eventName, field, value);
    public void ZizUdoDotEvent(string eventName, object[] keyValues) =>
        Call("ReportEvent", reportDataCreator.CreateReportJson(eventName, keyValues));

    private void Report(string eventName, string field, object? value) =>
        Call("ReportEvent", reportDataCreator.CreateReportJson(eventName, field, value));

    private void EndLogin(bool success)
    {
        // First of all: what is called now can ask for another login.
        (success ? loginFail : loginSuccess)?.Clear();
        (success ? loginSuccess : loginFail)?.Invoke(clear: true);
    }
}
