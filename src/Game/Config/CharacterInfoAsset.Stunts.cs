/*
 * Answers questions about the power-ups, stunts and animations of a character. Lists come back
 * empty, and a missing clip is null, so callers loop freely but must test the clip.
 */
namespace Game;

public sealed partial class CharacterInfoAsset
{
    /// <summary>
    /// The neutral value is −1, because 0 would be the first power-up.
    /// </summary>
    public int GetPowerUpIndex(CharacterType character, GlobalType powerUp) => NotYet.Answer<int>(-1);
    public SaveItemId GetPowerUpSaveValue(CharacterType character, GlobalType powerUp) => NotYet.Answer<SaveItemId>(default);
    public SaveItemId GetPowerUpSaveValue(CharacterType character, LaneObjectType collectable) => NotYet.Answer<SaveItemId>(default);
    public Stunt[] GetStunts(CharacterType character) => NotYet.Answer<Stunt[]>([]);
    public Stunt GetStunt(CharacterType character, StuntType stunt) => NotYet.Answer<Stunt>(default);
    public SaveItemId GetStuntSaveValue(CharacterType character, StuntType stunt) => NotYet.Answer<SaveItemId>(default);
    /// <summary>
    /// Score and upgrade price depend on the level too, so callers must pass it along with the
    /// stunt.
    /// </summary>
    public int GetStuntScore(CharacterType character, StuntType stunt, int level) => NotYet.Answer(0);
    public int GetStuntUpgradePrice(CharacterType character, StuntType stunt, int level) => NotYet.Answer(0);
    public AnimationClipInfos GetAnimationClipInfos(CharacterRigType rig) => NotYet.Answer<AnimationClipInfos>(new());
    public Clip? GetAnimationClip(CharacterType character, AnimationClipType clip) => NotYet.Answer<Clip?>(null);
}
