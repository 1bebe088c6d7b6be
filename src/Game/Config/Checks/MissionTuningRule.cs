/*
 * Checks the numbers and words of each mission against its type, which MissionsInfoAsset derives
 * from the goal. Without that asset no type can be known, and the rule reports nothing.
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
                string place = string.Create(CultureInfo.InvariantCulture, $"Missions[{i}].");
                // Missions of type None and Run need no spacing. One bad value of the three is
                // enough, and the report names TargetSpacing1 in each case.
                if (type is not (MissionType.None or MissionType.Run) && (mission.TargetSpacing1 <= 0 || mission.TargetSpacing2 <= 0 || mission.TargetSpacing3 <= 0))
                    check.Error(this, asset, place + nameof(mission.TargetSpacing1), "the targets need a distance from each other, for all three stars");
                // Only a modifier below 0 passes; 0 would leave the energy as it is.
                if (type == MissionType.Refill_Timed && mission.MissionDifficultyModifier >= 0)
                    check.Error(this, asset, place + nameof(mission.MissionDifficultyModifier), "the energy must fall, or the mission never ends");
                string[] words = [mission.TargetString1, mission.TargetString2, mission.TargetString3];
                // The type stands in the loop condition, so other missions skip the loop. A
                // missing target counts as 0, so a word of five letters needs a 5 at its place,
                // while an empty word fits a missing target.
                for (int star = 0; type == MissionType.Collect_Letters && star < words.Length; star++)
                    if (words[star].Length != mission.targetMax.ElementAtOrDefault(star))
                        check.Error(this, asset, place + "TargetString" + (char)('1' + star), "the target is the number of letters in \"" + words[star] + "\"");
            }
    }
}
