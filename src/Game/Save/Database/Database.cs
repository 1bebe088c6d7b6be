namespace Varnel.Database;

/// <summary>The game's database. The start of the program runs <see cref="load1"/> and <see cref="load2"/> one after the other.</summary>
public sealed partial class Database : DatabaseBase
{
    public static Database? instance { get; private set; }

    /// <summary>How far each item has been upgraded. No item can be yet.</summary>
    public Dictionary<GlobalType, ItemStats> itemStatsDict { get; } = new(10);

    protected override bool openDatabase()
    {
        if (db.open(databasePath) && CanWrite()) return true;
        startupError = 1;
        startupReason = "The player's data in " + databasePath + " cannot be used: " + db.error;
        db.close();
        return false;
    }

    protected override void onCreated() => instance = this;
    protected override void onDatabaseClosed() { }

    /// <summary>
    /// A read-only file opens, a folder without space or a file of another kind too: all that shows in the first change.
    /// </summary>
    private bool CanWrite()
    {
        return db.runNonSelect("BEGIN IMMEDIATE;", db.noBinds) && db.runNonSelect("CREATE TABLE Probe (value INT);", db.noBinds)
            && db.runNonSelect("ROLLBACK;", db.noBinds);
    }
}
