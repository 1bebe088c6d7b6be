namespace Testing;

/// <summary>A host without devices whose frames a test asks for. Its end fails the test on any exception that a callback threw.</summary>
public sealed partial class TestHost : IDisposable
{
    private readonly EngineHost host;

    public TestHost(ContentSource? content = null, params System.Reflection.Assembly[] types) =>
        host = new EngineHost(new HostOptions { Content = content ?? new MemorySource(), Types = types });

    public IReadOnlyList<Exception> TakeErrors() => host.Errors;

    public void Frame(float seconds = 1 / 30f) => host.Frame(seconds);

    public void Run(float seconds, float step = 1 / 30f)
    {
        for (float left = seconds; left > step / 2; left -= step) Frame(step);
    }

    public void Dispose()
    {
        host.Dispose();
        if (host.Errors is { Count: > 0 } errors) throw new AggregateException(errors);
    }
}
