namespace Game;

public sealed partial class Main
{
    public BonusCharacterSet? CurrentFreeRunBonusCharacters { get; set; }
    public BonusCharacterSet? CurrentMissionBonusCharacters { get; set; }
    public SessionStatistics sessionStatisticsValues { get; private set; } = new();

    public void CreateOrClearSessionStatistics() => sessionStatisticsValues = new SessionStatistics();

    /// <summary>Draws new bonus characters when a run has been counted since the last ones.</summary>
    public void CheckBonusCharacters(MissionType mode) => NotYet.Say();

    /// <summary>What that character would bring to a run.</summary>
    public string GetBonusText(MissionType mode, int entryIndex) => NotYet.Answer("");
}
