/*
 * Compares types and files in both directions. Each type with the Skill flag needs an item named
 * after it, and its path goes into a set; whatever item in the folder is not in that set is then
 * reported.
 */
namespace Game;

/// <summary>The game finds its items by their type's flag and name; any other file beside them stays unread.</summary>
public sealed class SkillTypesRule : IContentCheck
{
    private const string Folder = "RUdeza/Items/";

    public string Code => "C021";

    public void Check(ContentCheck check)
    {
        foreach (GlobalTypeInfoAsset asset in check.All<GlobalTypeInfoAsset>())
        {
            // Begins anew with each asset, so an item must be named by every GlobalTypeInfoAsset
            // there is.
            HashSet<string> loaded = [];
            foreach (GlobalTypeInfo info in asset.infos)
            {
                if (!((GlobalTypeFlags)info.flags).HasFlag(GlobalTypeFlags.Skill)) continue;
                string item = Folder + info.myGlobalType + ".asset";
                loaded.Add(item);
                check.Needs(this, asset, "infos[" + info.myGlobalType + "]", item);
            }
            // The comparison heeds upper and lower case. Files that are no live ItemAsset are
            // passed over.
            foreach (string path in check.Paths.Where(static path => path.StartsWith(Folder, StringComparison.Ordinal)).Except(loaded))
                if (check.Find<ItemAsset>(path).Live() is { } item)
                    check.Error(this, item, "",
                        "this is never loaded: its name must be a value of GlobalType, with flag 2 in GlobalTypeInfos");
        }
    }
}
