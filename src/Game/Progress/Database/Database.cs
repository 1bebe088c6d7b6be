namespace Varnel.Database;

/// <summary>The game's database. The start of the program runs <see cref="load1"/> and <see cref="load2"/> one after the other.</summary>
public sealed partial class Database : DatabaseBase
{
    public static Database? instance { get; private set; }

    /// <summary>How far each item has been upgraded. No item can be yet.</summary>
    public Dictionary<GlobalType, ItemStats> itemStatsDict { get; } = new(10);

    protected override bool openDatabase()
    {
        if (!db.open(databasePath) || !CanWrite()) return Refuse("cannot be used: " + db.error);
        if (FindDamage() is not { } damage) return true;
        // A file that cannot be mended stays as it is: closing undoes what is not committed.
        if (!Run("BEGIN;") || !Run("REINDEX;") || FindDamage() is not null || !Run("COMMIT;")) return Refuse("is damaged: " + damage);
        Log.Warn("The player's data was damaged and has been mended: " + damage);
        return true;
    }

    protected override void onCreated() => instance = this;
    protected override void onDatabaseClosed() { }

    private bool Refuse(string reason)
    {
        startupError = 1;
        startupReason = "The player's data in " + databasePath + " " + reason;
        db.close();
        return false;
    }

    /// <summary>
    /// The database's first complaint about itself. A damaged index hides the player's save, and he would begin anew; the row itself
    /// is enough to build the index again.
    /// </summary>
    private string? FindDamage()
    {
        List<object?[]> complaints = [];
        if (!db.runSelect("PRAGMA integrity_check;", db.noBinds, complaints)) return db.error;
        return complaints is [["ok"]] ? null : (string?)complaints[0][0];
    }

    /// <summary>
    /// A read-only file opens, a folder without space or a file of another kind too: all that shows in the first change.
    /// </summary>
    private bool CanWrite() => Run("BEGIN IMMEDIATE;") && Run("CREATE TABLE Probe (value INT);") && Run("ROLLBACK;");

    private bool Run(string statement) => db.runNonSelect(statement, db.noBinds);
}
