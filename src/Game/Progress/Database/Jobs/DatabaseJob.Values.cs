/*
 * Moves values between a job and its SQLite statement through one shared cursor, column.
 * runBindValues starts it at 1 and runReadRow at 0, so calls must follow the order of the SQL.
 */
using static SQLitePCL.raw;

namespace Varnel.Database;

/// <summary>Each reader and binder goes on to the next column or parameter.</summary>
public abstract partial class DatabaseJob
{
    /// <summary>
    /// Out of range values stop at the limit instead of wrapping: 40000 becomes 32767.
    /// </summary>
    protected short readShort() => (short)Math.Clamp(readInt(), short.MinValue, short.MaxValue);
    protected int readInt() => sqlite3_column_int(stmt, column++);
    protected long readLong() => sqlite3_column_int64(stmt, column++);
    protected double readDouble() => sqlite3_column_double(stmt, column++);
    /// <summary>Empty for a column without a value, like <see cref="readBytes"/>.</summary>
    protected string readString() => SqliteConnection.Text(stmt, column++);
    /// <summary>
    /// Copied, because SQLite's own memory is only valid until the statement moves on.
    /// </summary>
    protected byte[] readBytes() => sqlite3_column_blob(stmt, column++).ToArray();

    protected void bindShort(short value) => bindInt(value);
    protected void bindInt(int value) => Check(sqlite3_bind_int(stmt, column++, value));
    protected void bindLong(long value) => Check(sqlite3_bind_int64(stmt, column++, value));
    protected void bindDouble(double value) => Check(sqlite3_bind_double(stmt, column++, value));
    protected void bindBytes(byte[] value) => Check(sqlite3_bind_blob(stmt, column++, value));
    /// <summary>
    /// Null is stored as empty text, not as NULL.
    /// </summary>
    protected void bindString(string? value) => Check(sqlite3_bind_text(stmt, column++, value ?? ""));

    private void Check(int bound)
    {
        // Stays set when later values bind well.
        if (bound != SQLITE_OK) errors = 1;
    }
}
