namespace Game;

// What this channel does not offer: whoever asks is answered at once.
public sealed partial class KeldaSdk
{
    public static event Action? OnRecordCompleteEvent { add { } remove { } }

    public bool HasCustomerService => false;
    public void OpenCustomerService(Action? success, Action? fail) => fail?.Invoke();

    public bool IsSupportShortcut => false;
    public void CreateShortcut(Action? success, Action? fail)
    {
        if (quilSdk is null) success?.Invoke();
    }

    public string GetSDKUserID() => "";
    public string GetNetWorkCountryIso() => "";
    public DeviceType GetDeviceType() => DeviceType.UnKnown;

    public void ShowBanner(string sceneName) { }
    public void ShowCustomAd(int type, float x, float y) { }
    public void HideCustomAd(int type) { }
    public void UmaTrackEvent(string eventId, params object[] keyValues) { }
    public void OpenReview() { }
    public void ShareApp(string title, string imageUrl, Action<bool>? result) { }

    public bool CanRecord() => false;
    public bool StartRecord() => false;
    public bool StopRecord() => true;
    public float GetRecordDuration() => 0;
    public bool CanShareRecord() => false;
    public void ShareRecord(Action? success, Action<string>? fail, Action? cancel, string title, string[] topics) { }
    public void ClearRecord() { }
}
