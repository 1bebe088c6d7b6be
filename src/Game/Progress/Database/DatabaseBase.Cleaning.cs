namespace Varnel.Database;

public abstract partial class DatabaseBase
{
    /// <summary>Forgets everything and ends the application; the next start makes a new player.</summary>
    public void CleanDatabase() => executeAsync(new ListTablesJob { onDone = dropAllTables, onDoneThreaded = 1 });

    private void dropAllTables(DatabaseJob job)
    {
        if (job.done != DatabaseJobResult.NotDone || job.errors != 0) return;
        foreach (string name in ((ListTablesJob)job).listData)
            db.runNonSelect_noLock("DROP TABLE \"" + name.Replace("\"", "\"\"", StringComparison.Ordinal) + "\";", db.noBinds);
        // What the game still wants to save on its way out has no place to go.
        db.close();
        job.onDone = quitApplication;
        job.onDoneThreaded = 0;
    }

    private static void quitApplication(DatabaseJob job) => MainBase.quit();
}
