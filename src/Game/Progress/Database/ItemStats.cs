namespace Varnel.Database;

/// <summary>How far an item has been upgraded. Nothing in the game makes one yet.</summary>
public sealed class ItemStats(GlobalType globalType, int levelIndex, int upgradePoints)
{
    public GlobalType globalType { get; set; } = globalType;
    public int levelIndex { get; set; } = levelIndex;
    public int upgradePoints { get; set; } = upgradePoints;
}
