using System.Collections.Concurrent;

namespace Engine;

internal sealed partial class ContentStore
{
    private readonly Queue<BackgroundLoad> waiting = new();
    private readonly ConcurrentDictionary<string, ContentFile> prepared = new();
    private readonly ConcurrentDictionary<string, bool> known = new();
    /// <summary>What nobody has asked for yet, with the order in which it can be made.</summary>
    private readonly ConcurrentDictionary<string, List<string>> ahead = new();
    private BlockingCollection<BackgroundLoad>? reading;

    /// <inheritdoc cref="Assets.LoadBudget"/>
    public double Budget { get; set; } = 0.002;

    /// <summary>The asset is read in the background and made in one of the next frames.</summary>
    public void LoadLater(string path, Type? type, Action<EngineObject?> done, Bundle? bundle = null) =>
        Enqueue(new AssetRequest(this, bundle, path, type, done));

    /// <inheritdoc cref="Assets.ReadAhead"/>
    public void ReadAhead(string name)
    {
        if (Names.Find(name) is { } path) Enqueue(new EarlyReading(this, path));
    }

    /// <summary>The call comes in turn with the loads that were asked for before.</summary>
    public void Later(Action done) => Enqueue(new Turn(done));

    /// <summary>Hands over what has been read since the last frame, in the order of the requests.</summary>
    public void Run()
    {
        double end = Time.Precise + Budget;
        while (waiting.TryPeek(out BackgroundLoad? load) && load.IsRead && load.Finish(end)) waiting.Dequeue();
    }

    /// <summary>Test hosts have no background: what a frame asks for is there at its end.</summary>
    public void FinishAll()
    {
        while (waiting.TryDequeue(out BackgroundLoad? load))
        {
            Read(load);
            load.Finish(double.MaxValue);
        }
    }

    public void Close() => reading?.CompleteAdding();

    private void Enqueue(BackgroundLoad load)
    {
        MainThread.Check();
        waiting.Enqueue(load);
        if (inTest) return;
        if (reading is null)
        {
            reading = [];
            Work.Thread("content", ReadInBackground);
        }
        reading.Add(load);
    }

    private void ReadInBackground()
    {
        foreach (BackgroundLoad load in reading!.GetConsumingEnumerable())
        {
            if (reading.IsAddingCompleted) return;    // the program has ended
            Read(load);
        }
    }

    /// <summary>What fails here is missing when the load is finished; those behind it must come all the same.</summary>
    private static void Read(BackgroundLoad load)
    {
        try { load.Read(); }
        catch (Exception e) { Log.Exception(e, "reading content"); }
        load.IsRead = true;
    }

    /// <summary>Reads a file and all that it refers to, unless that was done ahead; gives the order in which they can be made.</summary>
    private List<string> Prepare(string path)
    {
        if (ahead.TryRemove(path, out List<string>? order)) return order;
        Prepare(path, order = []);
        return order;
    }

    private void Prepare(string path, List<string> order)
    {
        if (!known.TryAdd(path, true)) return;
        if (NewFile(path) is { } file)
        {
            foreach (string reference in References(file))
                if (Resolve(reference) is { } found) Prepare(found, order);
            prepared[path] = file;
        }
        order.Add(path);
    }

    /// <summary>Reads every file on all cores.</summary>
    public void PrepareAll() => Parallel.ForEach(Names.All, file => Prepare(file.Path, []));

    private static List<string> References(ContentFile file)
    {
        List<string> paths = [];
        try
        {
            _ = file.Decoded;
            if (file.IsData)
            {
                Collect(file.Doc, paths);
                TemplateReader.Prepare(file);
            }
        }
        catch (Exception)
        {
            // The file throws the same again when its asset is made, and is reported then.
        }
        return paths;
    }

    private static void Collect(Doc value, List<string> paths)
    {
        if (value.Kind == DocKind.Text && value.AsText() is var text && Path.HasExtension(text)) paths.Add(text.Split('#')[0]);
        foreach ((_, Doc field) in value.Fields) Collect(field, paths);
        foreach (Doc item in value.Items) Collect(item, paths);
    }

    /// <summary>An asset that is read with all that it needs, then made piece by piece.</summary>
    private sealed class AssetRequest(ContentStore store, Bundle? bundle, string path, Type? type, Action<EngineObject?> done)
        : BackgroundLoad
    {
        private List<string> order = [];
        private int made;

        public override void Read() => order = store.Prepare(path);

        public override bool Finish(double end)
        {
            for (; made < order.Count; made++)
            {
                if (Time.Precise >= end) return false;
                store.LoadFor(bundle, order[made], null);
            }
            foreach (string file in order) store.prepared.TryRemove(file, out _);
            done(store.LoadFor(bundle, path, type));
            return true;
        }
    }

    private sealed class EarlyReading(ContentStore store, string path) : BackgroundLoad
    {
        public override void Read() => store.ahead[path] = store.Prepare(path);
        public override bool Finish(double end) => true;
    }

    /// <summary>Something to do when everything asked for before is there.</summary>
    private sealed class Turn(Action done) : BackgroundLoad
    {
        public override bool Finish(double end)
        {
            done();
            return true;
        }
    }
}
