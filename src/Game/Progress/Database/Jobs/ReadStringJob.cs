namespace Varnel.Database;

/// <summary>Reads one text: the first of the last row. Null when there is none.</summary>
public sealed class ReadStringJob(string statement) : DatabaseJob(DatabaseJobId.ReadString, read: true)
{
    public string? value { get; private set; }

    public override string getStatement() => statement;
    public override void readRow() => value = readString();
}
