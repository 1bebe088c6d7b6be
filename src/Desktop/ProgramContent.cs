namespace Desktop;

/// <summary>
/// The content that the program runs on: the folder that "--content" names, else what was packed beside the program, else
/// the repository's own folder.
/// </summary>
internal static class ProgramContent
{
    public static ContentSource Open(string[] args)
    {
        int at = Array.IndexOf(args, "--content");
        if (at >= 0 && at + 1 < args.Length) return new FolderSource(args[at + 1]);
        string packed = Path.Combine(AppContext.BaseDirectory, "content");
        return Directory.Exists(packed) ? new PackedSource(packed) : new FolderSource("content");
    }
}
