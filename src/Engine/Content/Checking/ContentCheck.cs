namespace Engine;

/// <summary>What a rule sees of the content, and where it reports what is wrong.</summary>
public sealed class ContentCheck
{
    private readonly ContentStore store;
    private readonly ContentOrigins origins;
    private readonly Lazy<HashSet<string>> files;
    private readonly HashSet<(IContentCheck Rule, string Path)> told = [];

    internal ContentCheck(ContentStore store, ContentOrigins origins)
    {
        this.store = store;
        this.origins = origins;
        files = new Lazy<HashSet<string>>(() => [.. Paths]);
    }

    /// <summary>All files as other files name them: by their paths below the content's roots.</summary>
    public IEnumerable<string> Paths => store.Names.All.Select(file => ContentNames.Reference(file.Path));

    /// <summary>Whether there is a file of this name, spelled alike. The game itself does not mind the case.</summary>
    public bool Has(string path) => files.Value.Contains(path);

    /// <summary>All objects of a type: assets, those inside of others, and the nodes and components of templates and scenes.</summary>
    public IEnumerable<T> All<T>() where T : EngineObject => origins.Objects.OfType<T>();

    public T? Find<T>(string path) where T : EngineObject => (T?)store.LoadReferenced(path, typeof(T));

    /// <summary>A file itself, for rules about what its reader leaves out of the asset.</summary>
    public ContentFile? Open(string path) => store.Resolve(path) is { } found ? store.Look(found) : null;

    /// <summary>Reports a fault at a value of a file.</summary>
    public void Error(IContentCheck rule, Doc at, string text) => Report(rule, at, at.File, text, null, false);

    /// <summary>Reports a fault; the tool finds the line of the field in the object's file.</summary>
    public void Error(IContentCheck rule, EngineObject at, string field, string text) => Report(rule, at, field, text, null, false);

    /// <param name="missing">The file without which there is something to warn of. It may be on the list of what is still to come.</param>
    public void Warn(IContentCheck rule, EngineObject at, string field, string text, string? missing = null) =>
        Report(rule, at, field, text, missing, true);

    /// <summary>
    /// For a file that the game will ask for. Each rule reports a missing one once, where it is needed first; it may be on the list
    /// of what is still to come.
    /// </summary>
    public void Needs(IContentCheck rule, EngineObject at, string field, string path)
    {
        if (!Has(path) && told.Add((rule, path))) Report(rule, at, field, "there is no " + path, path, false);
    }

    /// <summary>Whether the files give a field of a part a value, or leave it as its class constructs it.</summary>
    public bool IsWritten(EngineObject at, string part, string field) => origins.Find(at, part + "." + field) != origins.Find(at, part);

    /// <summary>The values that an object was made from, with everything that they vary.</summary>
    internal Doc? Values(EngineObject of) => origins.Find(of, "");

    private void Report(IContentCheck rule, EngineObject at, string field, string text, string? missing, bool isWarning) =>
        Report(rule, origins.Find(at, field), at.Name, text, missing, isWarning);

    private void Report(IContentCheck rule, Doc? place, string name, string text, string? missing, bool isWarning) =>
        store.Report(new ContentFault(place?.File ?? name, place?.Line ?? 1, place?.Column ?? 1, rule.Code, text)
        {
            Missing = missing, IsWarning = isWarning,
        });
}
