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
        for (int start = 0; start < 2; start++)
        {
            using SaveHost save = new(folder.Path, start: false);
            LoadingBase.fastStartup = fast;
            if (fast)
            {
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
            save.Database.settingsDevice.setValue((int)DeviceSettingKey.SelectedAccount, "4711");
            save.DoGroup(save.Database.settingsDevice.buildUpdateJobs(null)!);
        }
        using (SaveHost save = new(folder.Path))
        {
            Assert.Equal("second", MainBase.account.name);
            save.Do(new StatementJob("UPDATE KeyValDevice SET value = 'x';"));
        }
        using (new SaveHost(folder.Path)) Assert.Equal("player", MainBase.account.name);
    }

    [Fact]
    public void A_database_without_its_version_keeps_its_data()
    {
        using (SaveHost save = new(folder.Path)) save.DoGroup(new StatementJob("DELETE FROM KeyValDevice WHERE key = 'Version';"),
            new StatementJob("UPDATE Accounts SET name = 'kept';"));
        using (new SaveHost(folder.Path)) Assert.Equal("kept", MainBase.account.name);
    }

    [Fact]
    public void A_player_that_cannot_be_read_is_not_replaced_by_a_new_one()
    {
        using (SaveHost save = new(folder.Path)) save.Do(new StatementJob("ALTER TABLE Accounts RENAME TO Lost;"));
        using SaveHost next = new(folder.Path);
        Assert.Equal((true, 1), (next.Host.QuitRequested, next.Host.ExitCode));
        Assert.Contains("no such table: Accounts", next.Database.startupReason);
        Assert.Empty(next.Database.listAccounts);
    }

    [Fact]
    public void A_file_that_is_no_database_stops_the_start_and_stays_as_it_is()
    {
        string text = new('x', 5000);
        File.WriteAllText(folder.File("Fenwold.sqlite"), text);
        AssertUnusable("file is not a database");
        Assert.Equal(text, File.ReadAllText(folder.File("Fenwold.sqlite")));
    }

    [Fact]
    public void A_file_that_cannot_be_written_stops_the_start()
    {
        Directory.CreateDirectory(folder.File("Fenwold.sqlite"));
        AssertUnusable("unable to open database file");
    }

    [Fact]
    public void A_folder_that_takes_no_files_stops_the_start()
    {
        using (new SaveHost(folder.Path)) { }
        // Each change begins with a file of this name.
        Directory.CreateDirectory(folder.File("Fenwold.sqlite-journal"));
        AssertUnusable("disk I/O error");
    }

    [Theory]
    [InlineData(1)]
    [InlineData(4095)]
    public void A_cut_file_is_mended_when_only_an_index_has_suffered(int cut)
    {
        WriteSave();
        using (FileStream file = File.OpenWrite(folder.File("Fenwold.sqlite"))) file.SetLength(file.Length - cut);
        using SaveHost next = new(folder.Path);
        Assert.Equal("", next.Database.startupReason);
        Assert.Equal(7, next.Do(new ReadSaveDataJob(1) { onDone = null }).generationCount);
        Assert.Equal(["ok"], next.Rows("PRAGMA integrity_check;"));
    }

    [Theory]
    [InlineData("Accounts")]
    [InlineData("SaveData")]
    public void A_file_that_has_lost_more_stops_the_start_and_stays_as_it_is(string table)
    {
        int page = WriteSave(table);
        byte[] bytes = File.ReadAllBytes(folder.File("Fenwold.sqlite"));
        bytes.AsSpan((page - 1) * 4096, 4096).Clear();
        File.WriteAllBytes(folder.File("Fenwold.sqlite"), bytes);
        AssertUnusable("database disk image is malformed");
        Assert.Equal(bytes, File.ReadAllBytes(folder.File("Fenwold.sqlite")));
    }

    /// <summary>Answers the page of the file on which the table begins.</summary>
    private int WriteSave(string table = "SaveData")
    {
        using SaveHost save = new(folder.Path);
        save.Do(new UpdateSaveDataJob(1, 1, 1, generationCount: 7, new byte[400]));
        return int.Parse(save.Rows("SELECT rootpage FROM sqlite_master WHERE name = '" + table + "';")[0], CultureInfo.InvariantCulture);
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
            Assert.Equal(2, row.rowid);
            (row.version, row.data, row._applied) = (7, "CCC=", 1);
            save.Database.updateClientconfig(row, execute: true);
        }
        using SaveHost next = new(folder.Path);
        Assert.Equal(["1 2 IntValues AAA= 0", "7 3 Translations CCC= 0"],
            next.Database.listClientconfig.Select(row => $"{row.version} {row.id} {row.name} {row.data} {row._applied}"));
        Assert.Null(next.Database.findClientConfig("translations"));
    }

    private void AssertUnusable(string reason)
    {
        using SaveHost save = new(folder.Path);
        Assert.Equal((true, 1), (save.Host.QuitRequested, save.Host.ExitCode));
        Assert.EndsWith(": " + reason, save.Database.startupReason);
        Assert.False(save.Database.executeNonSelect("CREATE TABLE T (a INT);"));
    }
}
