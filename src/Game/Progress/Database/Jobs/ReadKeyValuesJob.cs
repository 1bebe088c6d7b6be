namespace Varnel.Database;

/// <summary>Reads a settings table, or the part of it that belongs to one account.</summary>
public sealed class ReadKeyValuesJob(string table, long accountId) : DatabaseJob(DatabaseJobId.ReadKeyValue, read: true)
{
    public List<KeyValueRow> listData { get; } = new(accountId == 0 ? (int)DeviceSettingKey.COUNT : (int)UserSettingKey.COUNT);

    public override string getStatement() => "SELECT rowid, key, value FROM " + table
        + (accountId == 0 ? ";" : " WHERE accountId = " + accountId.ToString(CultureInfo.InvariantCulture) + ";");

    public override void readRow() => listData.Add(new KeyValueRow { rowid = readLong(), key = readString(), value = readString() });
}
