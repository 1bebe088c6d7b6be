/*
 * Serves content from the zip bundles that a list file names, and a few loose files from the same
 * folder. The constructor reads that list and opens each bundle in it, which fills one index from
 * path to archive entry. Read and List answer from this index and from the built-in folder, while
 * CanOpen tells whether a bundle is open and has the wanted version. Without a readable list,
 * versions stays null and no bundle is opened.
 */
using System.IO.Compression;
using System.Security.Cryptography;

namespace Engine;

/// <summary>A folder of packed bundles with their list, and the program's own files beside them.</summary>
public sealed class PackedSource : ContentSource, IDisposable
{
    private readonly FolderSource folder;
    private readonly Dictionary<string, Hash128>? versions;
    private readonly Dictionary<string, ZipArchive> archives = [];
    /// <summary>Read through once in every run: a bundle that was good for months can be damaged today.</summary>
    private readonly Dictionary<string, Lazy<Hash128>> hashes = [];
    /// <summary>
    /// When two bundles hold the same path, the one opened later wins.
    /// </summary>
    private readonly SortedDictionary<string, ZipArchiveEntry> entries = new(StringComparer.Ordinal);

    public PackedSource(string folder)
    {
        this.folder = new FolderSource(folder);
        try
        {
            if (this.folder.Read(PackFormat.List) is not { } list) return;
            versions = PackFormat.ReadList(Doc.Parse(this.folder.Locate(PackFormat.List), list));
            foreach (string bundle in versions.Keys) Open(bundle);
        }
        catch (DocException e) { Log.Error(e.Message); }
    }

    public override string Folder => folder.Folder;
    internal override IReadOnlyDictionary<string, Hash128>? Versions => versions;

    public override IEnumerable<string> List(string below) => folder.List(PackFormat.BuiltIn).Concat(entries.Keys)
        .Where(path => below.Length == 0 || path.StartsWith(below.TrimEnd('/') + "/", StringComparison.Ordinal));

    public override byte[]? Read(string path)
    {
        // Bundled entries go first. A loose file outside the built-in folder gives null even if it
        // exists, unless it is the one named by ToCome.
        if (!entries.TryGetValue(path, out ZipArchiveEntry? entry))
            return path == ToCome.File || path.StartsWith(PackFormat.BuiltIn, StringComparison.Ordinal) ? folder.Read(path) : null;
        byte[] bytes = new byte[entry.Length];
        // Entries of one archive share its file stream, so two reads at once would disturb each
        // other; different archives can still be read in parallel.
        lock (entry.Archive)
        {
            using Stream stream = entry.Open();
            stream.ReadExactly(bytes);
        }
        return bytes;
    }

    /// <summary>
    /// The default version accepts any content. Any other makes the first call hash the whole
    /// bundle file, and later calls reuse the result.
    /// </summary>
    internal override bool CanOpen(string bundle, Hash128 version) => bundle == PackFormat.List ? versions is not null
        : archives.ContainsKey(bundle) && (version == default || hashes[bundle].Value == version);

    public void Dispose()
    {
        foreach (ZipArchive archive in archives.Values) archive.Dispose();
    }

    private Hash128 ReadVersion(string bundle)
    {
        using FileStream file = File.OpenRead(Path.Combine(Folder, bundle));
        // Only the first 16 of the 32 digest bytes go into the version.
        return PackFormat.Version(SHA256.HashData(file));
    }

    private void Open(string bundle)
    {
        try
        {
            ZipArchive archive = ZipFile.OpenRead(Path.Combine(Folder, bundle));
            // Reads the archive's own list: only with that is the bundle there.
            foreach (ZipArchiveEntry entry in archive.Entries) entries[entry.FullName] = entry;
            archives[bundle] = archive;
            hashes[bundle] = new Lazy<Hash128>(() => ReadVersion(bundle));
        }
        catch (Exception e) when (e is IOException or InvalidDataException or UnauthorizedAccessException)
        {
            Log.Error("The bundle " + bundle + " cannot be opened: " + e.Message);
        }
    }
}
