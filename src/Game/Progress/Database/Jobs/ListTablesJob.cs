/*
 * Lists the database's tables by querying SQLite's own catalogue, sqlite_master, adding one name
 * to listData per row.
 */
namespace Varnel.Database;

/// <summary>Reads the names of all tables.</summary>
public sealed class ListTablesJob() : DatabaseJob(DatabaseJobId.None, read: true)
{
    public List<string> listData { get; } = new(10);

    public override string getStatement() => "SELECT name FROM sqlite_master WHERE type = 'table';";

    public override void readRow()
    {
        string name = readString();
        // readString gives empty text for NULL.
        if (name.Length > 0) listData.Add(name);
    }
}
