/*
 * Works out what a mission asks for and how much of it the run has done. Progress comes from the
 * run's statistics, or for a word from the letters held by the level's energy controller, and is
 * capped by the target, so without a target it never rises above 0.
 */
namespace Game;

public sealed partial class RunStatistics
{
    /// <summary>What the mission asks for; −1 means the run's own. With <paramref name="previous"/>, what was reached last.</summary>
    public int GetMissionTarget(int index, bool previous)
    {
        if (PlayMode != PlayMode.mission || MissionsAsset.Find(index < 0 ? CurrentMissionIndex : index) is not { } mission) return 0;
        if (CurrentMissionType != MissionType.Collect_Letters) return previous ? mission.previousTarget : mission.currentTarget;
        // Once completion has reached targetMax.Length no word is left to find, and the target is
        // 0.
        bool hasWord = previous ? mission.completion > 0 : mission.completion < mission.targetMax.Length;
        return hasWord ? mission.GetCurrentTargetString().Length : 0;
    }

    /// <summary>How much of <see cref="GetMissionTarget"/> the run has done.</summary>
    public int GetMissionProgress(int index, bool previous) => Math.Min(GetMissionTarget(index, previous), CurrentMissionType switch
    {
        MissionType.Run => getStatValue(StatId.MissionDistanceRan),
        MissionType.Refill_Timed => getStatValue(StatId.SecondsRunned),
        MissionType.Collect or MissionType.Grind => getStatValue(StatId.CountMissionItemCollected),
        MissionType.Collect_Letters => CountLetters(MissionsAsset.Find(index < 0 ? CurrentMissionIndex : index)),
        MissionType.Get_StuntPoints => getStatValue(StatId.StuntsPerformed),
        _ => 0,
    });

    private static int CountLetters(Mission? mission)
    {
        if (mission is null || LevelController.instance == null) return 0;
        string word = mission.GetCurrentTargetString();
        System.Text.StringBuilder collected = LevelController.instance.energyController.lettersCollected;
        int count = 0;
        // Letters count by their place, and a blank matches nothing: for the word JUMP, collected
        // as "J MP", this gives 3.
        for (int i = 0; i < word.Length && i < collected.Length; i++)
            if (collected[i] == word[i]) count++;
        return count;
    }
}
