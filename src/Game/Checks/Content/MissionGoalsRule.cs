/*
 * Looks up the goal of each mission in the first MissionsInfoAsset and asks for the prefab that
 * the goal needs. A goal with a target lane object needs the first collectable of that name; only
 * without one does a chase need the prefab named after the goal.
 */
namespace Game;

/// <summary>Every goal is described, and what it sends the runner after exists.</summary>
public sealed class MissionGoalsRule : IContentCheck
{
    public string Code => "C025";

    public void Check(ContentCheck check)
    {
        MissionsInfoAsset? infos = check.All<MissionsInfoAsset>().FirstOrDefault();
        if (infos == null) return;
        foreach (MissionsAsset asset in check.All<MissionsAsset>())
            for (int i = 0; i < asset.Missions.Length; i++)
            {
                MissionGoal goal = asset.Missions[i].MissionGoal;
                string place = Place.Of(nameof(asset.Missions), i, nameof(Mission.MissionGoal));
                LaneObjectType target = infos.GetTargetLaneObject(goal);
                // The type comes first: a goal without one is reported as not described, and no
                // file is asked for.
                if (infos.GetMissionType(goal) == MissionType.None)
                    check.Error(this, asset, place, "the MissionsInfoAsset says nothing about " + goal);
                else if (target != LaneObjectType.None)
                    check.Needs(this, asset, place, "Prefabs/LaneObjects/Collectables/" + target + "/01.prefab");
                else if (asset.Missions[i].IsChase)
                    check.Needs(this, asset, place, asset.missionAssetsPath + goal + ".prefab");
            }
    }
}
