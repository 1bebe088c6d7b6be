namespace Varnel.Base;

public sealed partial class BundleLoadQueue
{
    private BundleFetch? bundleWebRequest;
    private bool bundleRequested;

    public string bundleName { get; } = bundleName;
    public Hash128 bundleHash { get; set; }
    /// <summary>This version of the bundle was opened before.</summary>
    public bool cached { get; set; }
    public Bundle? myBundle { get; set; }

    /// <summary>
    /// To be called each frame until the bundle is there. A version that is new here is fetched twice: first into the cache, then
    /// out of it.
    /// </summary>
    public void LoadBundleStep()
    {
        if (myBundle is not null) return;
        if (bundleWebRequest is null)
        {
            if (bundleRequested) return;
            bundleRequested = true;
            bundleWebRequest = BundleCache.Fetch(Assets.Folder + "/" + bundleName, bundleHash);
            return;
        }
        if (!bundleWebRequest.IsDone) return;
        myBundle = bundleWebRequest.Bundle;
        bundleWebRequest = null;
        if (myBundle is null) MainBase.quit("The bundle " + bundleName + " is missing or damaged.");
        else if (!cached)
        {
            myBundle.Unload();
            myBundle = null;
            bundleRequested = false;
            cached = true;
        }
    }
}
