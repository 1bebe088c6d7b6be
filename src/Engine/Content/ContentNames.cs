namespace Engine;

/// <summary>The names under which programs and other files know the files of a source. Look-up ignores case.</summary>
internal sealed class ContentNames
{
    private const string Scenes = "Assets/Project_Assets/BundleScenes/";

    private static readonly string[] Roots = ["resources/", "pictures/", "builtin/", ""];

    private readonly Dictionary<string, string> paths = new(StringComparer.OrdinalIgnoreCase);
    private readonly List<(string Path, string Name)> all = [];

    public ContentNames(ContentSource source)
    {
        Revision = source.Revision;
        foreach (string path in source.List("").Where(path => path.Contains('/') && Path.HasExtension(path)))
        {
            if (paths.TryAdd(Listed(path), path)) all.Add((path, Listed(path).ToLowerInvariant()));
            else Doubles.Add(path);
            paths.TryAdd(path, path);
        }
        all.Sort(static (a, b) => string.CompareOrdinal(a.Name, b.Name));
    }

    /// <summary>The state of the source that the names belong to.</summary>
    public int Revision { get; }

    /// <summary>Files that nobody can ask for, because another one has the same name.</summary>
    public List<string> Doubles { get; } = [];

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

    /// <summary>How other files name a file.</summary>
    public static string Reference(string path)
    {
        foreach (string root in Roots)
            if (root.Length > 0 && path.StartsWith(root, StringComparison.Ordinal)) return Packed(path[root.Length..]);
        return Packed(path);
    }

    /// <summary>The name of a file as bundles list it: drawings and recipes count as what they are turned into.</summary>
    private static string Listed(string path) =>
        Packed(path.StartsWith("scenes/", StringComparison.Ordinal) ? Scenes + path["scenes/".Length..] : path);

    /// <summary>The path of what a file is turned into.</summary>
    public static string Packed(string path) => Path.GetExtension(path) switch
    {
        ".svg" => Path.ChangeExtension(path, ".png"),
        ".sound" => Path.ChangeExtension(path, ".wav"),
        _ => path,
    };
}
