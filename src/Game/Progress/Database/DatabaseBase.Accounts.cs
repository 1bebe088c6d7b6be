namespace Varnel.Database;

public abstract partial class DatabaseBase
{
    public DatabaseJob loadAccounts(bool execute) => Hand(new ReadAccountsJob { onDone = JobDone_ReadAccounts }, execute);

    public DatabaseJob createAccount(AccountRow account, bool execute)
    {
        listAccounts.Add(account);
        return Hand(new CreateAccountJob(account) { onDone = JobDone_CreateAccount }, execute);
    }

    /// <summary>
    /// Writes the current account after its id has changed, and the player's progress under the new id, or neither: a save is
    /// found by the stored id alone, and progress under another one would be lost. The row under the old id goes.
    /// </summary>
    public void saveNewAccountId(UserValueStore progress)
    {
        AccountRow account = MainBase.account;
        KeyValueRow selected = SelectAtStart(account);
        long before = account.storedId;
        account.storedId = account.accountId;
        DatabaseJob end = commit;
        end.onDone = job =>
        {
            if (job.databaseFailed) account.storedId = before;
            progress.CheckSaved(job);
        };
        List<DatabaseJob> jobs = [begin, new UpdateAccountJob(account),
            progress.createSaveDataJob(version: 0, timestamp: 0, data: null, execute: false),
            new UpdateKeyValueJob(selected, KeyValueRow.tableKeyValDevice)];
        if (!listAccounts.Exists(other => other.storedId == before))
            jobs.Add(new StatementJob(string.Create(CultureInfo.InvariantCulture, $"DELETE FROM SaveData WHERE accountId = {before};")));
        executeAsync([.. jobs, end]);
    }

    /// <summary>Plays with the stored account of this id, or with the first one.</summary>
    public void selectAccount(long accountId) =>
        MainBase.account = listAccounts.Find(account => account.accountId == accountId) ?? listAccounts[0];

    /// <summary>Notes whom to play with at the next start; the row is yet to be written.</summary>
    protected KeyValueRow SelectAtStart(AccountRow account)
    {
        KeyValueRow row = settingsDevice.getRow((int)DeviceSettingKey.SelectedAccount)!;
        row.value = account.accountId.ToString(CultureInfo.InvariantCulture);
        return row;
    }

    internal static void JobDone_CreateKeyValue(DatabaseJob job) => ((CreateKeyValueJob)job).d.rowid = job.returnRowid;

    private void JobDone_ReadAccounts(DatabaseJob job)
    {
        listAccounts.Clear();
        listAccounts.AddRange(((ReadAccountsJob)job).listData);
    }

    private static void JobDone_CreateAccount(DatabaseJob job) => ((CreateAccountJob)job).d.rowid = job.returnRowid;
}
