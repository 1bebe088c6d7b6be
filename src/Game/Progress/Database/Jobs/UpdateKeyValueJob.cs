namespace Varnel.Database;

/// <summary>Writes a setting as it is when the job runs.</summary>
public sealed class UpdateKeyValueJob(KeyValueRow row, string table) : DatabaseJob(DatabaseJobId.UpdateKeyValue, read: false)
{
    public override string getStatement() => "UPDATE " + table + " SET key = ?, value = ? WHERE rowid = ?;";

    public override void bindValues()
    {
        bindString(row.key);
        bindString(row.value);
        bindLong(row.rowid);
    }
}
