/*
 * Walks the levels of each MissionFixesAsset in order and reports mission requirements, costs and
 * Show actions that do not fit together. Three values pass from one level to the next: the last
 * requirement, the pieces shown so far and the pieces shown by the level just before. So the order
 * of the levels matters, and these values begin anew with each asset.
 */
namespace Game;

/// <summary>The meta area grows by one piece with each repair.</summary>
public sealed class RepairLevelsRule : IContentCheck
{
    public string Code => "C028";

    public void Check(ContentCheck check)
    {
        // With several assets the longest list of missions counts. DefaultIfEmpty gives 0 where
        // there is none, as Max would throw; any positive requirement is then too high.
        int missions = check.All<MissionsAsset>().Select(asset => asset.Missions.Length).DefaultIfEmpty().Max();
        foreach (MissionFixesAsset asset in check.All<MissionFixesAsset>())
        {
            HashSet<RepairableType> seen = [], standing = [];
            int required = 0;
            for (int i = 0; i < asset.RepairableLevels.Length; i++)
            {
                RepairableLevel level = asset.RepairableLevels[i];
                string inMissions = Place.Of(nameof(asset.RepairableLevels), i, nameof(level.missionsRequired));
                string inCosts = Place.Of(nameof(asset.RepairableLevels), i, nameof(level.Costs));
                string inActions = Place.Of(nameof(asset.RepairableLevels), i, nameof(level.LevelActions));
                // With 10 missions, requirements of 2, 5, 5 and 12 report the third level, which
                // does not rise, and the fourth, which is out of reach.
                if (level.missionsRequired <= required || level.missionsRequired > missions)
                    check.Error(this, asset, inMissions, "repairs need more and more missions, but no more than there are");
                // Taken over even after an error, so that one wrong number does not condemn all
                // that follow: 3, 9, 4, 5 reports only the 4.
                required = level.missionsRequired;
                if (level.Costs.DistinctBy(cost => cost.Type).Count() != level.Costs.Length)
                    check.Error(this, asset, inCosts, "a resource stands here twice, and each amount is shown and checked alone");

                HashSet<RepairableType> shown = [.. level.LevelActions
                    .Where(action => action.RepairAction == RepairActionType.Show).Select(action => action.RepairableType)];
                // Nothing has been seen before the first level, so that level too may show one
                // piece at most.
                if (shown.Count(piece => !seen.Contains(piece)) > 1)
                    check.Error(this, asset, inActions, "two new pieces would be built at once");
                // Levels that show {A}, {B} and {A, B} report A at the third: it was seen in the
                // first, but did not stand in the second.
                foreach (RepairableType piece in shown)
                    if (seen.Contains(piece) && !standing.Contains(piece))
                        check.Error(this, asset, inActions, piece + " is missing in the level before: it would vanish for a while");
                // Both sets change only after the comparisons above; done earlier, no piece would
                // count as new or as missing before.
                seen.UnionWith(shown);
                standing = shown;
            }
        }
    }
}
