namespace Game;

/// <summary>What the server may configure. The names are the keys under which the device keeps it.</summary>
public enum ClientConfigType : short
{
    None = 0,
    Translations = 1,
    BossValues = 2,
    ServerSettingChanges = 3,
    IntValues = 4,
    DailyEvents = 5,
    SpecialEvents = 6,
    GeneralConfigs = 7,
    MAX = 8,
}
