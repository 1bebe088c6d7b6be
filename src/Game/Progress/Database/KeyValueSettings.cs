namespace Varnel.Database;

/// <summary>The settings of the device, or of one account, by the numbers of their enumeration.</summary>
public sealed class KeyValueSettings
{
    private readonly KeyValueRow[] rows;
    private readonly long accountId;

    /// <param name="accountId">0 for the device.</param>
    /// <param name="stored">What the table holds. Of several rows with one key the first counts.</param>
    public KeyValueSettings(long accountId, List<KeyValueRow> stored)
    {
        this.accountId = accountId;
        string[] names = accountId == 0 ? Enum.GetNames<DeviceSettingKey>() : Enum.GetNames<UserSettingKey>();
        // The last name counts the others, and the first stands for none.
        rows = [.. names[..^1].Select(name => stored.Find(row => row.key == name) ?? new KeyValueRow { key = name })];
    }

    /// <summary>Rows whose value is newer than the table's.</summary>
    public int changedCount { get; private set; }

    private string Table => accountId == 0 ? KeyValueRow.tableKeyValDevice : KeyValueRow.tableKeyValUser;

    public KeyValueRow? getRow(int key) => key > 0 && key < rows.Length ? rows[key] : null;
    public string? getValue(int key) => getRow(key)?.value;

    public void setValue(int key, string? value)
    {
        if (getRow(key) is not { } row) return;
        string? old = row.value;
        row.value = value;
        if (row._changed == 1 || old is not null && old == value) return;
        row._changed = 1;
        changedCount++;
    }

    /// <summary>The group that puts settings into the table which it lacks; null when it has all.</summary>
    public DatabaseJob[]? createMissingRowsJobs()
    {
        List<DatabaseJob> jobs = [];
        foreach (KeyValueRow row in rows.AsSpan(1))
        {
            if (row.rowid != 0) continue;
            row.value ??= "";
            jobs.Add(new CreateKeyValueJob(row, accountId) { onDone = DatabaseBase.JobDone_CreateKeyValue });
        }
        return jobs.Count == 0 ? null : [DatabaseBase.begin, .. jobs, DatabaseBase.commit];
    }

    /// <summary>Jobs that write all changed values: appended to the list or, without one, as a group.</summary>
    public DatabaseJob[]? buildUpdateJobs(List<DatabaseJob>? list)
    {
        List<DatabaseJob> jobs = list ?? [DatabaseBase.begin];
        foreach (KeyValueRow row in rows.AsSpan(1))
        {
            if (row._changed == 0) continue;
            row._changed = 0;
            jobs.Add(new UpdateKeyValueJob(row, Table));
        }
        changedCount = 0;
        return list is null ? [.. jobs, DatabaseBase.commit] : null;
    }
}
