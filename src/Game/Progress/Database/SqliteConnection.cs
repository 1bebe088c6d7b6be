using SQLitePCL;
using static SQLitePCL.raw;

namespace Varnel.Database;

/// <summary>
/// The one connection to the database file. Whoever uses it holds <see cref="myLock"/> from preparing a statement to its end;
/// a thread may take the lock again that it already holds.
/// </summary>
public sealed partial class SqliteConnection
{
    public sqlite3? _conn { get; private set; }
    public Lock myLock { get; } = new();
    public bool isOpen => _conn is not null;

    /// <summary>What went wrong last.</summary>
    public string error => _conn is null ? openError : sqlite3_errmsg(_conn).utf8_to_string();

    /// <summary>The kind of the last error, as the library counts them.</summary>
    public int errorCode => _conn is null ? openErrorCode : sqlite3_errcode(_conn);

    /// <summary>How long a statement waits while another program, a backup perhaps, holds the file.</summary>
    private const int LongestWaitMs = 2000;

    /// <summary>The longest text or bytes: far more than any save or configuration has, and few enough to be held by any machine.</summary>
    private const int LongestValue = 16 << 20;

    private string openError = "The database is not open.";
    private int openErrorCode;

    /// <summary>Opens the file, which is made when it is missing. An open connection stays as it is.</summary>
    public bool open(string path)
    {
        if (isOpen) return true;
        Batteries_V2.Init();
        if (sqlite3_open(path, out sqlite3 opened) == SQLITE_OK)
        {
            sqlite3_busy_timeout(opened, LongestWaitMs);
            sqlite3_limit(opened, SQLITE_LIMIT_LENGTH, LongestValue);
            _conn = opened;
            return true;
        }
        (openError, openErrorCode) = (sqlite3_errmsg(opened).utf8_to_string(), sqlite3_errcode(opened));
        opened.Dispose();
        return false;
    }

    public void close()
    {
        lock (myLock)
        {
            _conn?.Dispose();
            _conn = null;
        }
    }
}
