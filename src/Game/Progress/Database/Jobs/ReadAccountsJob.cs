/*
 * Loads the stored accounts into listData, opening each sealed password.
 */
namespace Varnel.Database;

public sealed class ReadAccountsJob() : DatabaseJob(DatabaseJobId.ReadAccounts, read: true)
{
    public List<AccountRow> listData { get; } = new(1);

    public override string getStatement() => "SELECT rowid, name, password, accountId FROM Accounts;";
    /// <summary>
    /// Arguments are evaluated left to right, matching the SELECT's columns.
    /// </summary>
    public override void readRow() => listData.Add(new AccountRow(readLong(), readString(), PasswordSeal.Open(readString()), readLong()));
}
