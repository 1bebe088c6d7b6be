/*
 * Tests the queue that runs SQL jobs on a worker thread and hands their completions back. A job or
 * a whole group goes in through executeAsync, its result appears in done, and onDone runs on the
 * worker if onDoneThreaded is 1, otherwise on the main thread. Finish lets the queue run empty and
 * the completions run, so the tests call it before they look at results. Most tests begin with
 * WithTable and count the rows of T to see what was really written.
 */
namespace Game.Tests;

public sealed class DatabaseJobTests
{
    private const string Insert = "INSERT INTO T VALUES (1);";

    /// <summary>
    /// Filled by completions and log events. xUnit makes a new instance for each test, so it starts
    /// empty.
    /// </summary>
    private readonly List<string> calls = [];

    /// <summary>
    /// Its statement is valid SQL for table T, so the failure comes from the exception while values
    /// are bound and not from SQLite.
    /// </summary>
    private sealed class BadJob() : DatabaseJob(DatabaseJobId.None, read: false)
    {
        public override string getStatement() => "INSERT INTO T VALUES (?);";
        public override void bindValues() => throw new InvalidDataException();
    }

    /// <summary>
    /// Leaves out the normal start, so T is made in a database without the game's own tables.
    /// </summary>
    private static SaveHost WithTable()
    {
        SaveHost save = new(start: false);
        Assert.Equal(DatabaseJobResult.Done, save.Do(new StatementJob("CREATE TABLE T (a INT);")).done);
        return save;
    }

    [Fact]
    public void A_group_that_fails_leaves_nothing_behind_and_the_next_jobs_run()
    {
        using SaveHost save = WithTable();
        // The third job fails, the two behind it are marked as failed too, and the first insert is
        // rolled back although its own result stays Done. The one row counted below comes from the
        // job queued after the group.
        DatabaseJob[] group = [DatabaseBase.begin, new StatementJob(Insert), new StatementJob("INSERT INTO Missing VALUES (1);"),
            new StatementJob(Insert), DatabaseBase.commit];
        save.Database.executeAsync(group);
        DatabaseJob next = save.Database.executeAsync(Insert);
        save.Finish();
        Assert.Equal("Done Done ExecuteFail ExecuteFail ExecuteFail", string.Join(' ', group.Select(job => job.done)));
        Assert.Equal("no such table: Missing", group[2].failure);
        Assert.Equal(DatabaseJobResult.Done, next.done);
        Assert.Equal(["1"], save.Rows("SELECT count(*) FROM T;"));
    }

    [Fact]
    public void An_exception_ends_its_own_group_only()
    {
        using SaveHost save = WithTable();
        DatabaseJob[] bad = [DatabaseBase.begin, new StatementJob(Insert), new BadJob(), DatabaseBase.commit];
        // This completion throws on the worker while the transaction is still open, so its group
        // fails like one with a bad statement.
        DatabaseJob thrower = new StatementJob(Insert) { onDoneThreaded = 1, onDone = _ => throw new InvalidDataException() };
        DatabaseJob[] thrown = [DatabaseBase.begin, thrower, DatabaseBase.commit];
        DatabaseJob[] good = [DatabaseBase.begin, new StatementJob(Insert), DatabaseBase.commit];
        save.Database.executeAsync(bad);
        save.Database.executeAsync(thrown);
        save.Database.executeAsync(good);
        save.Finish();
        // The last job of a group is its commit, whose result tells whether the group was kept.
        // Only the third group leaves a row, and each exception is logged once.
        Assert.Equal([DatabaseJobResult.ExecuteFail, DatabaseJobResult.ExecuteFail, DatabaseJobResult.Done],
            new[] { bad, thrown, good }.Select(group => group[^1].done));
        Assert.Equal(["1"], save.Rows("SELECT count(*) FROM T;"));
        Assert.Equal(2, save.Host.TakeErrors().Count);
    }

    [Fact]
    public void A_completion_that_throws_takes_nothing_from_the_others()
    {
        using SaveHost save = WithTable();
        // The first completion throws on the main thread; the second must still be called, and one
        // error is logged.
        save.DoGroup(new StatementJob(Insert) { onDone = _ => throw new InvalidDataException() },
            new StatementJob(Insert) { onDone = job => calls.Add(job.done.ToString()) });
        Assert.Equal(["Done"], calls);
        Assert.Single(save.Host.TakeErrors());
    }

    [Fact]
    public void Completions_run_on_the_thread_they_ask_for()
    {
        using SaveHost save = WithTable();
        void Note(DatabaseJob job) => calls.Add(job.done + (MainThread.IsCurrent ? " main" : " worker"));
        save.Do(new StatementJob(Insert) { onDone = Note, onDoneThreaded = 1 });
        save.Do(new StatementJob(Insert) { onDone = Note });
        save.Do(new StatementJob("") { onDone = Note });
        // On the worker the completion runs before done is set and therefore sees NotDone. On the
        // main thread the result is already there.
        Assert.Equal(["NotDone worker", "Done main", "PrepareFailed main"], calls);
    }

    [Fact]
    public void Jobs_count_as_done_when_their_completions_have_run()
    {
        using SaveHost save = WithTable();
        DatabaseJob job = new StatementJob(Insert) { onDone = _ => calls.Add("completed") };
        save.Database.executeAsync(job);
        // The worker sets done before the main thread has run the completion. In that gap
        // allJobsDone must stay false, or someone waiting for it would miss the completion.
        SpinWait.SpinUntil(() => job.done != DatabaseJobResult.NotDone);
        Assert.False(save.Database.allJobsDone);
        save.Finish();
        Assert.Equal(["completed"], calls);
    }

    [Fact]
    public void Queries_end_after_so_many_rows()
    {
        using SaveHost save = WithTable();
        // The query offers 10002 rows, but reading stops after 10001, and value holds the last one
        // read. Reaching the limit still counts as Done.
        ReadIntJob job = save.Do(new ReadIntJob(
            "WITH RECURSIVE n(i) AS (SELECT 1 UNION ALL SELECT i + 1 FROM n WHERE i < 10002) SELECT i FROM n;"));
        Assert.Equal((DatabaseJobResult.Done, 10001), (job.done, job.value));
        Assert.Null(save.Do(new ReadStringJob("SELECT 'a' WHERE 0;")).value);
        Assert.Equal("ß牛", save.Do(new ReadStringJob("SELECT 'ß牛' AS ö;")).value);
    }

    [Fact]
    public void Threads_that_queue_at_once_lose_nothing()
    {
        using SaveHost save = WithTable();
        int completed = 0;
        Parallel.For(0, 8, thread =>
        {
            for (int i = 0; i < 10; i++)
            {
                // Needs no lock although eight threads queue the jobs, because these completions
                // run on the main thread.
                StatementJob Job() => new(Insert) { onDone = _ => completed++ };
                if (i % 2 == 0) save.Database.executeAsync(Job());
                else save.Database.executeAsync([DatabaseBase.begin, Job(), Job(), DatabaseBase.commit]);
            }
        });
        for (int i = 0; i < 10; i++) Assert.True(save.Database.executeNonSelect(Insert));
        save.Finish();
        // Each thread queues 5 single jobs and 5 groups of two, 15 inserts, so 8 * 15 = 120. The
        // ten direct inserts bring the rows to 130.
        Assert.Equal(120, completed);
        Assert.Equal(["130"], save.Rows("SELECT count(*) FROM T;"));
    }

    [Fact]
    public void What_runs_at_once_comes_behind_what_is_queued()
    {
        using SaveHost save = WithTable();
        using ManualResetEventSlim slow = new();
        // The event is not set, so this holds the worker for 50 ms and keeps the update to 2
        // waiting when the direct update to 3 arrives. If the direct one overtook it, the row
        // would end as 2.
        save.Database.executeAsync(new StatementJob(Insert) { onDoneThreaded = 1, onDone = _ => slow.Wait(50) });
        save.Database.executeAsync("UPDATE T SET a = 2;");
        Assert.True(save.Database.executeNonSelect("UPDATE T SET a = 3;"));
        save.Finish();
        Assert.Equal(["3"], save.Rows("SELECT a FROM T;"));
    }

    [Fact]
    public void The_end_runs_what_is_queued_and_takes_nothing_more()
    {
        using TempFolder folder = new();
        DatabaseJob late;
        using (SaveHost save = new(folder.Path))
        {
            save.Database.executeAsync("CREATE TABLE T (a INT);");
            for (int i = 0; i < 20; i++) save.Database.executeAsync(Insert);
            // Quitting first runs the 20 inserts in the queue. The job added afterwards is not
            // taken and stays NotDone, and the next start finds exactly 20 rows.
            save.Database.OnApplicationQuitExternal();
            late = save.Database.executeAsync(Insert);
        }
        Assert.Equal(DatabaseJobResult.NotDone, late.done);
        using SaveHost next = new(folder.Path);
        Assert.Equal(["20"], next.Rows("SELECT count(*) FROM T;"));
    }

    [Fact]
    public void A_database_that_does_not_answer_holds_up_neither_a_save_nor_the_end()
    {
        using SaveHost save = WithTable();
        // Shortens the wait after which the database counts as stuck, so that both calls below
        // give up quickly.
        save.Database.StuckMs = 50;
        using ManualResetEventSlim answer = new();
        DatabaseJob slow = new StatementJob(Insert) { onDoneThreaded = 1, onDone = _ => answer.Wait() };
        save.Database.executeAsync(slow);
        Assert.False(save.Database.executeNonSelect(Insert));
        save.Database.OnApplicationQuitExternal();
        // The statement may still be running.
        Assert.True(save.Database.db.isOpen);
        // Lets the worker go on. The database was left open at the end, so the test closes it, but
        // only after the job is done with it.
        answer.Set();
        Assert.True(SpinWait.SpinUntil(() => slow.done == DatabaseJobResult.Done, 5000));
        save.Database.db.close();
    }

    [Fact]
    public void A_change_that_nobody_handed_over_is_made_but_no_half_of_a_group()
    {
        using SaveHost save = WithTable();
        // The jobs are made in a method that is not inlined, so no local reference keeps them
        // alive and the collector can finalize them.
        Drop();
        GC.Collect();
        GC.WaitForPendingFinalizers();
        // The finalizer of the forgotten insert still gets it executed. The forgotten begin must
        // not run: SQLite refuses BEGIN inside an open transaction, so the next call would fail.
        Assert.Equal(["1"], save.Rows("SELECT a FROM T;"));
        Assert.True(save.Database.executeNonSelect("BEGIN;"));
        Assert.True(save.Database.executeNonSelect("COMMIT;"));

        [System.Runtime.CompilerServices.MethodImpl(System.Runtime.CompilerServices.MethodImplOptions.NoInlining)]
        static void Drop()
        {
            _ = new StatementJob(Insert);
            _ = DatabaseBase.begin;
        }
    }

    [Fact]
    public void Cleaning_drops_every_table_and_ends_the_game()
    {
        using TempFolder folder = new();
        using (SaveHost save = new(folder.Path))
        {
            // This name works only in quotes, so it shows that the tables are dropped by quoted
            // names.
            save.Do(new StatementJob("CREATE TABLE \"odd; name\" (a INT);"));
            Log.Received += entry => calls.Add(entry.Text);
            DataHandler player = new Node("data").Add<DataHandler>();
            save.Database.CleanDatabase();
            save.Finish();
            // A save after the cleaning must neither log a failure nor bring data back. The
            // database is closed by then, so new jobs end with DatabaseNotOpen.
            player.userData.setInt(SaveItemId.Coins, 5);
            player.savePlayerData(true, false, false, async: false, false, false);
            save.Host.Frame();
            Assert.DoesNotContain(calls, line => line.Contains("could not", StringComparison.Ordinal));
            Assert.True(save.Host.QuitRequested);
            Assert.Equal(DatabaseJobResult.DatabaseNotOpen, save.Do(new StatementJob(Insert)).done);
        }
        using SaveHost next = new(folder.Path, start: false);
        // Without the normal start no tables are made, so an empty schema shows that the file
        // itself was emptied.
        next.Host.Frame();
        Assert.Empty(next.Rows("SELECT name FROM sqlite_master;"));
    }
}
