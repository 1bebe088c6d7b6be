/*
 * Daily missions sit in numbered places, and the save holds each place's mission index, progress,
 * active flag and skip time. A draw clears a place, saves the new index and flag, then has
 * LoadDailyMission set up the mission from the saved progress. BeginDay redraws the places through
 * RandomizeNewDailyMissions(-1), while loadMissions brings active ones back through
 * LoadDailyMissions. Queries go through FindDailyMission, which answers null for a slot out of
 * range.
 */
namespace Game;

public sealed partial class DataHandler
{
    private static DailyMissionsAsset DailyMissions => Loader.dailyMissionsAsset;

    /// <summary>
    /// Without a mission the comparison is null &gt; 0, which is false, so an empty place keeps
    /// AreDailyMissionsCompleted from being true.
    /// </summary>
    public bool IsCurrentDailyMissionCompleted(int slot) => FindDailyMission(slot)?.completion > 0;

    public bool AreDailyMissionsCompleted
    {
        get
        {
            for (int slot = 0; slot < DailyMissions.CurrentDailyMissions.Length; slot++)
                if (!IsCurrentDailyMissionCompleted(slot)) return false;
            return true;
        }
    }

    // −1 for a place that does not exist or holds nothing.
    public int GetCurrentDailyMissionProgress(int slot) => FindDailyMission(slot)?.progress ?? -1;
    /// <summary>
    /// The target is picked by place, so one mission can ask for different amounts in different
    /// places.
    /// </summary>
    public int GetCurrentDailyMissionTarget(int slot) => FindDailyMission(slot)?.targetMax[slot] ?? -1;

    public void SetDailyMissionActive(int slot, bool active)
    {
        if (IsDailySlot(slot)) userData.setFlag(DailyMissions.CurrentDailyMissions[slot].ActiveSaveValue, active);
    }

    /// <summary>Takes the mission away; its place stays empty for a while.</summary>
    public void SkipDailyMission(int slot)
    {
        if (!IsDailySlot(slot)) return;
        SetDailyMissionActive(slot, active: false);
        userData.setInt(DailyMissions.CurrentDailyMissions[slot].SkipCooldownSaveValue, Tools.getSecondsSinceEpoch());
    }

    /// <summary>Gives one chest a day for all daily missions together.</summary>
    public bool TryClaimDailyMissions()
    {
        // Only the flag is asked here, so the caller must check AreDailyMissionsCompleted first.
        if (userData.getFlag(SaveFlagId.DailyMissionsClaimed)) return false;
        AddNewChest(GlobalType.Chest_Best, ChestGainReason.daily_mission_reward);
        userData.setFlag(SaveFlagId.DailyMissionsClaimed, true);
        userData.addInt(SaveItemId.DailyRewardsClaimed, 1);
        return true;
    }

    /// <summary>Draws a new mission for one place, or for all with −1.</summary>
    public void RandomizeNewDailyMissions(int slot)
    {
        int first = slot, last = slot;
        if (slot == -1)
        {
            (first, last) = (0, DailyMissions.CurrentDailyMissions.Length - 1);
            // An unclaimed chest must be given before the draw sets progress to 0, and before the
            // flag is cleared, or a chest already claimed would be given again.
            if (AreDailyMissionsCompleted) TryClaimDailyMissions();
            userData.setFlag(SaveFlagId.DailyMissionsClaimed, false);
        }
        // The places share this list, so a mission drawn or refused for one is not tried for the
        // next.
        List<int> candidates = [.. Enumerable.Range(0, DailyMissions.Missions.Length)];
        for (int i = first; i <= last; i++) DrawDailyMission(i, candidates);
    }

    // Nothing in the game counts towards daily missions yet; their screen and the runs are ready for it.
    public void TryAddDailyMissionProgress(DailyMissionType type, int argument, int amount) { }
    public bool NeedToTrackDailyMissions => false;

    /// <summary>The place stays empty when nothing that is left suits the player or the other places.</summary>
    private void DrawDailyMission(int slot, List<int> candidates)
    {
        ref readonly CurrentDailyMission place = ref DailyMissions.CurrentDailyMissions[slot];
        // Clearing comes first, so that the place is left inactive when the candidates run out.
        userData.setInt(place.ProgressSaveValue, 0);
        userData.setFlag(place.ActiveSaveValue, false);
        while (candidates.Count > 0)
        {
            int at = Rng.Shared.Range(0, candidates.Count), drawn = candidates[at];
            candidates.RemoveAt(at);
            if (!DailyMissions.CanAssignToSlots(drawn)) continue;
            userData.setInt(place.MissionIndexSaveValue, drawn);
            userData.setFlag(place.ActiveSaveValue, true);
            LoadDailyMission(slot);
            return;
        }
    }

    private void LoadDailyMissions()
    {
        // loadMissions has checked only missionsAsset, so this asset can still be missing here.
        if (DailyMissions == null) return;
        for (int slot = 0; slot < DailyMissions.CurrentDailyMissions.Length; slot++)
            if (DailyMissions.IsSlotActive(slot)) LoadDailyMission(slot);
    }

    private void LoadDailyMission(int slot)
    {
        // Callers must make sure that the place has a mission, as null is not handled here.
        DailyMission mission = FindDailyMission(slot)!;
        mission.SetSpecificTarget(slot);
        mission.LoadSaveValue(userData.getInt(DailyMissions.CurrentDailyMissions[slot].ProgressSaveValue));
    }

    private void SaveDailyMission(int slot, DailyMission mission) =>
        userData.setInt(DailyMissions.CurrentDailyMissions[slot].ProgressSaveValue, mission.GetSaveValue());

    private static DailyMission? FindDailyMission(int slot) => IsDailySlot(slot) ? DailyMissions.MissionOf(slot) : null;

    /// <summary>
    /// As uint, −1 becomes 4294967295, so one comparison refuses negative slots and those past the
    /// end.
    /// </summary>
    private static bool IsDailySlot(int slot) => (uint)slot < (uint)DailyMissions.CurrentDailyMissions.Length;
}
