/*
 * Inserts one account with its password sealed, and asks for the new row's id through returnRowid.
 */
namespace Varnel.Database;

public sealed class CreateAccountJob : DatabaseJob
{
    public CreateAccountJob(AccountRow account) : base(DatabaseJobId.CreateAccount, read: false)
    {
        d = account;
        returnRowid = -1;
    }

    public AccountRow d { get; }

    public override string getStatement() => "INSERT INTO Accounts (name, password, accountId) VALUES (?, ?, ?);";

    public override void bindValues()
    {
        // Name, password, accountId: the order of the statement's column list.
        bindString(d.name);
        bindString(PasswordSeal.Seal(d.password));
        bindLong(d.accountId);
    }
}
