namespace Engine;

/// <summary>Files that are either the old or the new ones, whenever the power fails.</summary>
public static class SafeFile
{
    /// <summary>Writes a file beside the old one, then puts it in its place.</summary>
    public static void Write(string path, ReadOnlySpan<byte> bytes)
    {
        string fresh = path + ".new";
        using (FileStream stream = new(fresh, FileMode.Create, FileAccess.Write))
        {
            stream.Write(bytes);
            stream.Flush(flushToDisk: true);
        }
        File.Move(fresh, path, overwrite: true);
    }
}
