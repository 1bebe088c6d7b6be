/*
 * Loads the stored configurations into listData, one entry per row.
 */
namespace Varnel.Database;

public sealed class ReadClientConfigsJob(DatabaseJobId jobId) : DatabaseJob(jobId, read: true)
{
    public List<ClientConfigRow> listData { get; } = new(2);

    public override string getStatement() => "SELECT rowid, version, id, name, data FROM ClientConfig;";
    /// <summary>
    /// The readers run in argument order, which must stay that of the SELECT.
    /// </summary>
    public override void readRow() => listData.Add(new ClientConfigRow(readLong(), readShort(), readShort(), readString(), readString()));
}
