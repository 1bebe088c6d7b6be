namespace Engine;

internal sealed partial class TemplateReader
{
    /// <summary>Does what can be done before there are any nodes; nothing in the files of other readers.</summary>
    public static void Prepare(ContentFile file)
    {
        if (HasEnding(".prefab")) Prepare(file, file.Doc);
        else if (HasEnding(".scene")) PrepareAll(file, file.Doc["nodes"]);

        bool HasEnding(string ending) => file.Path.EndsWith(ending, StringComparison.OrdinalIgnoreCase);
    }

    private static void Prepare(ContentFile file, Doc node)
    {
        foreach ((string word, Func<Doc, ContentFile, object> make) in file.Store.Preparations)
            if (node[word] is { Kind: not DocKind.Null } value) file.Prepared(value, make);
        PrepareAll(file, node["children"]);
    }

    private static void PrepareAll(ContentFile file, Doc? nodes)
    {
        foreach ((_, Doc node) in nodes?.Fields ?? []) Prepare(file, node);
    }
}
