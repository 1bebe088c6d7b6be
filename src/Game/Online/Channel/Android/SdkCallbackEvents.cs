namespace Game;

/// <summary>
/// Everything that can be asked of the publisher's channel. Flags and numbers are answered at once, the rest later, through the
/// handlers: each has one place, and whoever sets it takes it from the last.
/// </summary>
public abstract class SdkCallbackEvents
{
    private static SdkCallbackEvents? instance;

    /// <summary>The phone's own channel, or one that only writes to the log where there is no phone.</summary>
    public static SdkCallbackEvents Instance =>
        instance ??= App.Platform == AppPlatform.Android ? new SdkJavaBridge() : new SdkDebugLog();

    public Action? OnInitSDKSuccessful { get; set; }
    public Action? OnInitSDKFail { get; set; }
    public Action? OnLoginSuccess { get; set; }
    public Action? OnLoginFail { get; set; }
    public Action? OnLoginOut { get; set; }
    public Action? OnSwitchAccount { get; set; }
    /// <summary>"1" when the reward is earned.</summary>
    public Action<string>? OnRewardVideo { get; set; }
    /// <summary>How many of what the code has brought, and "success" if it has.</summary>
    public Action<int, string, string>? OnRedeemResult { get; set; }
    /// <summary>Brings an address on the web.</summary>
    public Action<string>? OnResourceResult { get; set; }
    /// <summary>An object of JSON whose "gameArchive" is what was stored.</summary>
    public Action<string>? OnGameArchiveResult { get; set; }
    /// <summary>Whether the text could be checked, and whether it holds a blocked word.</summary>
    public Action<bool, bool>? OnBlockedWordsResult { get; set; }

    public abstract void Login();
    public abstract void SwitchAccount();
    public abstract void Logout();

    public abstract void ShowBanner(string place);
    public abstract void HideBanner();
    public abstract void ShowSplash();
    public abstract bool GetIntersFlag();
    public abstract void ShowInters();
    public abstract bool GetVideoFlag();
    public abstract void ShowVideo();
    public abstract bool GetBigNativeFlag();
    public abstract void ShowBigNative();
    public abstract void HideBigNative();
    public abstract void CheckBigNative();
    public abstract bool GetHiddenVideoFlag();
    public abstract void ShowHiddenVideo();

    public abstract void Gift(string giftCode);
    public abstract bool IsSupportExit();
    public abstract void Exit();

    public abstract void QueryGameData(string version);
    public abstract void SetGameArchive(string key, string value);
    public abstract void GetGameArchive(string key);
    public abstract void ClearGameArchive(string key);

    public abstract void OpenMoment();
    public abstract void OpenMoreGame();
    public abstract void UmCustomEvent(string text);
    public abstract void UmCustomEvents(string name, string value);
    public abstract void UmRegisterEvent(string text);
    public abstract void GetBlockedWords(string text);
    public abstract int RequestChannelValue();
    public abstract void ShowFloatIcon(float x, float y);
    public abstract void HideFloatIcon();
    public abstract void ReportEvent(string report);
    public abstract void SelectMutualPush(int number);
    public abstract void SetUserProperty(string properties);
}
