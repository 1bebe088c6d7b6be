// Nothing in the game calls these yet.
namespace Game;

public sealed partial class CharacterInfoAsset
{
    public SaveItemId GetPoolTimerSaveValue(CharacterType character) => UnlockValues(character).GetIntoPoolTimerSaveValue;
    public int GetPoolAfterHours(CharacterType character) => UnlockValues(character).GetIntoPoolAfterHours;
}
