namespace Varnel.Database;

/// <summary>Puts a setting into its table, with an empty text.</summary>
public sealed class CreateKeyValueJob : DatabaseJob
{
    private readonly string statement;

    public CreateKeyValueJob(KeyValueRow row, long accountId) : base(DatabaseJobId.CreateKeyValue, read: false)
    {
        d = row;
        returnRowid = -1;
        // The key is the name of an enumeration's value.
        statement = accountId == 0
            ? "INSERT INTO " + KeyValueRow.tableKeyValDevice + " (key, value) VALUES ('" + row.key + "', '');"
            : "INSERT INTO " + KeyValueRow.tableKeyValUser + " (accountId, key, value) VALUES ("
                + accountId.ToString(CultureInfo.InvariantCulture) + ", '" + row.key + "', '');";
    }

    public KeyValueRow d { get; }

    public override string getStatement() => statement;
}
