namespace Game;

public partial class UserValueStore
{
    internal const int PayloadVersion = 1;
    /// <summary>A count that no player reaches.</summary>
    internal const int HighestCount = int.MaxValue / 2;

    private bool mustBeSaved;

    /// <summary>Grows with each change; of two saves the higher one is newer.</summary>
    public int generationCount { get; set; }

    /// <summary>The count of the last save that was made or read.</summary>
    public int generationCountLoaded { get; set; }

    /// <summary>Something has changed since the last save, or that one never reached the disk.</summary>
    public bool HasUnsavedChanges => mustBeSaved || generationCount != generationCountLoaded;

    /// <summary>Asks for a save without a change: the values came from elsewhere and are not on this disk yet.</summary>
    public void SaveAnyway() => mustBeSaved = true;

    /// <summary>The values as the save holds them, which then count as saved.</summary>
    public virtual byte[] serialize(out int version)
    {
        version = PayloadVersion;
        generationCountLoaded = generationCount;
        mustBeSaved = false;
        return toBytes();
    }

    /// <summary>A job that saves this data, or everything as it is now when data, time or version are missing.</summary>
    public virtual UpdateSaveDataJob createSaveDataJob(int version, int timestamp, byte[]? data, bool execute)
    {
        if (data is null || timestamp == 0 || version == 0)
        {
            data = serialize(out version);
            timestamp = Tools.getSecondsSinceEpoch();
        }
        UpdateSaveDataJob job = new(MainBase.account.storedId, version, timestamp, generationCount, data)
        {
            onDone = CheckSaved,
            CorruptRawData = DebugWindow.IsForDevelopers
                && DebugWindow.instance.Live()?.GetDebugButton(DebugWindow.ButtonText_CorruptSave)?.Expanded == true,
        };
        if (execute) DatabaseBase._instance.Live()?.executeAsync(job);
        return job;
    }

    /// <summary>To be asked about the job that a save has ended with. After a failure the next save writes everything again.</summary>
    public void CheckSaved(DatabaseJob job)
    {
        // While the game runs, only the cleaning of the database closes it, and then nothing is to be saved.
        if (mustBeSaved || !job.databaseFailed || job.done == DatabaseJobResult.DatabaseNotOpen) return;
        mustBeSaved = true;
        Log.Error("The save could not be written: " + job.failure);
    }

    /// <summary>
    /// Takes over a save that is newer than what is here, or the player's own one whatever its count says. Answers whether it can be
    /// read at all.
    /// </summary>
    public bool applySaveRecord(int version, int timestamp, int generationCount, byte[] data, bool isOwn = false)
    {
        if (version != PayloadVersion)
        {
            Log.Error("The save was made by another version of the game and is left out.");
            return false;
        }
        if (!isOwn && generationCount <= generationCountLoaded) return true;
        // The hash says nothing of the count, and one that cannot grow any more would make each later save look old.
        this.generationCount = generationCountLoaded = generationCount is > 0 and <= HighestCount ? generationCount : 1;
        bool readable = fromBytes(data, timestamp);
        if (!readable) Log.Error("The save makes no sense and is left out.");
        // The server shall get a sound one again, which has to be newer than its own.
        if (!readable && !isOwn) this.generationCount++;
        else mustBeSaved = false;
        ProgressScreens.ShowAll();
        if (DataHandler.instance == null) return readable;
        DataHandler.instance.loadMissions();
        DataHandler.instance.SafetyCheckMissionUnlocks();
        DataHandler.instance.SafetyCheckStuntUnlocks();
        return readable;
    }
}
