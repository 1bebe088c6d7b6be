namespace Engine;

/// <summary>Where the files of the content come from: the open folder, packed files, or a test's own texts.</summary>
public abstract class ContentSource
{
    /// <summary>The paths of all files below a folder, "/" between the parts, in a fixed order.</summary>
    public abstract IEnumerable<string> List(string folder);

    /// <summary>The file's bytes, or null when there is none. May be called from any thread.</summary>
    public abstract byte[]? Read(string path);

    /// <summary>How messages name a file, so that editors find it.</summary>
    public virtual string Locate(string path) => path;

    /// <summary>Where the files of the bundles lie; empty when they are no files.</summary>
    public virtual string Folder => "";

    /// <summary>
    /// The bundles and their versions; null when the list is missing. Open files change at will and always are the same one.
    /// </summary>
    internal virtual IReadOnlyDictionary<string, Hash128>? Versions { get; } =
        PackFormat.Bundles.ToDictionary(bundle => bundle.Key, _ => new Hash128(0, 1));

    /// <summary>Whether the bundle is there, whole and of this version; a zero hash takes any. May be called from any thread.</summary>
    internal virtual bool CanOpen(string bundle, Hash128 version) =>
        bundle == PackFormat.List || Versions is { } versions && versions.TryGetValue(bundle, out Hash128 own)
            && (version == own || version == default);

    /// <summary>Grows when files are added.</summary>
    internal virtual int Revision => 0;
}
