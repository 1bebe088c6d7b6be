/*
 * Holds the player's side of the missions: the story missions by index and the daily missions by
 * slot. The selected index is the only state kept here; the other questions and commands go to
 * NotYet, except for two daily members with a fixed result. Stunts and daily notices build on the
 * completed count, and a new day draws its missions through RandomizeNewDailyMissions.
 */
namespace Game;

public sealed partial class DataHandler
{
    /// <summary>
    /// Counts from zero: IsStuntsUnlocked compares it with FirstStuntMission - 1, so mission 5 has
    /// index 4.
    /// </summary>
    public int SelectedMissionIndex { get; set; }
    /// <summary>
    /// When a newer save is taken over this runs first, then SafetyCheckMissionUnlocks, then the
    /// stunt check.
    /// </summary>
    public void loadMissions() => NotYet.Say();
    public void SafetyCheckMissionUnlocks() => NotYet.Say();
    /// <summary>Completes the mission's current target and answers what was given for it.</summary>
    public Structs.Value[] TryCompleteMission(int index) => NotYet.Answer<Structs.Value[]>([]);
    public void UpdateMissionProgress(int index, int amount, bool allowComplete) => NotYet.Say();
    public bool TryClaimMission(int index, bool silent) => NotYet.Answer(false);
    public int TryClaimUnclaimedMissions(int completed, int claimed) => NotYet.Answer(0);
    public int GetMissionTargetValue(int index) => NotYet.Answer(0);
    public int GetMissionPreviousTargetValue(int index) => NotYet.Answer(0);
    public float GetMissionDifficultyModifier(int index) => NotYet.Answer(0f);
    public bool GetIfMissionHelpsWithFixes(int index) => NotYet.Answer(false);
    public int GetNextMissionIndex() => NotYet.Answer(0);
    /// <summary>
    /// Other code sets its thresholds by this count: below 1 Announce shows no daily notices, and
    /// from Configs.FirstStuntMission on the stunts are open.
    /// </summary>
    public int GetCompletedMissionsCount() => NotYet.Answer(0);
    public int GetClaimedMissionsCount() => NotYet.Answer(0);
    public void SetMissionCompleteCount(int count) => NotYet.Say();
    public int GetMissionFixedDoneCount() => NotYet.Answer(0);
    public bool CanAffordNextRepairable => NotYet.Answer(false);
    public bool TryToBuyNextRepairablesLevel() => NotYet.Answer(false);

    /// <summary>Draws a new mission for one place, or for all with −1.</summary>
    public void RandomizeNewDailyMissions(int slot) => NotYet.Say();
    public void SetDailyMissionActive(int slot, bool active) => NotYet.Say();
    public void SkipDailyMission(int slot) => NotYet.Say();
    public bool TryClaimDailyMission(int slot) => NotYet.Answer(false);
    public bool TryClaimDailyMissions() => NotYet.Answer(false);
    public bool IsCurrentDailyMissionCompleted(int slot) => NotYet.Answer(false);
    public bool IsCurrentDailyMissionClaimed(int slot) => NotYet.Answer(false);
    public bool AreDailyMissionsCompleted => NotYet.Answer(false);
    public bool isDailyMissionComplete(DailyMissionType type) => NotYet.Answer(false);
    public int GetCurrentDailyMissionProgress(int slot) => NotYet.Answer(0);
    public int GetCurrentDailyMissionTarget(int slot) => NotYet.Answer(0);
    public void UpdateDailyMissionProgress(int slot, int amount, bool flag, DailyMissionType type, int argument) => NotYet.Say();
    /// <summary>
    /// Does nothing, so a call leaves progress and save as they were.
    /// </summary>
    public void TryAddDailyMissionProgress(DailyMissionType type, int amount, int argument) { }
    /// <summary>
    /// Constant, so a caller that asks first skips its daily tracking.
    /// </summary>
    public bool NeedToTrackDailyMissions => false;
}
