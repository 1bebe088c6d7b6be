namespace Varnel.Database;

/// <summary>Reads one number: the first of the last row. Nothing in the game uses it yet.</summary>
public sealed class ReadIntJob(string statement) : DatabaseJob(DatabaseJobId.ReadInt, read: true)
{
    public int value { get; private set; }

    public override string getStatement() => statement;
    public override void readRow() => value = readInt();
}
