namespace Game;

/// <summary>What the server may configure. The names are the keys under which the device keeps it.</summary>
public enum ClientConfigType : short
{
    None = 0, Translations, BossValues, ServerSettingChanges, IntValues, DailyEvents, SpecialEvents, GeneralConfigs, MAX,
}
