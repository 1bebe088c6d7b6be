/*
 * Runs single SQL statements on the shared connection. Prepare compiles the text and binds the
 * values, sqlite3_step executes it, and the using declaration disposes the statement on every way
 * out. The methods without a suffix hold myLock around all of this; their _noLock twins take no
 * lock, so their caller must hold it already.
 */
using SQLitePCL;
using static SQLitePCL.raw;

namespace Varnel.Database;

/// <summary>Whole statements with values for their parameters. All answer false when anything failed.</summary>
public sealed partial class SqliteConnection
{
    /// <summary>
    /// Bounds the steps of one select: a result that reaches this many rows is cut off there and
    /// still answers true.
    /// </summary>
    private const int MostRows = 1_000_001;

    /// <summary>For statements without parameters.</summary>
    public IReadOnlyList<object?> noBinds { get; } = [];

    public bool runNonSelect(string sql, IReadOnlyList<object?>? binds)
    {
        lock (myLock) return runNonSelect_noLock(sql, binds);
    }

    /// <summary>For statements that give no rows.</summary>
    public bool runNonSelect_noLock(string sql, IReadOnlyList<object?>? binds)
    {
        using sqlite3_stmt? statement = Prepare(sql, binds);
        // Only SQLITE_DONE counts as success, so a statement that yields a row answers false
        // although it was prepared well.
        return statement is not null && sqlite3_step(statement) == SQLITE_DONE;
    }

    public bool runSelect(string sql, IReadOnlyList<object?>? binds, List<object?[]> rows)
    {
        lock (myLock) return runSelect_noLock(sql, binds, rows);
    }

    /// <summary>Appends the rows; after a failure the list is empty.</summary>
    public bool runSelect_noLock(string sql, IReadOnlyList<object?>? binds, List<object?[]> rows)
    {
        using sqlite3_stmt? statement = Prepare(sql, binds);
        if (statement is null) return false;
        for (int read = 0; read < MostRows; read++)
        {
            int result = sqlite3_step(statement);
            if (result == SQLITE_ROW)
            {
                rows.Add(readRowValues(statement));
                continue;
            }
            if (result is SQLITE_OK or SQLITE_DONE) break;
            // A failure midway, such as a file that stays busy, drops the partial result, and with
            // it any rows the caller had in the list before.
            rows.Clear();
            return false;
        }
        return true;
    }

    /// <summary>
    /// Binds by position and stops at the first value that fails. A null list binds nothing and
    /// succeeds.
    /// </summary>
    public static bool bindList(sqlite3_stmt stmt, IReadOnlyList<object?>? binds)
    {
        for (int i = 0; i < (binds?.Count ?? 0); i++)
        {
            // SQLite counts parameters from 1, hence i + 1. A null is bound as empty text, not as
            // NULL: [5, null] gives 5 to parameter 1 and "" to parameter 2. Types not listed here
            // make the whole call fail.
            int result = (binds![i] ?? "") switch
            {
                int value => sqlite3_bind_int(stmt, i + 1, value),
                long value => sqlite3_bind_int64(stmt, i + 1, value),
                double value => sqlite3_bind_double(stmt, i + 1, value),
                float value => sqlite3_bind_double(stmt, i + 1, value),
                byte[] value => sqlite3_bind_blob(stmt, i + 1, value),
                string value => sqlite3_bind_text(stmt, i + 1, value),
                _ => SQLITE_MISMATCH,
            };
            if (result != SQLITE_OK) return false;
        }
        return true;
    }

    /// <summary>The row that the statement stands on: whole numbers as 64 bits, others as double, text, bytes or null.</summary>
    public static object?[] readRowValues(sqlite3_stmt stmt)
    {
        object?[] values = new object?[sqlite3_column_count(stmt)];
        for (int i = 0; i < values.Length; i++)
        {
            values[i] = sqlite3_column_type(stmt, i) switch
            {
                SQLITE_INTEGER => sqlite3_column_int64(stmt, i),
                SQLITE_FLOAT => sqlite3_column_double(stmt, i),
                SQLITE_TEXT => Text(stmt, i),
                SQLITE_BLOB => sqlite3_column_blob(stmt, i).ToArray(),
                _ => null,
            };
        }
        return values;
    }

    /// <summary>A column as text, with all its characters: one of them may be 0.</summary>
    internal static string Text(sqlite3_stmt stmt, int column) => System.Text.Encoding.UTF8.GetString(sqlite3_column_blob(stmt, column));

    private sqlite3_stmt? Prepare(string sql, IReadOnlyList<object?>? binds)
    {
        if (_conn is null) return null;
        // Binding is tried only after a successful compile; if either fails, the statement is
        // disposed below, since the caller gets null and could not do it.
        bool good = sqlite3_prepare_v2(_conn, sql, out sqlite3_stmt statement) == SQLITE_OK && bindList(statement, binds);
        if (good) return statement;
        statement?.Dispose();
        return null;
    }
}
