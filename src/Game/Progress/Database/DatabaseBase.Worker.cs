using System.Collections.Concurrent;

namespace Varnel.Database;

public abstract partial class DatabaseBase
{
    private const int WorkerWaitMs = 500;

    private readonly ConcurrentQueue<DatabaseJob> pendingJobs = new();
    private readonly ConcurrentQueue<DatabaseJob[]> pendingGroups = new();
    private readonly ConcurrentQueue<DatabaseJob> finishedJobs = new();
    private readonly ManualResetEventSlim wakeEvent = new();
    /// <summary>Tells the main thread, which may wait for it, that the worker has got on.</summary>
    private readonly ManualResetEventSlim progress = new();
    private readonly RestartableStopwatch workerStopwatch = new();
    // Jobs and groups that were queued and are not yet among the finished ones.
    private int unrun;

    private void workerMain()
    {
        try
        {
            bool goesOn = openDatabase();
            opened = true;
            progress.Set();
            while (goesOn)
            {
                // In this order nothing is overlooked that is queued meanwhile, and the last turn still runs all.
                wakeEvent.Reset();
                goesOn = workerRunning;
                runPendingJobs();
                if (goesOn) wakeEvent.Wait(WorkerWaitMs);
            }
        }
        catch (Exception e)
        {
            // Only the opening can throw: the system's part of the database may be missing.
            startupError = 1;
            startupReason = e.Message;
            GameLog.LogException(GetType(), e);
        }
        finally
        {
            opened = true;
            workerEnded.Set();
            progress.Set();
        }
    }

    private void runPendingJobs()
    {
        // Groups run first. A group that was queued before one of these single jobs is sure to be there by now.
        int singles = pendingJobs.Count, ran = 0;
        if (singles == 0 && pendingGroups.IsEmpty) return;
        while (pendingGroups.TryDequeue(out DatabaseJob[]? group))
        {
            ran += RunGroup(group);
            HandBack(group);
        }
        for (; singles > 0 && pendingJobs.TryDequeue(out DatabaseJob? job); singles--, ran++)
        {
            RunSingle(job, job.read, markDone: true);
            HandBack([job]);
        }
        GameLog.Write(GetType(), string.Create(CultureInfo.InvariantCulture,
            $"executed {ran} async jobs. Elapsed {workerStopwatch.ElapsedMilliseconds}ms"));
    }

    /// <summary>Runs a group up to the first failure, which undoes all of it, and answers how many jobs that were.</summary>
    private int RunGroup(DatabaseJob[] group)
    {
        lock (db.myLock)
        {
            for (int i = 0; i < group.Length; i++)
            {
                DatabaseJob job = group[i];
                Run(job, job.read);
                if (job.done == DatabaseJobResult.NotDone && (job.onDoneThreaded == 0 || Complete(job))) continue;
                foreach (DatabaseJob rest in group.AsSpan(i)) rest.Fail(DatabaseJobResult.ExecuteFail, job.failure);
                db.runNonSelect_noLock("ROLLBACK;", db.noBinds);
                return i + 1;
            }
        }
        return group.Length;
    }

    private void HandBack(ReadOnlySpan<DatabaseJob> jobs)
    {
        foreach (DatabaseJob job in jobs)
        {
            if (job.done == DatabaseJobResult.NotDone) job.done = DatabaseJobResult.Done;
            finishedJobs.Enqueue(job);
        }
        Interlocked.Decrement(ref unrun);
        progress.Set();
    }

    private bool IsIdle => workerEnded.IsSet || Volatile.Read(ref unrun) == 0 && opened;

    /// <summary>Gives the thread the time to run all that is queued; false when it does not answer.</summary>
    private bool WaitForWorker()
    {
        if (IsIdle) return true;
        wakeEvent.Set();
        for (long end = Environment.TickCount64 + StuckMs, left = StuckMs; left > 0; left = end - Environment.TickCount64)
        {
            // Whatever happens after this look ends the waiting.
            progress.Reset();
            if (IsIdle) return true;
            progress.Wait((int)left);
        }
        return IsIdle;
    }
}
