namespace Varnel.Database;

/// <summary>Who the player is for the game server.</summary>
public sealed class AccountRow
{
    public long rowid { get; set; }
    public string name { get; set; } = "";
    /// <summary>The password as the server wants it; the table holds it sealed. Empty while the account is not registered.</summary>
    public string password { get; set; } = "";
    /// <summary>The server's number for the player, 1 until it has given one.</summary>
    public long accountId { get; set; }
    /// <summary>The number that the table holds. The next start looks for the player's save under this one.</summary>
    public long storedId { get; set; }

    public AccountRow() { }

    public AccountRow(long rowid, string name, string password, long accountId)
    {
        this.rowid = rowid;
        this.name = name;
        this.password = password;
        this.accountId = storedId = accountId;
    }
}
