namespace Game.Tests;

/// <summary>A started database. Several in turn on one folder are as many starts of the game.</summary>
internal sealed class SaveHost : IDisposable
{
    public SaveHost(string? folder = null, bool start = true, ContentSource? content = null)
    {
        Host = new TestHost(new HostOptions
        {
            Content = content ?? new MemorySource(), Types = [typeof(Database).Assembly], DataFolder = folder,
        });
        Database = new Node("db") { Persistent = true }.Add<Database>();
        if (!start) return;
        Run(Database.load1());
        Run(Database.load2());
    }

    public TestHost Host { get; }
    public Database Database { get; }

    /// <summary>Queues a job and lets it come back.</summary>
    public T Do<T>(T job) where T : DatabaseJob
    {
        Database.executeAsync(job);
        Finish();
        return job;
    }

    public DatabaseJob[] DoGroup(params DatabaseJob[] group)
    {
        Database.executeAsync(group);
        Finish();
        return group;
    }

    public void Finish() => Host.Until(() => Database.allJobsDone);

    /// <summary>The rows of a query, their values joined by "|".</summary>
    public string[] Rows(string sql)
    {
        List<object?[]> rows = [];
        Assert.True(Database.db.runSelect(sql, null, rows));
        return [.. rows.Select(static row => string.Join('|', row))];
    }

    public void Run(IEnumerator<Wait> routine)
    {
        RoutineHandle running = Routines.Shared.Run(routine);
        Host.Until(() => !running.IsRunning);
    }

    public void Dispose() => Host.Dispose();
}
