/*
 * Checks how the account and its progress survive closing and reopening the save. Every SaveHost
 * on the same folder stands for one start of the game: opening it fills the shared
 * MainBase.account from the database, and disposing it ends that session. The tests change the
 * account, write it through a job, and open the folder again to see what was really stored. The
 * password is sealed with a key kept beside the database in account.key.
 */
namespace Game.Tests;

public sealed class AccountTests : IDisposable
{
    /// <summary>
    /// It is pasted into an SQL statement below, so it must not contain a single quote.
    /// </summary>
    private const string Password = "Qw3rtzUiop7894561230";

    private readonly TempFolder folder = new();

    public void Dispose() => folder.Dispose();

    [Fact]
    public void A_password_comes_back_but_stands_nowhere_in_the_clear()
    {
        using (SaveHost save = new(folder.Path))
        {
            (MainBase.account.password, MainBase.account.accountId) = (Password, 4711);
            // With execute off, updateAccount only hands back the job, and Do runs it and reports
            // the result.
            Assert.Equal(DatabaseJobResult.Done, save.Do(save.Database.updateAccount(MainBase.account, execute: false)).done);
        }
        // Latin1 turns each byte into one character, so binary files can be searched for the text
        // as well.
        foreach (string file in Directory.GetFiles(folder.Path))
            Assert.DoesNotContain(Password, File.ReadAllText(file, System.Text.Encoding.Latin1));
        if (!OperatingSystem.IsWindows())
            Assert.Equal(UnixFileMode.UserRead | UnixFileMode.UserWrite, File.GetUnixFileMode(folder.File("account.key")));

        using (new SaveHost(folder.Path)) Assert.Equal((Password, 4711L), (MainBase.account.password, MainBase.account.accountId));
    }

    [Fact]
    public void A_password_in_the_clear_is_read_and_sealed_when_it_is_written_next()
    {
        // Plain SQL goes past the sealing and leaves a readable password in the table.
        using (SaveHost save = new(folder.Path)) save.Do(new StatementJob("UPDATE Accounts SET password = '" + Password + "';"));
        using (SaveHost save = new(folder.Path))
        {
            Assert.Equal(Password, MainBase.account.password);
            save.Do(new UpdateAccountJob(MainBase.account));
            // Reading alone is not what this checks: the row must be sealed once the account has
            // been written again.
            Assert.DoesNotContain(Password, Assert.Single(save.Rows("SELECT password FROM Accounts;")));
        }
        using (new SaveHost(folder.Path)) Assert.Equal(Password, MainBase.account.password);
    }

    /// <summary>
    /// The key file is either missing or replaced by a different one. In both cases only the
    /// password is lost, and a new one can be stored and read again.
    /// </summary>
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
            Assert.Equal(("", 4711L), (MainBase.account.password, MainBase.account.accountId));
            MainBase.account.password = "new";
            save.Do(new UpdateAccountJob(MainBase.account));
        }
        using (new SaveHost(folder.Path)) Assert.Equal("new", MainBase.account.password);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Progress_moves_with_the_account_to_its_new_id_or_both_stay(bool good)
    {
        UserData progress = new();
        using (SaveHost save = new(folder.Path))
        {
            progress.setInt(SaveItemId.Coins, 5);
            // The older progress is stored under the first account, so that there is something to
            // fall back on.
            progress.createSaveDataJob(0, 0, null, execute: true);
            progress.setInt(SaveItemId.Coins, 6);
            // FAIL ends the statement but does not undo what came before it in the transaction. An
            // account row already written therefore does not go back by itself.
            if (!good) save.Do(new StatementJob("CREATE TRIGGER T BEFORE INSERT ON SaveData BEGIN SELECT RAISE(FAIL, 'full'); END;"));
            (MainBase.account.name, MainBase.account.accountId) = ("Registered", 4711);
            save.Database.saveNewAccountId(progress);
            save.Finish();
            // After a failure the progress must still count as unsaved.
            Assert.Equal(good, progress.generationCount == progress.generationCountLoaded);
        }
        using (SaveHost save = new(folder.Path))
        {
            Assert.Equal(good ? ("Registered", 4711L) : ("player", 1L), (MainBase.account.name, MainBase.account.accountId));
            // Without onDone the job only fetches the bytes, which are then unpacked by hand into
            // a fresh object.
            ReadSaveDataJob read = new(MainBase.account.accountId) { onDone = null };
            save.Do(read);
            UserData next = new();
            next.fromBytes(read.rawData!, read.timestamp);
            Assert.Equal(good ? 6 : 5, next.getInt(SaveItemId.Coins));
        }
    }
}
