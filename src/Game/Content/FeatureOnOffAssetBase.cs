namespace Varnel.Base;

/// <summary>Switches for development that every game of the framework has.</summary>
public abstract class FeatureOnOffAssetBase : DataAsset
{
    public bool networking;
    public bool officeServerTest;
    public bool lanNetworking;
    public bool disable_ipv4;
    public bool disable_ipv6;
    public bool showAdsEnabled;
    public bool simulateNoAdsAvailable;
    public bool showTutorial;
    public bool Immortal;
    /// <summary>The levels that the game's log writes, as bits.</summary>
    public int detailedDebugLevels;
    public int CurrentTimeAddHours;
    public int RandomlyFailResourceLoadPercentage;

    // Nothing in the game reads these yet.
    public bool Automation;
    public bool AutomationKillPlayerOnHit;
    public bool AutomationQuitIfSaveExists;
    public bool NativeTouchInput;
    public bool SendBuiltinErrors;
}
