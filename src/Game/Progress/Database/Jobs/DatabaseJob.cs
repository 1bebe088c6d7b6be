using SQLitePCL;

namespace Varnel.Database;

/// <summary>
/// One SQL statement with its values, its rows and its result. It is queued for the database's thread, alone or in a group, or
/// run at once; either way it runs once.
/// </summary>
public abstract partial class DatabaseJob
{
    private static int instanceCounter;

    private readonly DatabaseBase? database = DatabaseBase._instance;
    private volatile DatabaseJobResult result;
    private sqlite3_stmt stmt = null!;
    private int column;

    protected DatabaseJob(DatabaseJobId id, bool read)
    {
        this.id = id;
        this.read = read;
        instanceID = Interlocked.Increment(ref instanceCounter);
    }

    /// <summary>
    /// A change that nobody handed over is still made, as soon as nothing refers to it any more: to the database that was there
    /// when the job was made.
    /// </summary>
    ~DatabaseJob()
    {
        if (!read && RunsWhenDropped && done == DatabaseJobResult.NotDone) database.Live()?.RunDropped(this);
    }

    public DatabaseJobId id { get; }
    /// <summary>Whether the statement gives rows.</summary>
    public bool read { get; }
    /// <summary>Tells jobs apart for whoever looks for a fault.</summary>
    public int instanceID { get; }
    /// <summary>Any number but 0 asks for the id of the row that the job inserts, which then stands here.</summary>
    public long returnRowid { get; protected internal set; }
    /// <summary>Any thread may look. The completion comes later: see <see cref="DatabaseBase.allJobsDone"/>.</summary>
    public DatabaseJobResult done { get => result; set => result = value; }
    /// <summary>1 when a value could not be bound or a row makes no sense.</summary>
    public byte errors { get; set; }
    /// <summary>1: the completion runs on the database's thread, right behind the statement.</summary>
    public byte onDoneThreaded { get; set; }
    public DatabaseJobDone? onDone { get; set; }
    /// <summary>What the database said about a failure.</summary>
    public string failure { get; private set; } = "";

    /// <summary>False for what would do harm at another moment than its own.</summary>
    protected internal bool RunsWhenDropped { get; init; } = true;

    /// <summary>The database let the job down: nothing is known about what it holds.</summary>
    public bool databaseFailed => done is >= DatabaseJobResult.DatabaseNotOpen and <= DatabaseJobResult.ExecuteFail;

    public abstract string? getStatement();
    /// <summary>Called once for each row, with the readers at its first column.</summary>
    public virtual void readRow() { }
    /// <summary>Called once, with the binders at the first parameter.</summary>
    public virtual void bindValues() { }

    internal void runBindValues(sqlite3_stmt statement)
    {
        (stmt, column) = (statement, 1);
        bindValues();
    }

    internal void runReadRow(sqlite3_stmt statement)
    {
        (stmt, column) = (statement, 0);
        readRow();
    }

    internal bool Fail(DatabaseJobResult why, string said)
    {
        failure = said;
        done = why;
        return false;
    }
}
