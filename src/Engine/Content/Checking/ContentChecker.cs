namespace Engine;

/// <summary>Reads all content, builds every template once, applies the rules, and lists what is wrong.</summary>
internal sealed class ContentChecker(ContentStore store)
{
    private readonly HashSet<ContentFault> faults = [];
    private readonly ContentOrigins origins = new();

    /// <summary>Each fault once, in the order of files and lines.</summary>
    /// <param name="onlyRule">The code of the one rule of the program that is applied; null for all.</param>
    public IReadOnlyList<ContentFault> Run(string? onlyRule = null)
    {
        store.Faults = fault => faults.Add(fault);
        store.Origins = origins;
        store.Code = new CompiledCode(store.Classes.Assemblies);
        foreach (string path in store.Names.Doubles)
            store.Report(new ContentFault(store.Source.Locate(path), 1, 1, ContentCodes.Name,
                "another file is listed under the same name"));
        _ = LayerFile.Read(store);    // the host has read them before anybody listened to faults
        store.PrepareAll();
        foreach ((string path, _) in store.Names.All) store.Load(path, null);
        RequireReferences();
        foreach (ContentFault fault in UnusedFiles.Find(store, store.Code)) store.Report(fault);
        ApplyRules(onlyRule);
        IEnumerable<ContentFault> all = faults;
        if (ToCome.Read(store.Source) is { } toCome)
            all = [.. faults.Select(fault =>
                toCome.Excuse(fault) is null ? fault : fault with { IsWarning = true, IsExcused = true }), .. toCome.Entries];
        return [.. all.OrderBy(fault => fault.File, StringComparer.Ordinal).ThenBy(fault => fault.Line).ThenBy(fault => fault.Column)];
    }

    /// <summary>A reference declared without "?" is used without a look at it.</summary>
    private void RequireReferences()
    {
        foreach (EngineObject made in origins.Objects)
        {
            if (made is not (Component or DataAsset) || origins.Find(made, "") is not { } place) continue;
            foreach (StoredMember member in StoredClass.Of(made.GetType()).Members)
            {
                if (member.MayBeNull || !typeof(EngineObject).IsAssignableFrom(member.Type)) continue;
                // One that is written and leads nowhere has been reported already.
                if ((EngineObject?)member.Get(made) != null || place[member.Name] is not null) continue;
                string name = made.GetType().Name + "." + member.Name;
                store.Report(ContentFault.From(place.Fault(name + " must be set", ContentCodes.Unset)) with { Missing = name });
            }
        }
    }

    private void ApplyRules(string? only)
    {
        ContentCheck check = new(store, origins);
        foreach (IContentCheck rule in store.Classes.Make<IContentCheck>())
        {
            if (only is not null && rule.Code != only) continue;
            try { rule.Check(check); }
            catch (Exception e)
            {
                store.Report(new ContentFault(rule.GetType().Name, 1, 1, rule.Code,
                    "the rule itself has failed: " + e.GetType().Name + ": " + e.Message));
            }
        }
    }
}
