namespace Varnel.Database;

/// <summary>Writes a configuration over the one of the same name.</summary>
public sealed class UpdateClientConfigJob(ClientConfigRow row, DatabaseJobId jobId) : DatabaseJob(jobId, read: false)
{
    public ClientConfigRow d { get; } = row;

    public override string getStatement() => "UPDATE ClientConfig SET version = ?, id = ?, data = ? WHERE name = ?;";

    public override void bindValues()
    {
        bindShort(d.version);
        bindShort(d.id);
        bindString(d.data);
        bindString(d.name);
    }
}
