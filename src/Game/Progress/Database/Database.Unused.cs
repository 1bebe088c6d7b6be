// Nothing in the game calls these yet.
namespace Varnel.Database;

public sealed partial class Database
{
    /// <summary>How far each item has been upgraded. No item can be yet.</summary>
    public Dictionary<GlobalType, ItemStats> itemStatsDict { get; } = new(10);
}
