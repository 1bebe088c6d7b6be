namespace Game;

/// <summary>Where things lie, in the content and on the web.</summary>
public sealed class GeneralAssetsSettings : DataAsset
{
    public string ResourcesPathMenuPanels = "Prefabs/Menu/Menu_Panels/";
    /// <summary>Entry 0 for templates, data and sounds, entry 1 for sprites.</summary>
    public string[] BundleResourcesPaths = [];
    public string androidStoreUrl = "";
    public string ToSLink = "";
    public string PrivacyPolicyLink = "";
    public string officeTestServerDns = "";
    public string officeTestServerLanIp = "";

    // Nothing in the game reads these yet.
    public const string RootScriptableAssetsPath = "RUdeza/";
    public string ResourcesLocationGlobalTypeInfos = "RUdeza/GlobalTypeInfos";
    public string ResourcesLocationLayoutConfigsAsset = "Rudeza/LevelLayoutConfigsAsset";
    public int menuPanelsBundleIndex;
    public string iosStoreUrl = "";
    public string appsFlyerKey = "";
    public string appsFlyerAppIdAndroid = "";
    public string appsFlyerAppIdIos = "YOUR_APP_ID_HERE";
    public string ironSourceKeyAndroid = "";
    public string ironSourceKeyIOS = "";
    public float delayBetweenAds = 10;
    public float purchaseDelay = 5;
    public string officeTestServerLanIpEditor = "";
}
