// Nothing in the game calls these yet.
using SQLitePCL;
using static SQLitePCL.raw;

namespace Varnel.Database;

public abstract partial class DatabaseBase
{
    /// <summary>
    /// The caller gets the same job that was queued, so it can watch done and failure. StatementJob
    /// binds nothing, so values must already stand in the text.
    /// </summary>
    public DatabaseJob executeAsync(string statement)
    {
        StatementJob job = new(statement);
        executeAsync(job);
        return job;
    }
    public bool executeSelect(DatabaseJob job, bool markDone) => RunNow(job, rows: true, markDone);
    public bool executeNonSelect(string statement) => executeNonSelect(new StatementJob(statement), markDone: true);
    public bool executeSelect_noLock(DatabaseJob job) => Run(job, rows: true);

    public DatabaseJob updateAccount(AccountRow account, bool execute) => Hand(new UpdateAccountJob(account), execute);

    /// <summary>
    /// Only an UPDATE by rowid: an account that has no row yet is not inserted.
    /// </summary>
    public DatabaseJob saveAccount(AccountRow account, bool execute) => updateAccount(account, execute);
}
