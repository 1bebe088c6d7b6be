/*
 * Inserts a configuration as a new row, taking the values from the row object when the job runs,
 * not when it is made.
 */
namespace Varnel.Database;

public sealed class CreateClientConfigJob : DatabaseJob
{
    public CreateClientConfigJob(ClientConfigRow row, DatabaseJobId jobId) : base(jobId, read: false)
    {
        d = row;
        returnRowid = -1;
    }

    public ClientConfigRow d { get; }

    public override string getStatement() => "INSERT INTO ClientConfig (version, id, name, data) VALUES(?, ?, ?, ?);";

    public override void bindValues()
    {
        // Same order as the statement's columns.
        bindShort(d.version);
        bindShort(d.id);
        bindString(d.name);
        bindString(d.data);
    }
}
