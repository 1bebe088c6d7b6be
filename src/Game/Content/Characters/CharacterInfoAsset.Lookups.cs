/*
 * Looks up what the game knows of a character: names, icons, sounds, save values and clips. The
 * look-ups by character go through Of, which finds the record by number or gives an empty one, so
 * an unknown character yields default values instead of an exception. Texts then pass through
 * LocalizationTable and pictures through ResLoad. The clip look-ups index their lists directly and
 * need a valid rig and clip.
 */
namespace Game;

public sealed partial class CharacterInfoAsset
{
    /// <summary>
    /// Made with new() so that the initialisers run: its arrays are empty rather than null, and
    /// loops over its stunts simply end.
    /// </summary>
    private static readonly CharacterInfo Nobody = new();

    /// <summary>An empty record for no character, as with all look-ups here.</summary>
    public CharacterInfo GetCharacterInfo(CharacterType character) => Of(character);
    public SaveFlagId GetUnlockSaveValue(CharacterType character) => Of(character).UnlockSaveValue;
    public SaveItemId GetAccessorySaveValue(CharacterType character) => Of(character).AccessoryEquippedSaveValue;
    public string GetCharacterNameText(CharacterType character) => LocalizationTable.Get(Of(character).CharacterName);
    public Sprite? GetCharacterIcon(CharacterType character) => ResLoad.GetImage(Of(character).characterIcon);
    public Sprite? GetCharacterIconLost(CharacterType character) => ResLoad.GetImage(Of(character).characterIconLost);
    public BundleLoadRequest? GetCharacterIconAsync(CharacterType character) => ResLoad.GetImageAsync(Of(character).characterIcon);
    public SoundEffectId GetSelectAudio(CharacterType character) => Of(character).CharacterSelectAudio;
    public SoundEffectId GetSpecialJumpAudio(CharacterType character) => Of(character).CharacterSpecialJumpAudio;
    public SoundEffectId GetFallAudio(CharacterType character) => Of(character).CharacterFallAudio;
    /// <summary>
    /// An unknown character gets Default, as that rig is number 0.
    /// </summary>
    public CharacterRigType GetRigType(CharacterType character) => Of(character).characterRigType;
    public bool HasCopyValuesFrom(CharacterType character) => Of(character).CopyValuesFrom != CharacterType.None;

    /// <summary>
    /// Rigs count from 0, so nothing is subtracted here. A rig beyond the list throws.
    /// </summary>
    public AnimationClipInfos GetAnimationClipInfos(CharacterRigType rig) => animationClipInfos[(int)rig];

    /// <summary>
    /// The character gives the rig and the rig gives the clips. Clip types start at 1, so type 3 is
    /// entry 2; type 0 would become −1 and throw.
    /// </summary>
    public Clip? GetAnimationClip(CharacterType character, AnimationClipType clip) =>
        animationClipInfos[(int)GetRigType(character)].animClipInfos[(int)clip - 1].animationClip;

    /// <summary>
    /// Returns a reference, which spares copying the large record; readonly keeps callers from
    /// changing the shared one.
    /// </summary>
    private ref readonly CharacterInfo Of(CharacterType character)
    {
        // Korvel, 1, is entry 0. None becomes −1, which as uint is 4294967295, so the one
        // comparison rejects it along with numbers beyond the list.
        int index = (int)character - 1;
        if ((uint)index < (uint)Characters.Length) return ref Characters[index];
        return ref Nobody;
    }
}
