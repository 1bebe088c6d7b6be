namespace Varnel.Database;

/// <summary>Reads the save of an account and gives it to the player's data, unless it was damaged or made elsewhere.</summary>
public sealed class ReadSaveDataJob : DatabaseJob
{
    private readonly long accountId;

    public ReadSaveDataJob(long accountId) : base(DatabaseJobId.ReadSaveData, read: true)
    {
        this.accountId = accountId;
        onDone = onSaveDataRead;
    }

    /// <summary>0 when there is no save.</summary>
    public int version { get; private set; }
    public int timestamp { get; private set; }
    public int generationCount { get; private set; }
    public byte[]? rawData { get; private set; }
    public byte[]? hash { get; private set; }

    public static bool verifySaveHash(int version, byte[]? data, byte[]? hash) =>
        data is not null && hash is not null && hash.AsSpan().SequenceEqual(UpdateSaveDataJob.computeSaveHash(data, version));

    public override string getStatement() => "SELECT version, timestamp, generationCount, rawData, hash FROM SaveData WHERE accountId = ?;";

    public override void bindValues() => bindLong(accountId);

    public override void readRow()
    {
        version = readInt();
        timestamp = readInt();
        generationCount = readInt();
        rawData = readBytes();
        hash = readBytes();
        if (!verifySaveHash(version, rawData, hash)) done = DatabaseJobResult.CustomCheckFailed;
    }

    private static void onSaveDataRead(DatabaseJob finished)
    {
        ReadSaveDataJob job = (ReadSaveDataJob)finished;
        if (job.databaseFailed || job.rawData is null) return;
        if (job.done == DatabaseJobResult.CustomCheckFailed)
            Log.Error("The save of account " + job.accountId.ToString(CultureInfo.InvariantCulture)
                + " is damaged or was not made by this game. The player begins anew.");
        else if (MainBase.UserDataInstance.applySaveRecord(job.version, job.timestamp, job.generationCount, job.rawData, isOwn: true))
            return;
        job.SetAside();
    }

    /// <summary>Keeps the bytes in a file: the next save takes the row's place, and they may be all that is left of years.</summary>
    private void SetAside()
    {
        string path = Path.Combine(App.DataFolder, string.Create(CultureInfo.InvariantCulture,
            $"{GameInfo.Name}-{accountId}-{Tools.getSecondsSinceEpoch()}.damaged"));
        try
        {
            SafeFile.Write(path, rawData);
            Log.Warn("What the save held is kept in " + path);
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            MainBase.quit("The damaged save cannot be kept: " + e.Message);
        }
    }
}
