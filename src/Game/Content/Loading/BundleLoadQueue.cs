namespace Varnel.Base;

/// <summary>Loads what is asked of one bundle, a few assets at a time and in the order in which they were asked for.</summary>
/// <remarks>
/// Bundle: opens the bundle itself.<br/>
/// Loads: begins the loads, takes what has come, and looks after those that take too long.<br/>
/// Screen (in Interface): tells the loading screen of loads that take too long.<br/>
/// </remarks>
public sealed partial class BundleLoadQueue(string bundleName)
{
    public const int UsualSimultaneous = 15, UsualPerFrame = 5;

    private readonly List<BundleLoadRequest> listLoads = new(15);
    private readonly Dictionary<string, BundleLoadRequest> cachedRequests = new(25);

    /// <summary>The costs of all loads under way.</summary>
    private int countOngoing;

    // Bounds on the costs of loads; the load that reaches a bound still begins.
    public int maxSimultaneous { get; set; } = UsualSimultaneous;
    public int maxPerFrame { get; set; } = UsualPerFrame;

    /// <summary>Up to so many seconds are added to each load, to play as from a slow disk.</summary>
    public float randomSlowLoad { get; set; }
    /// <summary>While it is on, no load comes to its end.</summary>
    public bool disableUpdate { get; set; }

    /// <summary>The path's request, a new one when there is none. Whoever asks next gets it too, if it goes into the cache.</summary>
    public BundleLoadRequest Enqueue(string path, byte loadCost, bool cache)
    {
        if (cachedRequests.TryGetValue(path, out BundleLoadRequest? known)) return known;
        BundleLoadRequest request = new(path, loadCost);
        listLoads.Add(request);
        if (cache) cachedRequests.Add(path, request);
        return request;
    }

    /// <summary>Whoever asks for a path next gets a new request.</summary>
    public void ClearCache() => cachedRequests.Clear();
}
