/*
 * Says how one character is unlocked, at what price, and when he takes part in run bonuses. The
 * record stands in CharacterUnlocks.unlockValues at his number minus one: Yandle, 2, is entry 1.
 */
namespace Game;

public struct CharacterUnlockValues
{
    public CharacterType characterType;
    public UnlockType UnlockType;
    public int UnlockPrice;
    public int RunBonusAvailabilityLevel;
    public int RunsToGetIntoPool;
    public int UnlockPriceRuntime;

    // Nothing in the game reads these yet.
    public SaveItemId GetIntoPoolTimerSaveValue;
    public int GetIntoPoolAfterHours;
}
