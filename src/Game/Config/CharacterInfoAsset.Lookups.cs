/*
 * Answers questions about one character: its unlocking, names, icons, sounds, rig and accessories.
 * Each lookup hands NotYet.Answer a neutral value of its own return type: default for ids and
 * enums, 0 for numbers, false for yes or no.
 */
namespace Game;

public sealed partial class CharacterInfoAsset
{
    /// <summary>
    /// The value handed on is a new CharacterInfo and not null, so callers can read its fields
    /// without a test.
    /// </summary>
    public CharacterInfo GetCharacterInfo(CharacterType character) => NotYet.Answer<CharacterInfo>(new());
    public SaveFlagId GetUnlockSaveValue(CharacterType character) => NotYet.Answer<SaveFlagId>(default);
    public SaveItemId GetAccessorySaveValue(CharacterType character) => NotYet.Answer<SaveItemId>(default);
    /// <summary>
    /// The text is empty rather than null, so it can be joined or measured at once.
    /// </summary>
    public string GetCharacterNameText(CharacterType character) => NotYet.Answer("");
    public SpriteId GetCharacterIconId(CharacterType character) => NotYet.Answer<SpriteId>(default);
    /// <summary>
    /// Icons can be null, here and in the hidden and async variants, so callers must test before
    /// they draw or wait.
    /// </summary>
    public Sprite? GetCharacterIcon(CharacterType character) => NotYet.Answer<Sprite?>(null);
    public Sprite? GetCharacterIconHidden(CharacterType character) => NotYet.Answer<Sprite?>(null);
    public BundleLoadRequest? GetCharacterIconAsync(CharacterType character) => NotYet.Answer<BundleLoadRequest?>(null);
    public SoundEffectId GetSelectAudio(CharacterType character) => NotYet.Answer<SoundEffectId>(default);
    public SoundEffectId GetSpecialJumpAudio(CharacterType character) => NotYet.Answer<SoundEffectId>(default);
    public SoundEffectId GetFallAudio(CharacterType character) => NotYet.Answer<SoundEffectId>(default);
    public CharacterRigType GetRigType(CharacterType character) => NotYet.Answer<CharacterRigType>(default);
    /// <summary>
    /// An empty array, so that a loop over the accessories simply does nothing.
    /// </summary>
    public AccessoryType[] GetUsableAccessories(CharacterType character) => NotYet.Answer<AccessoryType[]>([]);
    public bool HasCopyValuesFrom(CharacterType character) => NotYet.Answer(false);
    public UnlockType GetUnlockType(CharacterType character) => NotYet.Answer<UnlockType>(default);
    public int GetUnlockPrice(CharacterType character) => NotYet.Answer(0);
    public SaveItemId GetPoolTimerSaveValue(CharacterType character) => NotYet.Answer<SaveItemId>(default);
    public int GetPoolAfterHours(CharacterType character) => NotYet.Answer(0);
}
