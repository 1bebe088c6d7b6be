namespace Engine;

/// <summary>The names under which programs and other files know the files of a source. Look-up ignores case.</summary>
internal sealed class ContentNames
{
    private const string Scenes = "Assets/Project_Assets/BundleScenes/";

    private static readonly string[] Roots = ["resources/", "pictures/", ""];

    private readonly Dictionary<string, string> paths = new(StringComparer.OrdinalIgnoreCase);
    private readonly List<(string Path, string Name)> all = [];

    public ContentNames(ContentSource source)
    {
        Revision = source.Revision;
        foreach (string path in source.List(""))
            if (Path.HasExtension(path) && Listed(path) is var name && paths.TryAdd(name, path)) all.Add((path, name.ToLowerInvariant()));
        all.Sort(static (a, b) => string.CompareOrdinal(a.Name, b.Name));
    }

    /// <summary>The state of the source that the names belong to.</summary>
    public int Revision { get; }

    /// <summary>All files with their listed names in lower case, in order of these.</summary>
    public IReadOnlyList<(string Path, string Name)> All => all;

    /// <summary>The file of a listed name, or null.</summary>
    public string? Find(string name) => paths.GetValueOrDefault(name);

    /// <summary>The file that a path in content means: a path below one of the roots, with its ending.</summary>
    public string? Resolve(string reference)
    {
        foreach (string root in Roots)
            if (paths.TryGetValue(root + reference, out string? path)) return path;
        return null;
    }

    /// <summary>The name of a file as bundles list it: drawings and recipes count as what they are turned into.</summary>
    private static string Listed(string path)
    {
        if (path.StartsWith("scenes/", StringComparison.Ordinal)) path = Scenes + path["scenes/".Length..];
        return Path.GetExtension(path) switch
        {
            ".svg" => Path.ChangeExtension(path, ".png"),
            ".sound" => Path.ChangeExtension(path, ".wav"),
            _ => path,
        };
    }
}
