// Nothing in the game calls these yet.
namespace Varnel.Base;

public partial class LevelLayoutAssetBase
{
    public List<Vector3> GetSpawnPositions(SpawnRandomType randomType) => GetSpawnPositionsAwayFrom(randomType, []);

    /// <summary>Adds all kinds whose names begin so, in whatever case, and returns their number.</summary>
    internal static int CollectGlobalTypesByPrefix(string prefix, List<GlobalType> types)
    {
        int before = types.Count;
        types.AddRange(Enum.GetValues<GlobalType>()
            .Where(type => type.ToString().StartsWith(prefix, StringComparison.InvariantCultureIgnoreCase)));
        return types.Count - before;
    }
}
