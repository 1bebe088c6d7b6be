/*
 * Answers the group, flags and text of a global type, with neutral values handed to NotYet.Answer.
 */
namespace Game;

public sealed partial class GlobalTypeInfoAsset
{
    public GlobalTypeGroup GetGlobalTypeGroup(GlobalType type) => NotYet.Answer<GlobalTypeGroup>(default);
    public bool HasGlobalTypeFlags(GlobalType type, GlobalTypeFlags mask) => NotYet.Answer(false);
    public TextId GetGlobalTypeTextId(GlobalType type) => NotYet.Answer<TextId>(default);
}
