using SQLitePCL;
using static SQLitePCL.raw;

namespace Varnel.Database;

public abstract partial class DatabaseBase
{
    private const int MostRows = 10_001;

    /// <summary>First and last of a group whose changes are made together or not at all.</summary>
    public static DatabaseJob begin => new StatementJob("BEGIN;") { RunsWhenDropped = false };
    public static DatabaseJob commit => new StatementJob("COMMIT;") { RunsWhenDropped = false };

    /// <summary>Everything queued has run, and its completions too. Tell from this, not from a job's result, when to go on.</summary>
    public bool allJobsDone => Volatile.Read(ref unrun) == 0 && finishedJobs.IsEmpty;

    /// <summary>Queues a job, from any thread. What is queued after the end has begun never runs.</summary>
    public void executeAsync(DatabaseJob job)
    {
        if (!Accept()) return;
        pendingJobs.Enqueue(job);
        wakeEvent.Set();
    }

    /// <summary>The jobs run one behind the other with nothing in between; the last one tells how the group fared.</summary>
    public void executeAsync(DatabaseJob[] group)
    {
        if (!Accept()) return;
        pendingGroups.Enqueue(group);
        wakeEvent.Set();
    }

    /// <summary>Runs a job on the calling thread, on the main thread behind all that is queued.</summary>
    public bool executeNonSelect(DatabaseJob job, bool markDone) => RunNow(job, rows: false, markDone);

    /// <summary>Runs a job at once, for completions on the database's thread, which holds the lock.</summary>
    public bool executeNonSelect_noLock(DatabaseJob job) => Run(job, rows: false);

    /// <summary>The turn of the completions. One that throws takes nothing from the others.</summary>
    public void checkFinishedJobs()
    {
        for (int left = finishedJobs.Count; left > 0 && finishedJobs.TryDequeue(out DatabaseJob? job); left--)
            if (job.onDoneThreaded == 0) Complete(job);
    }

    internal void RunDropped(DatabaseJob job)
    {
        if (ReferenceEquals(_instance, this)) RunSingle(job, rows: false, markDone: true);
    }

    private bool Accept()
    {
        if (!workerRunning) return false;
        Interlocked.Increment(ref unrun);
        return true;
    }

    private bool RunNow(DatabaseJob job, bool rows, bool markDone)
    {
        // An older save that still waits must not come behind the one that is written now.
        if (MainThread.IsCurrent && !WaitForWorker()) return job.Fail(DatabaseJobResult.ExecuteFail, "The database does not answer.");
        return RunSingle(job, rows, markDone);
    }

    private bool RunSingle(DatabaseJob job, bool rows, bool markDone)
    {
        lock (db.myLock)
        {
            bool good = Run(job, rows);
            if (job.onDoneThreaded == 1) good &= Complete(job);
            if (markDone && job.done == DatabaseJobResult.NotDone) job.done = DatabaseJobResult.Done;
            return good;
        }
    }

    private bool Complete(DatabaseJob job)
    {
        try { job.onDone?.Invoke(job); }
        catch (Exception e)
        {
            GameLog.LogException(GetType(), e);
            return false;
        }
        return true;
    }

    private bool Run(DatabaseJob job, bool rows)
    {
        if (db._conn is null) return job.Fail(DatabaseJobResult.DatabaseNotOpen, db.error);
        try
        {
            if (job.getStatement() is not { Length: > 0 } text) return job.Fail(DatabaseJobResult.PrepareFailed, "There is no statement.");
            int prepared = sqlite3_prepare_v2(db._conn, text, out sqlite3_stmt statement);
            using (statement)
            {
                if (prepared != SQLITE_OK) return job.Fail(DatabaseJobResult.PrepareFailed, db.error);
                job.runBindValues(statement);
                if (job.errors == 1) return job.Fail(DatabaseJobResult.BindValuesFail, db.error);
                if (!(rows ? ReadRows(job, statement) : sqlite3_step(statement) == SQLITE_DONE))
                    return job.Fail(DatabaseJobResult.ExecuteFail, db.error);
            }
        }
        catch (Exception e)
        {
            GameLog.LogException(job.GetType(), e);
            return job.Fail(DatabaseJobResult.ExecuteFail, e.Message);
        }
        if (job.returnRowid != 0 && job.errors == 0) job.returnRowid = sqlite3_last_insert_rowid(db._conn);
        return true;
    }

    private static bool ReadRows(DatabaseJob job, sqlite3_stmt statement)
    {
        for (int read = 0; read < MostRows; read++)
        {
            int result = sqlite3_step(statement);
            if (result is SQLITE_OK or SQLITE_DONE) break;
            if (result != SQLITE_ROW) return false;
            job.runReadRow(statement);
            if (job.errors != 1) continue;
            job.Fail(DatabaseJobResult.ReadValuesFail, "A row makes no sense.");
            break;
        }
        return true;
    }
}
