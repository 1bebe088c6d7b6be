namespace Varnel.Base;

public abstract partial class ResLoadBase
{
    private const string ListFile = "StreamingAssets", ListAsset = "AssetBundleManifest";

    /// <summary>The queue that every asset comes from.</summary>
    public static BundleLoadQueue? asyncLoadQueue { get; set; }
    /// <summary>The queue that only holds its bundle open: scenes are loaded by their paths.</summary>
    public static BundleLoadQueue? bundledScenes { get; set; }
    /// <summary>Asks for a search for faults in the bundles. The debug window sets it, but nothing searches yet.</summary>
    public static bool debugAssetBundlesOnStartup { get; set; }

    /// <summary>Opens the bundles. Without them the application cannot go on.</summary>
    public static IEnumerator<Wait> LoadBuiltinAssetBundles()
    {
        BundleLoadQueue resources = asyncLoadQueue = new BundleLoadQueue("bundleresources");
        BundleLoadQueue scenes = bundledScenes = new BundleLoadQueue("bundlescenes");
        if (!LoadingBase.useAssetBundles)
        {
            resources.myBundle = scenes.myBundle = Assets.BuiltIn;
            yield break;
        }

        Write(Assets.Folder);
        BundleFetch fetch = BundleCache.Fetch(Assets.Folder + "/" + ListFile, default);
        while (!fetch.IsDone) yield return Wait.NextFrame;
        if (fetch.Bundle?.Load(ListAsset) is not BundleManifest manifest)
        {
            MainBase.quit("The list of bundles is missing or damaged.");
            yield break;
        }
        bool hasResources = false, hasScenes = false;
        foreach (string name in manifest.Names)
        {
            bool cached = ForgetOldVersions(name, manifest.Hash(name));
            if (name.StartsWith(resources.bundleName, StringComparison.Ordinal)) hasResources = Describe(resources);
            else if (name.StartsWith(scenes.bundleName, StringComparison.Ordinal)) hasScenes = Describe(scenes);

            bool Describe(BundleLoadQueue queue)
            {
                queue.bundleHash = manifest.Hash(name);
                queue.cached = cached;
                return true;
            }
        }
        if (!hasResources || !hasScenes) MainBase.quit("The list of bundles lacks " + (hasResources ? scenes : resources).bundleName + ".");
        while (!MainBase.quitting && !AreOpen(resources, scenes)) yield return Wait.NextFrame;
    }

    /// <summary>Answers whether this version of the bundle was opened before.</summary>
    private static bool ForgetOldVersions(string name, Hash128 version)
    {
        bool cached = BundleCache.Has(name, version);
        Write(cached ? "asset bundle is cached " + name : "Asset bundle not cached. Clearing all versions " + name + " hash " + version);
        if (!cached) BundleCache.Clear(name);
        return cached;
    }

    private static bool AreOpen(params ReadOnlySpan<BundleLoadQueue> queues)
    {
        bool all = true;
        foreach (BundleLoadQueue queue in queues)
        {
            queue.LoadBundleStep();
            all &= queue.myBundle is not null;
        }
        return all;
    }

    private static void Write(string text, GameLogLevel level = GameLogLevel.DLevel1) => GameLog.Write(typeof(ResLoadBase), level, text);
}
