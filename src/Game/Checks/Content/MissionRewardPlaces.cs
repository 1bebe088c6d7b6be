/*
 * Joins the three reward lists of every mission into one sequence for rules that treat them alike.
 * A place names the list and the level, as in "Missions[3].MissionRewards[0]", so rewards of the
 * same level share it.
 */
namespace Game;

/// <summary>All rewards of all missions, with the places where they stand.</summary>
internal static class MissionRewardPlaces
{
    /// <summary>
    /// The sequence is lazy: the assets are read while the caller enumerates, and again at each new
    /// enumeration.
    /// </summary>
    public static IEnumerable<(MissionsAsset Missions, string Place, Mission.Reward Reward)> All(ContentCheck check)
    {
        foreach (MissionsAsset missions in check.All<MissionsAsset>())
            for (int i = 0; i < missions.Missions.Length; i++)
            {
                Mission mission = missions.Missions[i];
                foreach ((string list, Mission.Rewards[] levels) in new[]
                {
                    (nameof(mission.MissionRewards), mission.MissionRewards),
                    (nameof(mission.MissionClaimRewards), mission.MissionClaimRewards),
                    (nameof(mission.MissionReachedRewards), mission.MissionReachedRewards),
                })
                    for (int level = 0; level < levels.Length; level++)
                        foreach (Mission.Reward reward in levels[level].TargetRewards)
                            yield return (missions, Place.Of(nameof(missions.Missions), i, Place.Of(list, level)), reward);
            }
    }
}
