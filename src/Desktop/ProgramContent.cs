namespace Desktop;

/// <summary>The content that the program runs on.</summary>
internal static class ProgramContent
{
    /// <summary>A folder named by hand, else what was packed beside the program, else the repository's own folder.</summary>
    public static ContentSource Open(string? folder)
    {
        if (folder is not null) return new FolderSource(folder);
        string packed = Path.Combine(AppContext.BaseDirectory, "content");
        return Directory.Exists(packed) ? new PackedSource(packed) : new FolderSource("content");
    }
}
