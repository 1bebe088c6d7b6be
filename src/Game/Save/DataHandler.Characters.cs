/*
 * Answers what the player has unlocked, equipped and upgraded: characters, accessories, power-ups
 * and stunts. The only state here is the selected character. The queries give fixed answers
 * through NotYet, mostly false or 0, and the Try methods report failure in their result, not by an
 * exception, so callers have to look at it.
 */
namespace Game;

public sealed partial class DataHandler
{
    /// <summary>
    /// Starts at Korvel, so there is a selection before anything is loaded. Setting it checks no
    /// unlock.
    /// </summary>
    public CharacterType SelectedCharacter { get; set; } = CharacterType.Korvel;
    /// <summary>
    /// The answer is false for the selected character too, so don't take selection as proof of an
    /// unlock.
    /// </summary>
    public bool IsCharacterUnlocked(CharacterType character) => NotYet.Answer(false);
    public bool IsCharacterAvailable(CharacterType character) => NotYet.Answer(false);
    public int GetUnlockedCharacterCount() => NotYet.Answer(0);
    public bool TryToUnlockCharacter(CharacterType character, CharacterUnlockReason source) => NotYet.Answer(false);
    public string GetCharacterString(CharacterType character) => NotYet.Answer("");
    /// <summary>
    /// Gives an empty string, not null, as does the shorter overload, so the result can be joined
    /// to other text.
    /// </summary>
    public string GetCharacterString(CharacterType character, AccessoryType accessory) => NotYet.Answer("");

    public bool IsAccessoryUnlocked(AccessoryType accessory) => NotYet.Answer(false);
    public bool TryUnlockAccessory(AccessoryType accessory) => NotYet.Answer(false);
    /// <summary>
    /// The answer is the AccessoryType numbered 0, whichever character is asked for.
    /// </summary>
    public AccessoryType GetCharactersEquippedAccessory(CharacterType character) => NotYet.Answer<AccessoryType>(default);
    public bool TrySetCharacterEquippedAccessory(CharacterType character, AccessoryType accessory) => NotYet.Answer(false);

    public bool IsPowerUpUnlocked(GlobalType type) => NotYet.Answer(false);
    public bool IsSuperHeroUnlocked => NotYet.Answer(false);
    public void IncreaseSuperHeroCount() => NotYet.Say();
    public int GetSuperHeroCount() => NotYet.Answer(0);
    public bool IsSelectedCharacterPowerUpUnlocked(LaneObjectType type) => NotYet.Answer(false);
    public int GetCharacterPowerUpLevel(CharacterType character, GlobalType type) => NotYet.Answer(0);
    /// <summary>
    /// The type of the second argument picks the overload; a bare 0 converts to both enums and
    /// doesn't compile, so name the member.
    /// </summary>
    public int GetCharacterPowerUpLevel(CharacterType character, LaneObjectType type) => NotYet.Answer(0);
    public float GetCharacterPowerUpCurrentDuration(CharacterType character, GlobalType type) => NotYet.Answer(0f);
    /// <summary>
    /// A price of 0 doesn't mean that an upgrade will succeed: TryUpgradePowerUp answers false.
    /// </summary>
    public int GetCharacterPowerUpNextLevelPrice(CharacterType character, GlobalType type) => NotYet.Answer(0);
    public bool TryUpgradePowerUp(CharacterType character, GlobalType type) => NotYet.Answer(false);

    public int GetCharacterStuntLevel(CharacterType character, StuntType stunt) => NotYet.Answer(0);
    public bool IsCharacterStuntUnlocked(CharacterType character, StuntType stunt) => NotYet.Answer(false);
    public bool TryUpgradeStunt(CharacterType character, StuntType stunt) => NotYet.Answer(false);
    /// <summary>
    /// Returns a count, here 0, so a caller can tell whether anything new was unlocked.
    /// </summary>
    public int UnlockAllFreeStuntsForCharacter(CharacterType character) => NotYet.Answer(0);
    public int UnlockAllFreeStunts() => NotYet.Answer(0);
    public int GetCharacterUnlockedStuntCount(CharacterType character) => NotYet.Answer(0);
    public int GetUnlockedStuntCount(CharacterType character) => NotYet.Answer(0);
    /// <summary>
    /// Available and unlocked are separate questions; ask the one that is meant, even though both
    /// answer false.
    /// </summary>
    public bool IsStuntsAvailable => NotYet.Answer(false);
    public bool IsStuntsUnlocked => NotYet.Answer(false);
    public void SafetyCheckStuntUnlocks() => NotYet.Say();
}
