namespace Varnel.Base;

// Adverts come from the channel, see KeldaSdk. Screens still ask here first, and get no.
public abstract partial class MainBase
{
    public bool _isAdAvailable => false;
    public bool IsAdAvailable => _isAdAvailable;

    public bool IsInterstitialAdAvailable(string placementName) => false;
    public void WatchAd(AdPlacement placement, AdKind kind, string text, bool keepPaused) { }
    public void WatchInterstitialAd(AdPlacement placement, AdKind kind, string placementName, string text, bool keepPaused) { }
}
