/*
 * Checks the settings that only some types of missions need. The type comes from the first
 * MissionsInfoAsset, without which nothing is checked.
 */
namespace Game;

/// <summary>What missions of a kind need to be playable.</summary>
public sealed class MissionTuningRule : IContentCheck
{
    public string Code => "C023";

    public void Check(ContentCheck check)
    {
        MissionsInfoAsset? infos = check.All<MissionsInfoAsset>().FirstOrDefault();
        if (infos == null) return;
        foreach (MissionsAsset asset in check.All<MissionsAsset>())
            for (int i = 0; i < asset.Missions.Length; i++)
            {
                Mission mission = asset.Missions[i];
                MissionType type = infos.GetMissionType(mission.MissionGoal);
                // MissionGoalsRule reports goals without a type, so they are passed over here.
                if (type is MissionType.None or MissionType.Run) continue;
                // The smallest of the three distances decides, and the error names the first field
                // whichever is too small.
                if (Math.Min(mission.TargetSpacing1, Math.Min(mission.TargetSpacing2, mission.TargetSpacing3)) <= 0)
                    Error(nameof(mission.TargetSpacing1), "the targets need a distance from each other, for all three stars");
                if (type == MissionType.Refill_Timed && mission.MissionDifficultyModifier >= 0)
                    Error(nameof(mission.MissionDifficultyModifier), "the energy must fall, or the run never ends");
                // Words of 3, 5 and 7 letters need the targets 3, 5 and 7, in this order. A list
                // of targets that is not three long fails as well.
                string[] words = [mission.TargetString1, mission.TargetString2, mission.TargetString3];
                if (type == MissionType.Collect_Letters && !words.Select(word => word.Length).SequenceEqual(mission.targetMax))
                    Error(nameof(mission.targetMax), "the targets are the numbers of letters in " + string.Join(", ", words));

                void Error(string field, string text) => check.Error(this, asset, Place.Of(nameof(asset.Missions), i, field), text);
            }
    }
}
