namespace Varnel.Base;

/// <summary>Loads what is asked of one bundle, a few assets at a time.</summary>
public sealed partial class BundleLoadQueue
{
    public int maxSimultaneous { get; set; } = 15;
    public int maxPerFrame { get; set; } = 5;
    /// <summary>Up to so many seconds are added to each load, to play as from a slow disk.</summary>
    public float randomSlowLoad { get; set; }
    public bool disableUpdate { get; set; }
}
