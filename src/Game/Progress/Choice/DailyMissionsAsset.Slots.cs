namespace Game;

public sealed partial class DailyMissionsAsset
{
    private static UserData Saved => MainBase.UserDataInstance;

    /// <summary>Whether the place holds a mission. A save can name one that the game no longer has: then it is free again.</summary>
    public bool IsSlotActive(int slot) => Saved.getFlag(CurrentDailyMissions[slot].ActiveSaveValue) && MissionOf(slot) is not null;

    /// <summary>Seconds until an empty place is filled again; below 1 it is time.</summary>
    public int GetSkipCooldownRemaining(int slot)
    {
        ref readonly CurrentDailyMission place = ref CurrentDailyMissions[slot];
        // The 0 of a place that was never skipped lies farther back than a whole number reaches, from 2038 on.
        long end = (uint)Saved.getInt(place.SkipCooldownSaveValue) + place.SkipCooldownInMinutes * 60L;
        return (int)Math.Max(end - (uint)MainBase.SecondsSinceEpoch, int.MinValue);
    }

    /// <summary>Gives an empty place a new mission once its time has come, and answers whether it has one.</summary>
    public bool RefreshSlot(int slot)
    {
        if (!IsSlotActive(slot) && GetSkipCooldownRemaining(slot) < 1) DataHandler.instance!.RandomizeNewDailyMissions(slot);
        return IsSlotActive(slot);
    }

    public string GetSlotDescription(int slot) => MissionOf(slot) is { } mission ? LocalizationTable.Get(mission.MissionDesc) : "";
    public SpriteId GetSlotIcon(int slot) => MissionOf(slot)?.DailyMissionIcon ?? SpriteId.None;
    public Sprite? GetSlotIconSprite(int slot) => ResLoad.GetImage(GetSlotIcon(slot));

    /// <summary>The mission that the place names, also while it is empty.</summary>
    public DailyMission? MissionOf(int slot)
    {
        int index = Saved.getInt(CurrentDailyMissions[slot].MissionIndexSaveValue);
        return (uint)index < (uint)Missions.Length ? Missions[index] : null;
    }
}
