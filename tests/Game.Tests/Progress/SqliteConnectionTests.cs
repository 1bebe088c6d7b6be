/*
 * Runs SqliteConnection against a database file in a temporary folder. The constructor opens it
 * anew for each test, and Dispose closes it before the folder is deleted, as an open file can
 * prevent that. The tests look at the types that come back, at what a failure leaves behind and at
 * opening and closing.
 */
namespace Game.Tests;

public sealed class SqliteConnectionTests : IDisposable
{
    private readonly TempFolder folder = new();
    private readonly SqliteConnection connection = new();

    public SqliteConnectionTests() => Assert.True(connection.open(folder.File("test.sqlite")));

    public void Dispose()
    {
        connection.close();
        folder.Dispose();
    }

    [Fact]
    public void Values_of_all_kinds_come_back()
    {
        Assert.True(connection.runNonSelect("CREATE TABLE T (a, b, c, d, e, f, g);", connection.noBinds));
        byte[] bytes = [0, 1, 0, 255];
        object?[] values = [7, long.MinValue, 0.1f, bytes, "ß牛\0x", null];
        Assert.True(connection.runNonSelect("INSERT INTO T VALUES (?, ?, ?, ?, ?, ?, NULL);", values));
        List<object?[]> rows = [];
        Assert.True(connection.runSelect("SELECT * FROM T WHERE a = ?;", [7], rows));
        // Whole numbers come back as long and a float as double. A null that is bound reads as an
        // empty text, while the NULL written in the statement stays null.
        Assert.Equal([7L, long.MinValue, (double)0.1f, bytes, "ß牛\0x", "", null], Assert.Single(rows));
    }

    [Fact]
    public void What_fails_answers_false_and_leaves_no_rows()
    {
        List<object?[]> rows = [["old"]];
        // This statement is valid but yields a row, which runNonSelect takes as a failure.
        Assert.False(connection.runNonSelect("SELECT 1;", connection.noBinds));
        Assert.False(connection.runNonSelect("CREATE TABLE", connection.noBinds));
        Assert.Contains("incomplete input", connection.error);
        // A bool is not among the kinds of values that can be bound.
        Assert.False(connection.runSelect("SELECT ?;", [true], rows));
        // The second row is too large a number.
        Assert.False(connection.runSelect("SELECT abs(column1) FROM (VALUES (1), (-9223372036854775808));", null, rows));
        // Neither the row that was in the list before nor the 1 read ahead of the error may
        // remain.
        Assert.Empty(rows);
    }

    [Fact]
    public void A_connection_without_a_file_is_closed()
    {
        // The connection is open already, so this answers true although the path leads nowhere.
        Assert.True(connection.open("/nowhere/at all"));
        connection.close();
        Assert.False(connection.runNonSelect("CREATE TABLE T (a);", connection.noBinds));
        Assert.False(connection.open(folder.File("missing/test.sqlite")));
        Assert.False(connection.isOpen);
        Assert.Equal("unable to open database file", connection.error);
    }
}
