namespace Desktop;

/// <summary>
/// "check content" reads everything and names each fault, with "--all" also those that wait for what is still to come;
/// "pack content out" makes the bundles.
/// </summary>
internal static class ContentTool
{
    public static int Run(string[] args)
    {
        if (args is not (["check", _] or ["check", _, "--all"] or ["pack", _, _]) || !Directory.Exists(args[1]))
        {
            Console.Error.WriteLine(StartOptions.Usage);
            return 2;
        }
        using EngineHost host = new(new HostOptions
        {
            Content = new FolderSource(args[1]), Types = Program.Types, Pictures = new SkiaPictures(), Glyphs = new SkiaGlyphs(),
            Log = Console.Error,
        });
        if (args is ["pack", _, var to]) return Pack(args[1], to);
        return Check(all: args.Length > 2);
    }

    private static int Check(bool all)
    {
        IReadOnlyList<ContentFault> faults = new ContentChecker(ContentStore.Current).Run();
        foreach (ContentFault fault in faults)
            if (all || !fault.IsExcused) Console.WriteLine(fault);
        return faults.Any(fault => !fault.IsWarning) ? 1 : 0;
    }

    /// <summary>What takes long is kept beside the content, where a clean checkout has nothing.</summary>
    private static int Pack(string content, string to)
    {
        string kept = Path.Combine(Path.GetFullPath(content), "..", "artifacts", "packing");
        return new ContentPacker(ContentStore.Current, kept).Pack(to) ? 0 : 1;
    }
}
