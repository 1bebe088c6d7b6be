namespace Varnel.Database;

/// <summary>
/// Owns the game's one database file and runs every statement on it as a job, on a thread of its own or at once. Completions
/// come back to the main thread once a frame.
/// </summary>
/// <remarks>
/// Jobs: queues jobs or runs them at once, and calls their completions.<br/>
/// Worker: the database's own thread.<br/>
/// Accounts: the players of this device.<br/>
/// ClientConfigs: what the server has configured.<br/>
/// Cleaning: forgets everything.<br/>
/// </remarks>
public abstract partial class DatabaseBase : Component
{
    private readonly ManualResetEventSlim workerEnded = new();
    private volatile bool workerRunning = true;
    private volatile bool opened;

    public static DatabaseBase? _instance { get; private set; }

    /// <summary>Longer than any disk takes that still works.</summary>
    internal int StuckMs { get; set; } = 5000;

    public SqliteConnection db { get; } = new();
    public string databasePath { get; private set; } = "";

    /// <summary>Whether the attempt to open the file is over.</summary>
    public bool startupDone => opened;
    /// <summary>1 when the database cannot be used; nothing runs then.</summary>
    public int startupError { get; protected set; }
    /// <summary>Why the database cannot be used, for the log.</summary>
    public string startupReason { get; protected set; } = "";
    /// <summary>What the player can do about a database that cannot be used.</summary>
    public TextId startupAdvice { get; protected set; }

    /// <summary>Somebody else ends the database, after his last save.</summary>
    public bool applicationQuitExternalControl { get; set; }

    public List<AccountRow> listAccounts { get; } = new(1);
    public List<ClientConfigRow> listClientconfig { get; } = new(3);
    public KeyValueSettings settingsDevice { get; protected set; } = null!;

    protected abstract bool openDatabase();
    protected abstract void onCreated();
    protected abstract void onDatabaseClosed();

    /// <summary>Ends the database unless somebody else does: see <see cref="applicationQuitExternalControl"/>.</summary>
    public void OnApplicationQuit()
    {
        if (!applicationQuitExternalControl) OnApplicationQuitExternal();
    }

    /// <summary>Ends the thread, which first runs what is queued, and closes the file.</summary>
    public void OnApplicationQuitExternal()
    {
        if (!ReferenceEquals(_instance, this)) return;
        workerRunning = false;
        wakeEvent.Set();
        bool ended = workerEnded.Wait(StuckMs);
        _instance = null;
        if (!ended)
        {
            Log.Error("The database does not answer and stays open. What was changed last may be lost.");
            return;
        }
        db.close();
        onDatabaseClosed();
    }

    protected override void OnCreate()
    {
        _instance = this;
        databasePath = Path.Combine(App.DataFolder, GameInfo.Name + ".sqlite");
        onCreated();
        Work.Thread("database", workerMain);
    }

    protected override void OnFrame()
    {
        // With the test clock frames take no time, and the database answers within one.
        if (Work.OnTheSpot) WaitForWorker();
        checkFinishedJobs();
    }

    protected override void OnQuit() => OnApplicationQuit();
    protected override void OnDestroy() => OnApplicationQuit();
}
