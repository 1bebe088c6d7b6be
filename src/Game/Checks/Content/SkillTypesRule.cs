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
                string place = "infos[" + info.myGlobalType + "]", item = "RUdeza/Items/" + info.myGlobalType + ".asset";
                if (((GlobalTypeFlags)info.flags).HasFlag(GlobalTypeFlags.Skill)) check.Needs(this, asset, place, item);
                else if (check.Has(item)) check.Error(this, asset, place, "flag 2 belongs to the items: without it this one is never loaded");
            }
    }
}
