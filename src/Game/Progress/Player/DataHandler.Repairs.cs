namespace Game;

// Repairs of the meta area are bought one behind the other.
public sealed partial class DataHandler
{
    /// <summary>How many repairs are done. A damaged save can hold a number below 0.</summary>
    public int GetMissionFixedDoneCount() => Math.Max(userData.getInt(SaveItemId.MissionFixesDoneCount), 0);

    public bool CanAffordNextRepairable => FindNextRepair() is { } next && CheckIfEnoughResources(next.Costs)
        && GetCompletedMissionsCount() >= next.missionsRequired;

    /// <summary>Asks for the costs alone: who may repair is up to the screen.</summary>
    public bool TryToBuyNextRepairablesLevel()
    {
        if (FindNextRepair() is not { } next || !TrySpendCurrencies(next.Costs)) return false;
        userData.setInt(SaveItemId.MissionFixesDoneCount, GetMissionFixedDoneCount() + 1);
        return true;
    }

    private RepairableLevel? FindNextRepair()
    {
        RepairableLevel[] levels = Loader.MissionFixesAsset.RepairableLevels;
        int done = GetMissionFixedDoneCount();
        return done < levels.Length ? levels[done] : null;
    }
}
