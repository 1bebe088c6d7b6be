namespace Varnel.Skills;

public abstract partial class ItemAssetBase
{
    /// <summary>The first stat of that type counts.</summary>
    public float GetStatValue(StatType type, int level)
    {
        foreach (ItemStat stat in stats)
            if (stat.statType == type) return stat.value.GetValue(level);
        return 0;
    }
}
