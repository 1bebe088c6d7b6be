/*
 * Serves content from a folder on disk, by paths relative to it and written with "/".
 */
namespace Engine;

/// <summary>The content folder of the repository, read as it stands.</summary>
public sealed class FolderSource(string root) : ContentSource
{
    /// <summary>
    /// The separator at the end lets the prefix test in Read tell "content/a" from "content2/a".
    /// </summary>
    private readonly string root = Path.TrimEndingDirectorySeparator(Path.GetFullPath(root)) + Path.DirectorySeparatorChar;

    /// <summary>
    /// Built from the constructor's argument, not the full path above.
    /// </summary>
    private readonly string given = root.Replace('\\', '/').TrimEnd('/') + "/";

    public override string Folder => root[..^1];

    public override string Locate(string path) => given + path;

    public override IEnumerable<string> List(string folder)
    {
        string full = Path.Combine(root, folder);
        if (!Directory.Exists(full)) return [];
        return Directory.EnumerateFiles(full, "*", SearchOption.AllDirectories)
            .Select(file => Path.GetRelativePath(root, file).Replace('\\', '/'))
            .Order(StringComparer.Ordinal);
    }

    public override byte[]? Read(string path)
    {
        // Resolves ".." before the test, so "../x" gives null.
        string full = Path.GetFullPath(Path.Combine(root, path));
        return full.StartsWith(root, StringComparison.Ordinal) && File.Exists(full) ? File.ReadAllBytes(full) : null;
    }
}
