namespace Varnel.Database;

/// <summary>Writes a configuration over the one of the same name.</summary>
public sealed class UpdateClientConfigJob(ClientConfigRow row) : DatabaseJob(DatabaseJobId.UpdateClientConfig, read: false)
{
    public override string getStatement() => "UPDATE ClientConfig SET version = ?, id = ?, data = ? WHERE name = ?;";

    public override void bindValues()
    {
        bindShort(row.version);
        bindShort(row.id);
        bindString(row.data);
        bindString(row.name);
    }
}
