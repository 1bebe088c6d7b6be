namespace Engine;

/// <summary>Files that are either the old or the new ones, whenever the power fails.</summary>
public static class SafeFile
{
    /// <summary>Writes a file beside the old one, then puts it in its place.</summary>
    /// <param name="ownerOnly">Nobody else may read it. On Windows the player's folders see to that.</param>
    public static void Write(string path, ReadOnlySpan<byte> bytes, bool ownerOnly = false)
    {
        string fresh = path + ".new";
        FileStreamOptions options = new() { Mode = FileMode.Create, Access = FileAccess.Write };
        if (ownerOnly && !OperatingSystem.IsWindows()) options.UnixCreateMode = UnixFileMode.UserRead | UnixFileMode.UserWrite;
        using (FileStream stream = new(fresh, options))
        {
            stream.Write(bytes);
            stream.Flush(flushToDisk: true);
        }
        File.Move(fresh, path, overwrite: true);
    }
}
