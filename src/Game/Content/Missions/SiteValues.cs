namespace Game;

public struct SiteValues()
{
    /// <summary>0 or less for no cap.</summary>
    public int maxBlocksInAvailableList;
    [IndexedBy(typeof(Site), First = 1)] public SiteValue[] sites = [];
}
