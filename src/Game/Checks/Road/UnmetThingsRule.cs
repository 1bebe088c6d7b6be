namespace Game;

/// <summary>Players meet all that was made for the road: each word of a map's head and each template stands in some block.</summary>
public sealed class UnmetThingsRule : IContentCheck
{
    private static readonly string[] Folders = ["Prefabs/LaneObjects/Obstacles/", "Prefabs/LaneObjects/Props/"];

    public string Code => "C089";

    public void Check(ContentCheck check)
    {
        FindWords(check);
        FindTemplates(check);
    }

    /// <summary>Several files may share a head: then one of them has to use the word.</summary>
    private void FindWords(ContentCheck check)
    {
        HashSet<(string, int)> used = [];
        Dictionary<(string, int), Doc> known = [];
        foreach (string path in check.Paths)
        {
            if (!path.EndsWith(".blocks", StringComparison.Ordinal) || check.Open(path) is not { } file) continue;
            BlockMaps maps = new(file);
            maps.Read();
            used.UnionWith(maps.Head.Used.Select(static thing => Place(thing.Word!)));
            foreach (MapThing thing in maps.Head.Words.Values) known[Place(thing.Word!)] = thing.Word!;
        }
        foreach (((string, int) place, Doc word) in known)
            if (!used.Contains(place)) check.Error(this, word, "no block uses " + word.AsText());
    }

    private static (string File, int Line) Place(Doc word) => (word.File, word.Line);

    private void FindTemplates(ContentCheck check)
    {
        using CheckedBlocks blocks = new(check);
        HashSet<string?> placed = [.. blocks.All.SelectMany(static block => Templates(block.Template))];
        foreach (string path in check.Paths)
            if (Array.Exists(Folders, folder => path.StartsWith(folder, StringComparison.Ordinal)) && !placed.Contains(path)
                && !IsUnseen(path)
                && check.Find<Node>(path).Live() is { } template)
                check.Error(this, template, "", "no block puts this down");
    }

    /// <summary>The numbers of triggers are the same everywhere, used or not, and holes bring their shade along.</summary>
    private static bool IsUnseen(string path) =>
        path.Contains("/" + nameof(LaneObjectType.Obstacle_Trigger) + "/", StringComparison.Ordinal)
        || Path.GetFileNameWithoutExtension(path) == nameof(LaneObjectType.Prop_AntiShadow);

    private static IEnumerable<string?> Templates(BlockTemplate block) =>
        block.LaneObjects.Select(placed => CheckedBlocks.Path(block.Site, placed))
            .Concat(block.Props.Select(prop => ThemeInfoAsset.GetPropPath(block.Site, prop.PropType) + ".prefab"));
}
