using static SQLitePCL.raw;

namespace Varnel.Database;

// A damaged file is mended or replaced. The game refuses to start only for what the player can change.
public sealed partial class Database
{
    /// <summary>More than any player's file has.</summary>
    private const int MostBytesToSearch = 64 << 20;

    protected override bool openDatabase()
    {
        string? damage = null;
        if (db.open(databasePath) && CanWrite()) damage = FindDamage();
        else if (Advice != TextId.loc_none) return Refuse("cannot be used: " + db.error);
        else damage = db.error;
        if (damage is null) return true;
        // The rows themselves are enough to build an index again, which hides the player's save when it is damaged.
        if (Run("BEGIN;") && Run("REINDEX;") && FindDamage() is null && Run("COMMIT;"))
        {
            Log.Warn("The player's data was damaged and has been mended: " + damage);
            return true;
        }
        return Replace(damage);
    }

    /// <summary>What the player can do about the last error; nothing when the file itself is to blame.</summary>
    private TextId Advice => db.errorCode switch
    {
        SQLITE_FULL => TextId.txt_disk_full,
        SQLITE_BUSY or SQLITE_LOCKED => TextId.txt_save_in_use,
        SQLITE_READONLY when IsWritable() => TextId.loc_none,
        SQLITE_READONLY or SQLITE_CANTOPEN or SQLITE_PERM or SQLITE_AUTH or SQLITE_IOERR => TextId.txt_save_write_protected,
        _ => TextId.loc_none,
    };

    /// <summary>A damaged file can say of itself that it is only to be read.</summary>
    private bool IsWritable()
    {
        try { File.OpenWrite(databasePath).Dispose(); }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException) { return false; }
        return true;
    }

    /// <summary>Gives the database up, with what the player can do about its last error.</summary>
    internal bool Refuse(string reason)
    {
        startupError = 1;
        startupReason = "The player's data in " + databasePath + " " + reason;
        startupAdvice = Advice;
        db.close();
        return false;
    }

    /// <summary>
    /// A read-only file opens, a folder without space or a file of another kind too: all that shows in the first change.
    /// </summary>
    private bool CanWrite() => Run("BEGIN IMMEDIATE;") && Run("CREATE TABLE Probe (value INT);") && Run("ROLLBACK;");

    /// <summary>The database's first complaint about itself, or what this game misses in it.</summary>
    private string? FindDamage()
    {
        List<object?[]> complaints = [], others = [];
        if (!db.runSelect("PRAGMA integrity_check;", db.noBinds, complaints)) return db.error;
        if (complaints is not [["ok"]]) return (string?)complaints[0][0];
        // Views and triggers could compute for ever.
        if (!db.runSelect("SELECT name FROM sqlite_master WHERE type NOT IN ('table', 'index');", db.noBinds, others)) return db.error;
        if (others is [[var name], ..]) return name + " is no table";
        List<object?[]> tables = [];
        if (db.runSelect("SELECT name FROM sqlite_master;", db.noBinds, tables) && tables.Count == 0) return null;
        return db.runSelect("""
            SELECT 1 FROM (SELECT key, value FROM KeyValDevice), (SELECT accountId, key, value FROM KeyValUser),
                (SELECT name, password, accountId FROM Accounts), (SELECT version, id, name, data FROM ClientConfig),
                (SELECT accountId, version, timestamp, generationCount, rawData, hash FROM SaveData) LIMIT 0;
            """, db.noBinds, tables) ? null : db.error;
    }

    /// <summary>
    /// Puts a new database in the place of one that is beyond repair, which stays beside it. The player's save comes along. At no
    /// moment is there a file without it.
    /// </summary>
    private bool Replace(string damage)
    {
        db.close();
        string made = databasePath + ".new", kept = string.Create(CultureInfo.InvariantCulture,
            $"{databasePath}-{Tools.getSecondsSinceEpoch()}.damaged");
        try
        {
            UpdateSaveDataJob? save = SaveFinder.FindNewest(ReadOldBytes());
            File.Delete(made);
            if (!db.open(made) || !Run("BEGIN;") || !newTables.All(Run) || save is not null && !executeNonSelect_noLock(save)
                || !Run("COMMIT;")) return Refuse("is damaged and cannot be replaced: " + db.error);
            db.close();
            // Changes that were under way belong to the old file alone.
            foreach (string changes in (string[])["-journal", "-wal"])
                if (File.Exists(databasePath + changes)) File.Move(databasePath + changes, kept + changes);
            File.Replace(made, databasePath, kept);
            Log.Warn("The player's data was damaged and is kept in " + kept + ": " + damage
                + (save is null ? ". There was no save in it." : ". His save was found in it."));
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            Refuse("is damaged and cannot be replaced: " + e.Message);
            startupAdvice = TextId.txt_save_write_protected;
            return false;
        }
        finally { File.Delete(made); }
        return db.open(databasePath) || Refuse("cannot be used: " + db.error);
    }

    private byte[] ReadOldBytes()
    {
        using FileStream file = File.OpenRead(databasePath);
        byte[] bytes = new byte[Math.Min(file.Length, MostBytesToSearch)];
        file.ReadExactly(bytes);
        return bytes;
    }

    private bool Run(string statement) => db.runNonSelect(statement, db.noBinds);
}
