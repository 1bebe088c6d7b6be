/*
 * Checks that the Skill flag and the range of item types agree, and asks for an item asset for
 * each type where they do.
 */
namespace Game;

/// <summary>The flag by which the game finds its items.</summary>
public sealed class SkillTypesRule : IContentCheck
{
    public string Code => "C021";

    public void Check(ContentCheck check)
    {
        foreach (GlobalTypeInfoAsset asset in check.All<GlobalTypeInfoAsset>())
            foreach (GlobalTypeInfo info in asset.infos)
            {
                string place = "infos[" + info.myGlobalType + "]";
                // The range goes by number, 99 to 105, so a type put between them counts as an
                // item.
                bool isItem = info.myGlobalType is >= GlobalType.Skill_SuperPowers and <= GlobalType.Automation_EnterFreeRunAndGiveUp;
                // Unequal in both directions: an item without the flag and a flag on something
                // else.
                if (isItem != ((GlobalTypeFlags)info.flags).HasFlag(GlobalTypeFlags.Skill))
                    check.Error(this, asset, place, "flag 2 belongs to the items, Skill_SuperPowers to Automation_EnterFreeRunAndGiveUp");
                else if (isItem) check.Needs(this, asset, place, "RUdeza/Items/" + info.myGlobalType + ".asset");
            }
    }
}
