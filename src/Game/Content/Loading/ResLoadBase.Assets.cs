/*
 * Loads single assets by path, either within the call or through asyncLoadQueue. Both ways build
 * the name in FullName, so folder, ending and simulated failures work alike. An immediate load
 * needs the queue's bundle to be open already. A queued one hands back a request, which
 * LastLateUpdate starts and FirstUpdate completes, so the asset must not be expected within the
 * call.
 */
namespace Varnel.Base;

// A bundle index chooses the folder: 0 for templates, data and sounds, 1 for sprites.
public abstract partial class ResLoadBase
{
    /// <summary>More than enough against failures at random, which development asks for.</summary>
    private const int MostTries = 20;

    /// <summary>
    /// SettingsBase.instance must be set before any load, and an index outside the configured paths
    /// throws.
    /// </summary>
    public static string GetBundleResourcesPath(int bundleIndex) =>
        SettingsBase.instance!.generalAssetsSettings.BundleResourcesPaths[bundleIndex];

    public static T? LoadBundleAsset<T>(string path, string extension, int bundleIndex) where T : EngineObject =>
        (T?)LoadBundleAsset(path, extension, bundleIndex, typeof(T));

    /// <summary>For what the game cannot do without: a load that fails is tried again.</summary>
    public static T? LoadNeededAsset<T>(string path, string extension, int bundleIndex) where T : EngineObject
    {
        T? asset = null;
        // Each try builds the name anew and so rolls the random failure again. At 50 percent, 20
        // misses in a row come about once in a million. An asset that is really missing costs all
        // 20 tries and gives null.
        for (int tries = 0; asset == null && tries < MostTries; tries++) asset = LoadBundleAsset<T>(path, extension, bundleIndex);
        return asset;
    }

    public static BundleLoadRequest LoadBundleAssetAsync(string path, string extension, int bundleIndex, byte loadCost)
    {
        if (GameLog.IsLevelOn(GameLogLevel.DLevel3)) Write("Loading asset async " + path, GameLogLevel.DLevel3);
        return Enqueue(path, extension, bundleIndex, loadCost);
    }

    public static BundleLoadRequest LoadBundleAssetAsync<T>(string path, string extension, int bundleIndex, byte loadCost)
        where T : EngineObject
    {
        if (GameLog.IsLevelOn(GameLogLevel.DLevel3)) Write("Loading asset async " + path + " " + typeof(T).Name, GameLogLevel.DLevel3);
        BundleLoadRequest request = Enqueue(path, extension, bundleIndex, loadCost);
        // Setting the type after queueing relies on loads not beginning before LastLateUpdate.
        request.typeOverride = typeof(T);
        return request;
    }

    /// <summary>Pictures always end in ".png".</summary>
    public static BundleLoadRequest GetSpriteAsync(string path, string ignored, int bundleIndex)
    {
        BundleLoadRequest request = LoadBundleAssetAsync(path, ".png", bundleIndex, 1);
        request.typeOverride = typeof(Sprite);
        return request;
    }

    public static Material InstantiateMaterial(Material material) => material.Copy();

    private static EngineObject? LoadBundleAsset(string path, string extension, int bundleIndex, Type? type)
    {
        // No queue or no open bundle gives null here, before a failure is rolled or a stall
        // happens.
        if (asyncLoadQueue is not { myBundle: { } bundle }) return null;
        string name = FullName(path, extension, bundleIndex);
        StallLikeSlowDisk();
        EngineObject? asset = bundle.Load(name, type);
        if (asset != null && GameLog.IsLevelOn(GameLogLevel.DLevel3))
            Write("Loading asset " + name + " type " + asset.GetType().Name, GameLogLevel.DLevel3);
        return asset;
    }

    /// <summary>Without bundles there is nothing to wait for.</summary>
    private static BundleLoadRequest Enqueue(string path, string extension, int bundleIndex, byte loadCost) =>
        asyncLoadQueue?.Enqueue(FullName(path, extension, bundleIndex), loadCost, cache: true)
        ?? new BundleLoadRequest(path, loadCost) { started = 2 };

    /// <summary>
    /// A simulated failure alters the name, not the load: "Icons/a" with ".png" ends in
    /// "Icons/a_random_fail.png". A queued request keeps the outcome rolled when it was asked for.
    /// </summary>
    private static string FullName(string path, string extension, int bundleIndex) =>
        GetBundleResourcesPath(bundleIndex) + path + (RandomlyFailLoad() ? "_random_fail" : "") + extension;

    private static void StallLikeSlowDisk()
    {
        // With randomSlowLoad at 2 the stall lies between 0.5 and 2; at 0, or without a queue,
        // there is none.
        if (asyncLoadQueue is { randomSlowLoad: > 0 and var longest }) DebugWindow.Lag(Rng.Shared.Range(longest * 0.25f, longest));
    }
}
