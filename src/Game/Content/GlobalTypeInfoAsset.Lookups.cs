/*
 * Looks up a type's data by its number; a number outside infos throws.
 */
namespace Game;

public sealed partial class GlobalTypeInfoAsset
{
    /// <summary>
    /// All bits of the mask must be set, not just one of them.
    /// </summary>
    public bool HasGlobalTypeFlags(GlobalType type, GlobalTypeFlags mask) => ((GlobalTypeFlags)infos[(int)type].flags & mask) == mask;

    // Nothing in the game calls these yet.
    public GlobalTypeGroup GetGlobalTypeGroup(GlobalType type) => infos[(int)type].globalTypeGroup;
    public TextId GetGlobalTypeTextId(GlobalType type) => infos[(int)type].myLocalizationID;
}
