/*
 * Keeps the client configurations in memory in step with their table, through jobs that are either
 * queued at once or left for the caller to put into a group.
 */
namespace Varnel.Database;

public abstract partial class DatabaseBase
{
    // Each operation answers its job, which runs now or in a group of the caller's.

    public DatabaseJob loadClientConfigs(bool execute) =>
        Hand(new ReadClientConfigsJob(DatabaseJobId.ReadClientConfig) { onDone = JobDone_ReadClientConfig }, execute);

    /// <summary>
    /// The row can be found by name at once, but gets its rowid only when the job's completion
    /// runs.
    /// </summary>
    public DatabaseJob createClientconfig(ClientConfigRow row, bool execute)
    {
        listClientconfig.Add(row);
        return Hand(new CreateClientConfigJob(row, DatabaseJobId.CreateClientConfig) { onDone = JobDone_CreateClientConfig }, execute);
    }

    public DatabaseJob updateClientconfig(ClientConfigRow row, bool execute) =>
        Hand(new UpdateClientConfigJob(row, DatabaseJobId.UpdateClientConfig), execute);

    public ClientConfigRow? findClientConfig(string name) => listClientconfig.Find(row => row.name == name);

    private void JobDone_ReadClientConfig(DatabaseJob job)
    {
        // Emptied first, so that loading again does not double the rows.
        listClientconfig.Clear();
        listClientconfig.AddRange(((ReadClientConfigsJob)job).listData);
    }

    private static void JobDone_CreateClientConfig(DatabaseJob job) => ((CreateClientConfigJob)job).d.rowid = job.returnRowid;

    private DatabaseJob Hand(DatabaseJob job, bool execute)
    {
        if (execute) executeAsync(job);
        return job;
    }
}
