/*
 * Checks that account data and progress survive a restart, a lost key and a failed write. Opening
 * a SaveHost on a folder stands for a start of the game: it reads the account into the static
 * MainBase.account. Disposing it ends that run, so tests open several hosts in turn on the same
 * folder and compare what the next one finds. Database work runs as jobs, and a test waits for
 * them with Do or Finish before it looks at the result.
 */
namespace Game.Tests;

public sealed class AccountTests : IDisposable
{
    private const string Password = "Qw3rtzUiop7894561230";

    private readonly TempFolder folder = new();

    public void Dispose() => folder.Dispose();

    [Fact]
    public void A_password_comes_back_but_stands_nowhere_in_the_clear()
    {
        using (SaveHost save = new(folder.Path))
        {
            (MainBase.account.password, MainBase.account.accountId) = (Password, 4711);
            Assert.Equal(DatabaseJobResult.Done, save.Do(save.Database.updateAccount(MainBase.account, execute: false)).done);
        }
        // The host is closed by now, so its data is in the files. Latin1 turns each byte into one
        // character, which lets binary files be searched as text.
        foreach (string file in Directory.GetFiles(folder.Path))
            Assert.DoesNotContain(Password, File.ReadAllText(file, System.Text.Encoding.Latin1));
        // Only the owner may read and write the key file. Windows has no such mode to ask for.
        if (!OperatingSystem.IsWindows())
            Assert.Equal(UnixFileMode.UserRead | UnixFileMode.UserWrite, File.GetUnixFileMode(folder.File("account.key")));

        using (new SaveHost(folder.Path)) Assert.Equal((Password, 4711L), (MainBase.account.password, MainBase.account.accountId));
    }

    [Fact]
    public void A_password_in_the_clear_is_read_and_sealed_when_it_is_written_next()
    {
        // Plain SQL goes past the code that seals the password, so the table holds it as it is.
        using (SaveHost save = new(folder.Path)) save.Do(new StatementJob("UPDATE Accounts SET password = '" + Password + "';"));
        using (SaveHost save = new(folder.Path))
        {
            Assert.Equal(Password, MainBase.account.password);
            save.Do(new UpdateAccountJob(MainBase.account));
            // Single also makes sure that the update changed the one row and added no other.
            Assert.DoesNotContain(Password, Assert.Single(save.Rows("SELECT password FROM Accounts;")));
        }
        using (new SaveHost(folder.Path)) Assert.Equal(Password, MainBase.account.password);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Without_its_key_the_password_is_empty_and_the_account_stays(bool otherKey)
    {
        using (SaveHost save = new(folder.Path))
        {
            (MainBase.account.password, MainBase.account.accountId) = (Password, 4711);
            save.Do(new UpdateAccountJob(MainBase.account));
        }
        File.Delete(folder.File("account.key"));
        if (otherKey) File.WriteAllBytes(folder.File("account.key"), new byte[32]);
        using (SaveHost save = new(folder.Path))
        {
            // Only the password depends on the key, so the id is still there.
            Assert.Equal(("", 4711L), (MainBase.account.password, MainBase.account.accountId));
            MainBase.account.password = "new";
            save.Do(new UpdateAccountJob(MainBase.account));
        }
        // A password set after the loss is readable at the next start, so a usable key exists
        // again.
        using (new SaveHost(folder.Path)) Assert.Equal("new", MainBase.account.password);
    }

    [Theory]
    [InlineData(null)]
    [InlineData("INSERT ON SaveData")]
    [InlineData("UPDATE ON KeyValDevice")]
    public void Progress_moves_with_the_account_to_its_new_id_or_both_stay(string? failing)
    {
        bool good = failing is null;
        using (SaveHost save = new(folder.Path))
        {
            UserData progress = new();
            progress.setInt(SaveItemId.Coins, 5);
            progress.createSaveDataJob(0, 0, null, execute: true);
            save.Finish();
            // RAISE(FAIL) stops the statement but undoes neither its earlier changes nor the
            // transaction, so the code under test has to roll back what it has already written.
            if (!good) save.Do(new StatementJob("CREATE TRIGGER T BEFORE " + failing + " BEGIN SELECT RAISE(FAIL, 'full'); END;"));
            (MainBase.account.name, MainBase.account.accountId) = ("Registered", 4711);
            save.Database.saveNewAccountId(progress);
            save.Finish();
            // After a failure the progress counts as unsaved, so that a later save tries again.
            Assert.Equal(!good, progress.HasUnsavedChanges);

            if (!good) save.Do(new StatementJob("DROP TRIGGER T;"));
            progress.setInt(SaveItemId.Coins, 6);
            progress.createSaveDataJob(0, 0, null, execute: true);
            save.Finish();
            // Exactly one row: after a move nothing is left under the old id, and after a failure
            // nothing stands under the new one.
            Assert.Equal([good ? "4711" : "1"], save.Rows("SELECT accountId FROM SaveData;"));
        }
        // On failure the next start finds the old name and id, although the account in memory
        // already had the new ones.
        Assert.Equal((good ? ("Registered", 4711L) : ("player", 1L), 6), ReadNext());
    }

    [Fact]
    public void Progress_stays_with_the_account_that_the_server_has_refused()
    {
        using (SaveHost save = new(folder.Path))
        {
            MainBase.account.accountId = 4711;
            // The refusal can come before the new id is on the disk.
            lock (save.Database.db.myLock)
            {
                // Holding the lock keeps the database back until the account in memory has changed
                // again, so the job has to use the id from the time of the call, 4711.
                save.Database.saveNewAccountId(new UserData());
                (MainBase.account.password, MainBase.account.accountId) = ("", 1);
            }
            save.Finish();

            UserData progress = new();
            progress.setInt(SaveItemId.Coins, 6);
            // Nothing waits for this job; closing the host has to finish it, or ReadNext would not
            // find the coins.
            progress.createSaveDataJob(0, 0, null, execute: true);
        }
        Assert.Equal((("player", 4711L), 6), ReadNext());
    }

    /// <summary>The account and the coins that the next start finds.</summary>
    private ((string, long), int) ReadNext()
    {
        using SaveHost next = new(folder.Path);
        ReadSaveDataJob read = next.Do(new ReadSaveDataJob(MainBase.account.accountId) { onDone = null });
        // The bytes are decoded into new user data, so values still in memory cannot hide a failed
        // write.
        UserData data = new();
        data.fromBytes(read.rawData!, read.timestamp);
        return ((MainBase.account.name, MainBase.account.accountId), data.getInt(SaveItemId.Coins));
    }
}
