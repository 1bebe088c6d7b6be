namespace Varnel.Database;

public sealed partial class Database
{
    private const int NewestVersion = 1;

    /// <summary>Waits for the file to be open, brings its tables up to date and reads what the server has configured.</summary>
    public IEnumerator<Wait> load1() => InOneGo(ReadTables());

    /// <summary>Reads the settings of the device and the accounts, and chooses the account to play with.</summary>
    public IEnumerator<Wait> load2() => InOneGo(ReadPlayer());

    /// <summary>With a fast start the whole routine runs here, and the caller gets one that is over.</summary>
    private IEnumerator<Wait> InOneGo(IEnumerator<Wait> routine)
    {
        if (!LoadingBase.fastStartup) return routine;
        Routines.ToEnd(routine, checkFinishedJobs);
        return Enumerable.Empty<Wait>().GetEnumerator();
    }

    private IEnumerator<Wait> ReadTables()
    {
        while (!startupDone) yield return Wait.NextFrame;
        if (startupError != 0)
        {
            MainBase.quit(startupReason);
            yield break;
        }

        ReadStringJob table = new("SELECT name FROM sqlite_master WHERE type='table' AND name='KeyValDevice';");
        executeAsync(table);
        while (!allJobsDone) yield return Wait.NextFrame;
        int version = 0;
        if (table.value == KeyValueRow.tableKeyValDevice)
        {
            ReadStringJob stored = new("SELECT value FROM KeyValDevice WHERE key='Version';");
            executeAsync(stored);
            while (!allJobsDone) yield return Wait.NextFrame;
            int.TryParse(stored.value, CultureInfo.InvariantCulture, out version);
        }
        while (version is >= 0 and < NewestVersion)
        {
            DatabaseJob[] step = createTablesStep(out int next);
            while (!allJobsDone) yield return Wait.NextFrame;
            if (step[^1].done != DatabaseJobResult.Done)
            {
                // What is there may do: whether it does shows when the player is read.
                Log.Warn("The database stays at version " + version.ToString(CultureInfo.InvariantCulture) + ": " + step[^1].failure);
                break;
            }
            version = next;
        }

        loadClientConfigs(execute: true);
        while (!allJobsDone) yield return Wait.NextFrame;
    }

    private DatabaseJob[] createTablesStep(out int versionUpdatingTo)
    {
        versionUpdatingTo = 1;
        DatabaseJob[] group =
        [
            begin,
            new StatementJob("CREATE TABLE KeyValDevice (key TEXT, value TEXT);"),
            new StatementJob("INSERT INTO KeyValDevice (key, value) VALUES('Version', '1');"),
            new StatementJob("INSERT INTO KeyValDevice (key, value) VALUES('SelectedAccount', '1');"),
            new StatementJob("CREATE TABLE Accounts (name TEXT, password TEXT, accountId BIGINT);"),
            new StatementJob("CREATE TABLE ClientConfig(version INT, id INT, name TEXT, data TEXT);"),
            new StatementJob("CREATE TABLE KeyValUser (accountId BIGINT, key TEXT, value TEXT);"),
            new StatementJob("CREATE TABLE SaveData (accountId BIGINT, version INT, timestamp INT, generationCount INT, "
                + "rawData BLOB, hash BLOB, PRIMARY KEY(accountId));"),
            commit,
        ];
        executeAsync(group);
        return group;
    }

    private IEnumerator<Wait> ReadPlayer()
    {
        if (startupError != 0) yield break;
        ReadKeyValuesJob settings = new(KeyValueRow.tableKeyValDevice, 0);
        executeAsync(settings);
        DatabaseJob accounts = loadAccounts(execute: true);
        while (!allJobsDone) yield return Wait.NextFrame;
        if (settings.databaseFailed || accounts.databaseFailed)
        {
            // Without its account the player's save would not be found, and a new player's would take its place.
            startupError = 1;
            startupReason = "The player's data in " + databasePath + " cannot be read: "
                + (settings.databaseFailed ? settings : accounts).failure;
            MainBase.quit(startupReason);
            yield break;
        }

        settingsDevice = new KeyValueSettings(0, settings.listData);
        if (settingsDevice.createMissingRowsJobs() is { } missing) executeAsync(missing);
        if (listAccounts.Count > 0)
        {
            string? selected = settingsDevice.getValue((int)DeviceSettingKey.SelectedAccount);
            selectAccount(long.TryParse(selected, CultureInfo.InvariantCulture, out long id) ? id : 1);
        }
        else
        {
            MainBase.account = new AccountRow(0, "player", "", 1);
            createAccount(MainBase.account, execute: true);
            executeAsync(new UpdateKeyValueJob(SelectAtStart(MainBase.account), KeyValueRow.tableKeyValDevice));
        }
        while (!allJobsDone) yield return Wait.NextFrame;
    }
}
