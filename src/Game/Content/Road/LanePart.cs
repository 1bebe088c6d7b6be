namespace Game;

public struct LanePart
{
    /// <summary>The site's template; only the low byte counts, and 128 to 255 place nothing.</summary>
    public int AssetIndex;
    public float LayerMultiplier;
}
