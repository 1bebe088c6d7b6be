namespace Varnel.Base;

/// <summary>An asset that was asked for; it may turn out to be missing. Whoever asks for the same path gets the same request.</summary>
public sealed class BundleLoadRequest(string? path, byte loadCost)
{
    /// <summary>The <see cref="frameDone"/> of a load that nobody times any more.</summary>
    public const int Untimed = int.MaxValue;

    /// <summary>The asset's full name in its bundle; none for a place in a list that needs no asset.</summary>
    public string? path { get; } = path;
    /// <summary>How many places the load takes among those that may run at once.</summary>
    public byte LoadCost { get; } = loadCost;

    public EngineObject? asset { get; set; }
    /// <summary>The kind of asset asked for; without one it comes as what it is.</summary>
    public Type? typeOverride { get; set; }
    /// <summary>0 waiting, 1 loading, 2 done.</summary>
    public byte started { get; set; }

    public AssetLoad? request { get; set; }
    public Bundle? assetBundle { get; set; }
    /// <summary>The load is given up when it takes too long: better no asset than a late one.</summary>
    public bool canTimeout { get; set; }
    /// <summary>How often the load was begun anew.</summary>
    public byte retryCount { get; set; }
    /// <summary>Treats the load as unfinished until it is begun anew, to see what a slow disk does.</summary>
    public bool simulateStuck { get; set; }
    /// <summary>Milliseconds that the load has taken so far; once it is done, the frame in which it was.</summary>
    public int frameDone { get; set; }
    /// <summary>The player was told that this load takes long.</summary>
    public bool reportedStuck { get; set; }

    public bool IsDone => started > 1;

    /// <summary>The asset as the root of a template.</summary>
    public Node? AssetTransform => (Node?)asset.Live();

    public void StartLoad(Bundle bundle)
    {
        if (GameLog.IsLevelOn(GameLogLevel.DLevel3)) Log.Info("BundlePath:" + path);
        assetBundle = bundle;
        request = bundle.LoadAsync(path!, typeOverride);
    }
}
