using System.Collections.Concurrent;
using System.IO.Compression;
using System.Reflection;
using System.Security.Cryptography;
using System.Text;

namespace Engine;

/// <summary>
/// Makes the bundles of a delivery from the open content. The same content gives the same bytes; what takes long is kept
/// in a folder by the hash of what it was made from.
/// </summary>
internal sealed class ContentPacker(ContentStore store, string keptFolder)
{
    /// <summary>The oldest time that archives can hold: bundles must not depend on when they were made.</summary>
    private static readonly DateTimeOffset NoTime = new(1980, 1, 1, 0, 0, 0, TimeSpan.Zero);

    /// <summary>Writes nothing and answers false when a file cannot be packed; the fault is reported.</summary>
    public bool Pack(string folder)
    {
        if (Convert() is not { } files) return false;
        ConcurrentDictionary<string, Hash128> versions = new();
        Parallel.ForEach(PackFormat.Bundles, bundle =>
        {
            byte[] bytes = Archive(files.Where(file => bundle.Value.Any(root => file.Key.StartsWith(root, StringComparison.Ordinal))));
            versions[bundle.Key] = PackFormat.Version(SHA256.HashData(bytes));
            Write(Path.Combine(folder, bundle.Key), bytes);
        });
        WriteBuiltIn(folder, files);
        // What an unfinished delivery lacks is no error there either.
        string toCome = Path.Combine(folder, ToCome.File);
        if (files.TryGetValue(ToCome.File, out byte[]? list)) Write(toCome, list);
        else File.Delete(toCome);
        Write(Path.Combine(folder, PackFormat.List),
            Encoding.UTF8.GetBytes(PackFormat.WriteList(versions.OrderBy(bundle => bundle.Key, StringComparer.Ordinal))));
        return true;
    }

    private SortedDictionary<string, byte[]>? Convert()
    {
        ConcurrentDictionary<string, byte[]> files = new();
        ParallelLoopResult result = Parallel.ForEach(store.Source.List("").Except(store.Names.Doubles), (path, loop) =>
        {
            try
            {
                ContentFile file = store.Open(path);
                if (!store.Packings.TryGetValue(Path.GetExtension(path), out Func<ContentFile, byte[]>? pack)) files[path] = file.Bytes;
                else files[ContentNames.Packed(path)] = Kept(file, pack);
            }
            catch (Exception e)
            {
                store.Report(path, e);
                loop.Stop();
            }
        });
        return result.IsCompleted ? new SortedDictionary<string, byte[]>(files, StringComparer.Ordinal) : null;
    }

    private byte[] Kept(ContentFile file, Func<ContentFile, byte[]> pack)
    {
        // Part of the name is the program that did the work: another one may do it differently.
        byte[] source = file.IsData ? Encoding.UTF8.GetBytes(file.Doc.ToString()) : file.Bytes;
        string name = System.Convert.ToHexString(SHA256.HashData([.. pack.Method.Module.ModuleVersionId.ToByteArray(), .. source]));
        string kept = Path.Combine(keptFolder, name);
        if (File.Exists(kept)) return File.ReadAllBytes(kept);
        byte[] result = pack(file);
        Write(kept, result);
        return result;
    }

    private static byte[] Archive(IEnumerable<KeyValuePair<string, byte[]>> files)
    {
        MemoryStream bytes = new();
        using (ZipArchive archive = new(bytes, ZipArchiveMode.Create, leaveOpen: true))
            foreach ((string path, byte[] file) in files)
            {
                bool isSmall = Path.GetExtension(path) is ".png" or ".mp3";
                ZipArchiveEntry entry = archive.CreateEntry(path, isSmall ? CompressionLevel.NoCompression : CompressionLevel.Optimal);
                entry.LastWriteTime = NoTime;
                using Stream stream = entry.Open();
                stream.Write(file);
            }
        return bytes.ToArray();
    }

    private static void WriteBuiltIn(string folder, SortedDictionary<string, byte[]> files)
    {
        string own = Path.Combine(folder, PackFormat.BuiltIn);
        if (Directory.Exists(own)) Directory.Delete(own, recursive: true);
        foreach ((string path, byte[] file) in files)
            if (path.StartsWith(PackFormat.BuiltIn, StringComparison.Ordinal)) Write(Path.Combine(folder, path), file);
    }

    /// <summary>Writes a file whole or not at all. Two threads may write the same one: equal sources have one result.</summary>
    private static void Write(string path, byte[] bytes)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        string half = path + "." + Guid.NewGuid().ToString("N") + ".tmp";
        File.WriteAllBytes(half, bytes);
        File.Move(half, path, overwrite: true);
    }
}
