/*
 * Writes name, sealed password and account id over the row with the account's rowid, reading them
 * only when the values are bound.
 */
namespace Varnel.Database;

/// <summary>Writes an account as it is when the job runs.</summary>
public sealed class UpdateAccountJob(AccountRow account) : DatabaseJob(DatabaseJobId.UpdateAccount, read: false)
{
    public AccountRow d { get; } = account;

    public override string getStatement() => "UPDATE Accounts SET name = ?, password = ?, accountId = ? WHERE rowid = ?;";

    /// <summary>
    /// The order of the calls has to match the question marks in the statement, with rowid last.
    /// </summary>
    public override void bindValues()
    {
        bindString(d.name);
        bindString(PasswordSeal.Seal(d.password));
        bindLong(d.accountId);
        bindLong(d.rowid);
    }
}
