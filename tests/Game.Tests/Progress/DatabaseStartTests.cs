/*
 * Starts the game's database on files in many states and checks what the player ends up with. A
 * test usually prepares the folder with one SaveHost, closes it, damages or locks the file, and
 * opens a second SaveHost whose start must cope with that. Unusable files stop the start with a
 * reason and advice, while broken ones are mended or set aside for a new database. WriteSave and
 * ReadSave make and read the save that shows whether progress survived.
 */
namespace Game.Tests;

public sealed class DatabaseStartTests : IDisposable
{
    private readonly TempFolder folder = new();

    public void Dispose() => folder.Dispose();

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void The_first_start_makes_tables_and_a_player_and_the_next_finds_them(bool fast)
    {
        // The second round runs on the files of the first and must find the same rows without
        // adding more.
        for (int start = 0; start < 2; start++)
        {
            using SaveHost save = new(folder.Path, start: false);
            LoadingBase.fastStartup = fast;
            if (fast)
            {
                // In a fast start each loading step does its work in the first MoveNext and yields
                // nothing; otherwise Run steps through it.
                Assert.False(save.Database.load1().MoveNext());
                Assert.False(save.Database.load2().MoveNext());
            }
            else
            {
                save.Run(save.Database.load1());
                save.Run(save.Database.load2());
            }
            Assert.Equal(["Accounts", "ClientConfig", "KeyValDevice", "KeyValUser", "SaveData"],
                save.Rows("SELECT name FROM sqlite_master WHERE type = 'table' ORDER BY name;"));
            Assert.Equal(["Version|1", "SelectedAccount|1", "Lang|"], save.Rows("SELECT key, value FROM KeyValDevice;"));
            Assert.Equal(["1|player||1"], save.Rows("SELECT rowid, name, password, accountId FROM Accounts;"));
            Assert.Same(save.Database.listAccounts.Single(), MainBase.account);
            Assert.Equal((1L, "player"), (MainBase.account.rowid, MainBase.account.name));
        }
    }

    [Fact]
    public void The_account_chosen_last_is_played_with()
    {
        using (SaveHost save = new(folder.Path))
        {
            save.Database.createAccount(new AccountRow(0, "second", "", 4711), execute: true);
            // The setting holds the accountId and not the rowid. setValue changes only memory, and
            // the update jobs write it to the file.
            save.Database.settingsDevice.setValue((int)DeviceSettingKey.SelectedAccount, "4711");
            save.DoGroup(save.Database.settingsDevice.buildUpdateJobs(null)!);
        }
        using (SaveHost save = new(folder.Path))
        {
            Assert.Equal("second", MainBase.account.name);
            // Overwrites every device setting, so the selected account is no longer a number. The
            // start then falls back to the first player.
            save.Do(new StatementJob("UPDATE KeyValDevice SET value = 'x';"));
        }
        using (new SaveHost(folder.Path)) Assert.Equal("player", MainBase.account.name);
    }

    [Fact]
    public void A_database_without_its_version_keeps_its_data()
    {
        // A missing version must not be taken for a new database, which would replace the renamed
        // account.
        using (SaveHost save = new(folder.Path)) save.DoGroup(new StatementJob("DELETE FROM KeyValDevice WHERE key = 'Version';"),
            new StatementJob("UPDATE Accounts SET name = 'kept';"));
        using (new SaveHost(folder.Path)) Assert.Equal("kept", MainBase.account.name);
    }

    [Fact]
    public void A_file_that_cannot_be_written_stops_the_start()
    {
        // A folder in the place of the database file makes opening it fail.
        Directory.CreateDirectory(folder.File("Fenwold.sqlite"));
        AssertUnusable("unable to open database file", TextId.txt_save_write_protected);
    }

    [Fact]
    public void A_folder_that_takes_no_files_stops_the_start()
    {
        // The first start makes a good database, so that only the blocked journal can be the cause
        // of the error.
        using (new SaveHost(folder.Path)) { }
        // Each change begins with a file of this name.
        Directory.CreateDirectory(folder.File("Fenwold.sqlite-journal"));
        AssertUnusable("disk I/O error", TextId.txt_save_write_protected);
    }

    [Fact]
    public void A_file_that_another_program_keeps_for_itself_stops_the_start()
    {
        using (new SaveHost(folder.Path)) { }
        SqliteConnection other = new();
        // The exclusive transaction must stay open during the check, so the other connection is
        // closed only after it.
        Assert.True(other.open(folder.File("Fenwold.sqlite")) && other.runNonSelect("BEGIN EXCLUSIVE;", null));
        AssertUnusable("database is locked", TextId.txt_save_in_use);
        other.close();
    }

    /// <summary>
    /// Both cuts are shorter than a page of 4096 bytes, so only the last page is damaged.
    /// </summary>
    [Theory]
    [InlineData(1)]
    [InlineData(4095)]
    public void A_cut_file_is_mended_when_only_an_index_has_suffered(int cut)
    {
        WriteSave();
        using (FileStream file = File.OpenWrite(folder.File("Fenwold.sqlite"))) file.SetLength(file.Length - cut);
        using SaveHost next = new(folder.Path);
        Assert.Equal("", next.Database.startupReason);
        // The newest save is still there, and the integrity check shows that the index was mended
        // in the same file.
        Assert.Equal(7, next.Do(new ReadSaveDataJob(1) { onDone = null }).generationCount);
        Assert.Equal(["ok"], next.Rows("PRAGMA integrity_check;"));
    }

    /// <summary>
    /// Four cases change the schema by a renamed table, a renamed column, a missing table or an
    /// added trigger; null overwrites the first page with zeros.
    /// </summary>
    [Theory]
    [InlineData("ALTER TABLE Accounts RENAME TO Lost;")]
    [InlineData("ALTER TABLE SaveData RENAME COLUMN hash TO hasi;")]
    [InlineData("DROP TABLE KeyValDevice;")]
    [InlineData("CREATE TRIGGER T BEFORE INSERT ON SaveData BEGIN SELECT 1; END;")]
    [InlineData(null)]
    public void A_database_beyond_repair_stays_beside_a_new_one_that_has_the_newest_save(string? damage)
    {
        WriteSave();
        string path = folder.File("Fenwold.sqlite");
        if (damage is not null)
            using (SaveHost save = new(folder.Path)) save.Do(new StatementJob(damage));
        // The first page tells where all others begin.
        else using (FileStream file = File.OpenWrite(path)) file.Write(new byte[4096]);
        byte[] bytes = File.ReadAllBytes(path);
        // The first start sets the damaged file aside and carries the save over. The second must
        // find the new database in order, so there is still one damaged file, byte for byte the
        // same.
        for (int start = 0; start < 2; start++)
        {
            using SaveHost next = new(folder.Path);
            Assert.Equal("", next.Database.startupReason);
            Assert.Equal((7, 1007), ReadSave(next));
            Assert.Equal(bytes, File.ReadAllBytes(Assert.Single(Directory.GetFiles(folder.Path, "*.damaged"))));
        }
    }

    [Fact]
    public void A_file_without_any_save_makes_way_for_a_new_player()
    {
        // This is no SQLite file and holds no save, so the player starts at zero, yet the file is
        // kept with its 5000 bytes.
        File.WriteAllText(folder.File("Fenwold.sqlite"), new string('x', 5000));
        using SaveHost next = new(folder.Path);
        Assert.Equal((0, 0), ReadSave(next));
        Assert.Equal(5000, new FileInfo(Assert.Single(Directory.GetFiles(folder.Path, "*.damaged"))).Length);
    }

    /// <summary>
    /// In the first four cases the save and the only account no longer match, and the player gets
    /// the save back. In the last one account 4719 exists and owns it, so the player has 0 coins.
    /// </summary>
    [Theory]
    [InlineData("UPDATE SaveData SET accountId = 4719;", 1007)]
    [InlineData("UPDATE Accounts SET accountId = 4719;", 1007)]
    [InlineData("UPDATE Accounts SET accountId = NULL;", 1007)]
    [InlineData("UPDATE SaveData SET accountId = NULL;", 1007)]
    [InlineData("INSERT INTO Accounts (name, password, accountId) VALUES ('other', '', 4719); UPDATE SaveData SET accountId = 4719;", 0)]
    public void A_save_that_belongs_to_no_account_goes_to_a_player_without_one(string damage, int coins)
    {
        WriteSave();
        // Splits the text because a job carries one statement.
        using (SaveHost save = new(folder.Path))
            foreach (string statement in damage.Split("; ")) save.Do(new StatementJob(statement));
        using SaveHost next = new(folder.Path);
        Assert.Equal(coins, ReadSave(next).Coins);
    }

    /// <summary>
    /// Reads the save of the account that the start has chosen. Without one, the data keeps its
    /// initial values and the coins are 0.
    /// </summary>
    private static (int Generation, int Coins) ReadSave(SaveHost host)
    {
        ReadSaveDataJob read = host.Do(new ReadSaveDataJob(MainBase.account.accountId) { onDone = null });
        UserData data = new();
        if (read.rawData is not null) Assert.True(data.fromBytes(read.rawData, read.timestamp));
        return (read.generationCount, data.getInt(SaveItemId.Coins));
    }

    /// <summary>Seven saves: older ones remain in the file for a while.</summary>
    private void WriteSave()
    {
        using SaveHost save = new(folder.Path);
        UserData data = new();
        // Writes one save per round and waits for it. The last has generation 7 and 1007 coins,
        // the numbers the other tests look for.
        for (int i = 1; i <= 7; i++)
        {
            // Each is longer than the one before, and takes another place.
            data.setInt(SaveItemId.Coins, 1000 + i);
            data.setStat((StatId)i, long.MaxValue);
            data.generationCount = i;
            data.createSaveDataJob(0, 0, null, execute: true);
            save.Finish();
        }
    }

    [Fact]
    public void Configurations_of_the_server_are_kept_by_their_names()
    {
        using (SaveHost save = new(folder.Path))
        {
            save.Database.createClientconfig(new ClientConfigRow(-1, 1, 2, "IntValues", "AAA="), execute: true);
            save.Database.createClientconfig(new ClientConfigRow(-1, 1, 3, "Translations", "BBB="), execute: true);
            save.Finish();
            ClientConfigRow row = save.Database.findClientConfig("Translations")!;
            // The row was made with rowid -1; the database gave it the next number, 2.
            Assert.Equal(2, row.rowid);
            (row.version, row.data, row._applied) = (7, "CCC=", 1);
            save.Database.updateClientconfig(row, execute: true);
        }
        using SaveHost next = new(folder.Path);
        // Version and data come back as changed, but _applied is 0 again after a restart.
        Assert.Equal(["1 2 IntValues AAA= 0", "7 3 Translations CCC= 0"],
            next.Database.listClientconfig.Select(row => $"{row.version} {row.id} {row.name} {row.data} {row._applied}"));
        // Names are compared with regard to upper and lower case.
        Assert.Null(next.Database.findClientConfig("translations"));
    }

    /// <summary>
    /// Expects a start that failed with this reason at the end of its message. The database must
    /// then refuse statements instead of writing to a file it could not use.
    /// </summary>
    private void AssertUnusable(string reason, TextId advice)
    {
        using SaveHost save = new(folder.Path);
        Assert.EndsWith(": " + reason, save.Database.startupReason);
        Assert.Equal((1, advice), (save.Database.startupError, save.Database.startupAdvice));
        Assert.False(save.Database.executeNonSelect("CREATE TABLE T (a INT);"));
    }
}
