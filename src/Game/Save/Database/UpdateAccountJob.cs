namespace Varnel.Database;

/// <summary>Writes an account as it is when the job runs.</summary>
public sealed class UpdateAccountJob(AccountRow account) : DatabaseJob(DatabaseJobId.UpdateAccount, read: false)
{
    public override string getStatement() => "UPDATE Accounts SET name = ?, password = ?, accountId = ? WHERE rowid = ?;";

    public override void bindValues()
    {
        bindString(account.name);
        bindString(PasswordSeal.Seal(account.password));
        bindLong(account.accountId);
        bindLong(account.rowid);
    }
}
