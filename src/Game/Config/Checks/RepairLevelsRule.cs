/*
 * Walks the repair levels in order and checks their mission counts, costs and pieces. It carries
 * three things from level to level: the missions required so far, all pieces seen, and the pieces
 * standing in the level before. They are updated only after the level has been compared with them.
 */
namespace Game;

/// <summary>The meta area grows by one piece with each repair.</summary>
public sealed class RepairLevelsRule : IContentCheck
{
    public string Code => "C028";

    public void Check(ContentCheck check)
    {
        int missions = check.All<MissionsAsset>().Sum(asset => asset.Missions.Length);
        foreach (MissionFixesAsset asset in check.All<MissionFixesAsset>())
        {
            HashSet<RepairableType> seen = [], standing = [];
            int required = 0;
            for (int i = 0; i < asset.RepairableLevels.Length; i++)
            {
                RepairableLevel level = asset.RepairableLevels[i];
                string place = string.Create(CultureInfo.InvariantCulture, $"RepairableLevels[{i}].");
                // Equal numbers fail too: of 2, 5, 5 the third is reported. The first level needs
                // at least 1.
                if (level.missionsRequired <= required || level.missionsRequired > missions)
                    check.Error(this, asset, place + nameof(level.missionsRequired), "each repair needs more missions than the one before, and no more than there are");
                required = level.missionsRequired;
                if (level.Costs.DistinctBy(cost => cost.Type).Count() != level.Costs.Length)
                    check.Error(this, asset, place + nameof(level.Costs), "a resource stands here twice: the player would be asked for too little");

                HashSet<RepairableType> shown = [.. level.LevelActions.Where(action => action.RepairAction == RepairActionType.Show).Select(action => action.RepairableType)];
                // A set counts a piece shown twice only once, and pieces from earlier levels are
                // not new.
                if (shown.Count(piece => !seen.Contains(piece)) > 1)
                    check.Error(this, asset, place + nameof(level.LevelActions), "two new pieces would be built at once");
                // If A is shown in level 1, not in level 2, and again in level 3, then level 3 is
                // reported.
                foreach (RepairableType piece in shown)
                    if (seen.Contains(piece) && !standing.Contains(piece))
                        check.Error(this, asset, place + nameof(level.LevelActions), piece + " is missing in the level before: it would vanish for a while");
                // Must come after both tests, or no piece would ever count as new.
                seen.UnionWith(shown);
                standing = shown;
            }
        }
    }
}
