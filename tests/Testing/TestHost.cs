using System.Reflection;

namespace Testing;

/// <summary>
/// A host without devices whose frames a test asks for. Its end fails the test on any exception that a callback threw
/// and that the test did not take.
/// </summary>
public sealed partial class TestHost : IDisposable
{
    private static readonly KeptFiles ReadBefore = new();

    private readonly EngineHost host;
    private bool ended;

    public TestHost(ContentSource? content = null, params Assembly[] types) : this(new HostOptions
    {
        Content = content ?? new MemorySource(), Types = types,
    })
    { }

    public TestHost(HostOptions options)
    {
        // Templates and classes name the program's layers, also in tests that bring content of their own.
        if (options.Content is MemorySource memory && memory.Read("builtin/layers") is null)
            memory["builtin/layers"] = File.ReadAllText(Path.Combine(Repository, "content", "builtin", "layers"));
        host = new EngineHost(options with
        {
            Browser = options.Browser ?? OpenedUrls.Add,
            // Hundreds of hosts run on the project's own content. Those with a decoder make more of its files.
            Kept = options is { Content: var content, Pictures: null, Sounds: null } && content == Content ? ReadBefore : null,
        });
    }

    /// <summary>The folder of the whole project.</summary>
    public static string Repository { get; } = FindRepository();

    /// <summary>The project's own content.</summary>
    public static ContentSource Content { get; } = new FolderSource(Path.Combine(Repository, "content"));

    /// <summary>The web addresses that the program wanted to show.</summary>
    public List<string> OpenedUrls { get; } = [];

    public AppPlatform Platform { get => App.Platform; set => App.Platform = value; }

    public bool QuitRequested => host.QuitRequested;
    public int ExitCode => host.ExitCode;

    /// <summary>The exceptions since the last look; those taken no longer fail the test.</summary>
    public IReadOnlyList<Exception> TakeErrors() => host.Errors;

    public void Frame(float seconds = 1 / 30f) => host.Frame(seconds);

    /// <summary>Frames of equal length that last this long together.</summary>
    public void Run(float seconds, float step = 1 / 30f)
    {
        for (int left = (int)MathF.Round(seconds / step); left > 0; left--) Frame(step);
    }

    /// <summary>Runs until the condition holds; fails when it does not within so many seconds.</summary>
    public void Until(Func<bool> condition, float limit = 10, float step = 1 / 30f)
    {
        for (float passed = 0; !condition(); passed += step)
        {
            if (passed >= limit) throw new TimeoutException("The condition never came to hold.");
            Frame(step);
        }
    }

    /// <summary>Lets the date go on while no frames run, as it does overnight.</summary>
    public static void SkipDate(TimeSpan time) => Time.Clock.SkipDate(time);

    /// <summary>What the content check has to say about the host's content, as the tool prints it.</summary>
    public static IEnumerable<string> CheckContent() => Check(null);

    /// <summary>What one rule of the content check finds; the others are left out.</summary>
    public static string[] CheckContent(string code) =>
        [.. Check(code).Where(fault => fault.Contains(" " + code + ": ", StringComparison.Ordinal))];

    public void Pause(bool paused) => host.Pause(paused);
    public void Focus(bool focused) => host.Focus(focused);

    public void Dispose()
    {
        if (ended) return;
        ended = true;
        host.Dispose();
        if (host.Errors is { Count: > 0 } errors) throw new AggregateException(errors);
    }

    private static IEnumerable<string> Check(string? rule) =>
        new ContentChecker(ContentStore.Current).Run(rule).Select(fault => fault.ToString());

    private static string FindRepository()
    {
        DirectoryInfo? folder = new(AppContext.BaseDirectory);
        while (folder is not null && !File.Exists(Path.Combine(folder.FullName, "Fenwold.slnx"))) folder = folder.Parent;
        return folder?.FullName ?? throw new DirectoryNotFoundException("The tests do not run inside the project.");
    }
}
