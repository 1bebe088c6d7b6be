namespace Game;

/// <summary>Where the state of one place for a daily mission is saved.</summary>
public struct CurrentDailyMission
{
    public SaveItemId MissionIndexSaveValue;
    public SaveItemId ProgressSaveValue;
    public SaveItemId SkipCooldownSaveValue;
    public SaveFlagId ActiveSaveValue;
    public int SkipCooldownInMinutes;
}
