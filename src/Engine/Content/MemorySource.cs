/*
 * Keeps files in a dictionary sorted by ordinal path, so List needs no sorting; Add raises
 * Revision even when it replaces a file.
 */
using System.Text;

namespace Engine;

/// <summary>Files that live in memory, for tests: path and text.</summary>
public sealed class MemorySource : ContentSource
{
    private readonly SortedDictionary<string, byte[]> files = new(StringComparer.Ordinal);

    private int revision;

    public string this[string path] { set => Add(path, Encoding.UTF8.GetBytes(value)); }

    public void Add(string path, byte[] bytes)
    {
        files[path] = bytes;
        revision++;
    }

    internal override int Revision => revision;

    /// <summary>
    /// An empty folder lists everything; otherwise the added "/" keeps "ab/x" out of "a".
    /// </summary>
    public override IEnumerable<string> List(string folder) =>
        files.Keys.Where(path => folder.Length == 0 || path.StartsWith(folder.TrimEnd('/') + "/", StringComparison.Ordinal));

    public override byte[]? Read(string path) => files.GetValueOrDefault(path);
}
