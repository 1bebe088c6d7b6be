namespace Engine;

/// <summary>Where the files of the content come from: the open folder, packed files, or a test's own texts.</summary>
public abstract class ContentSource
{
    /// <summary>The paths of all files below a folder, "/" between the parts, in a fixed order.</summary>
    public abstract IEnumerable<string> List(string folder);

    /// <summary>The file's bytes, or null when there is none. May be called from any thread.</summary>
    public abstract byte[]? Read(string path);
}
