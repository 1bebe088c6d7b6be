namespace Varnel.Database;

/// <summary>Runs a statement as it stands.</summary>
public sealed class StatementJob(string statement) : DatabaseJob(DatabaseJobId.WriteDummy, read: false)
{
    public override string getStatement() => statement;
}
