namespace Game;

public struct CharacterUnlockValues
{
    public CharacterType characterType;
    public UnlockType UnlockType;
    public int UnlockPrice;
    public int RunBonusAvailabilityLevel;
    public int RunsToGetIntoPool;
    public SaveItemId GetIntoPoolTimerSaveValue;
    public int GetIntoPoolAfterHours;
    public int UnlockPriceRuntime;
}
