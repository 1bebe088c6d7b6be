namespace Game;

/// <summary>Answers of a channel that is only played, for tools. Nothing reads them yet.</summary>
[AssetMenu("Sdk/Preference")]
public sealed class SdkPreference : DataAsset
{
    public bool HasVideoFlag = true;
    public bool HasBigNativeFlag = true;
    public bool HasIntersFlag = true;
    public ChannelName ChannelName = ChannelName.Unknown;
    public bool VideoWatchSuccess = true;
    public bool IsSupportShortcut = true;
    public bool CreateShortcutReturnSuccess = true;
    public string CountryIso = "CN";
    public DeviceType DeviceType;
    public string SDKUserID = "kelda_sdk_test_user_id";
    /// <summary>The network is asked whether it is there.</summary>
    public bool UseEngineReachability = true;
    public NetworkType NetworkType = NetworkType.UnKnown;
    public bool CanGift = true;
    public bool GiftSuccess = true;
    public int GiftProductCount = 1;
    public string GiftProductName = "test_gift_product_name";
    public bool WXShareResult = true;
    public bool HasCustomerService = true;
    public bool OpenCustomerServiceResult = true;
    public string? RemoteConfig;
}
