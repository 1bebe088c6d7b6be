namespace Game;

/// <summary>The characters and the clips of their rigs.</summary>
/// <remarks>
/// Lookups: what is known of a character, and his clips.<br/>
/// Stunts: his stunts with their scores and prices.<br/>
/// Unlocks (in Progress): what he costs, and where his power-ups are saved.<br/>
/// </remarks>
public sealed partial class CharacterInfoAsset : DataAsset
{
    [IndexedBy(typeof(CharacterType), First = 1)] public CharacterInfo[] Characters = [];
    [IndexedBy(typeof(CharacterRigType))] public AnimationClipInfos[] animationClipInfos = [];

    // Nothing in the game reads these yet.
    public GlobalType myType;
}
