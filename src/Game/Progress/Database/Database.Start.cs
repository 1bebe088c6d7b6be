namespace Varnel.Database;

public sealed partial class Database
{
    private const int NewestVersion = 1;

    private static readonly string[] newTables =
    [
        "CREATE TABLE KeyValDevice (key TEXT, value TEXT);",
        "INSERT INTO KeyValDevice (key, value) VALUES('Version', '1');",
        "INSERT INTO KeyValDevice (key, value) VALUES('SelectedAccount', '1');",
        "CREATE TABLE Accounts (name TEXT, password TEXT, accountId BIGINT);",
        "CREATE TABLE ClientConfig(version INT, id INT, name TEXT, data TEXT);",
        "CREATE TABLE KeyValUser (accountId BIGINT, key TEXT, value TEXT);",
        "CREATE TABLE SaveData (accountId BIGINT, version INT, timestamp INT, generationCount INT, "
            + "rawData BLOB, hash BLOB, PRIMARY KEY(accountId));",
    ];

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
        if (startupError != 0) yield break;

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
        DatabaseJob[] group = [begin, .. newTables.Select(static statement => new StatementJob(statement)), commit];
        executeAsync(group);
        return group;
    }

    private IEnumerator<Wait> ReadPlayer()
    {
        if (startupError != 0) yield break;
        ReadKeyValuesJob settings = new(KeyValueRow.tableKeyValDevice, accountId: 0);
        executeAsync(settings);
        DatabaseJob accounts = loadAccounts(execute: true);
        while (!allJobsDone) yield return Wait.NextFrame;
        if (settings.databaseFailed || accounts.databaseFailed)
        {
            // Without its account the player's save would not be found, and a new player's would take its place.
            Refuse("cannot be read: " + (settings.databaseFailed ? settings : accounts).failure);
            yield break;
        }

        settingsDevice = new KeyValueSettings(accountId: 0, settings.listData);
        if (settingsDevice.createMissingRowsJobs() is { } missing) executeAsync(missing);
        if (listAccounts.Count > 0)
        {
            string? selected = settingsDevice.getValue((int)DeviceSettingKey.SelectedAccount);
            selectAccount(long.TryParse(selected, CultureInfo.InvariantCulture, out long id) ? id : 1);
        }
        else
        {
            MainBase.account = new AccountRow(rowid: 0, "player", "", 1);
            createAccount(MainBase.account, execute: true);
            executeAsync(new UpdateKeyValueJob(SelectAtStart(MainBase.account), KeyValueRow.tableKeyValDevice));
        }
        ReadStringJob adopted = AdoptLostSave(MainBase.account.storedId);
        while (!allJobsDone) yield return Wait.NextFrame;
        if (adopted.value is not null) Log.Warn("The player had no save, and gets one that belonged to no account.");
    }

    /// <summary>A damaged number of an account hides the player's save, and he would begin anew.</summary>
    private ReadStringJob AdoptLostSave(long accountId)
    {
        ReadStringJob job = new(string.Create(CultureInfo.InvariantCulture, $"""
            UPDATE SaveData SET accountId = {accountId} WHERE rowid = (SELECT rowid FROM SaveData
                WHERE NOT EXISTS (SELECT 1 FROM Accounts WHERE accountId = SaveData.accountId) ORDER BY generationCount DESC LIMIT 1)
            AND NOT EXISTS (SELECT 1 FROM SaveData WHERE accountId = {accountId}) RETURNING accountId;
            """));
        executeAsync(job);
        return job;
    }
}
