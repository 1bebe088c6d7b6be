namespace Varnel.Database;

/// <summary>
/// Writes an account as it is when the job runs. Its id is the one of the moment the job was made: the player's progress is stored
/// under it.
/// </summary>
public sealed class UpdateAccountJob(AccountRow account) : DatabaseJob(DatabaseJobId.UpdateAccount, read: false)
{
    private readonly long accountId = account.accountId;

    public AccountRow d { get; } = account;

    public override string getStatement() => "UPDATE Accounts SET name = ?, password = ?, accountId = ? WHERE rowid = ?;";

    public override void bindValues()
    {
        bindString(d.name);
        bindString(PasswordSeal.Seal(d.password));
        bindLong(accountId);
        bindLong(d.rowid);
    }
}
