namespace Game;

public partial class UserValueStore
{
    private const int PayloadVersion = 1;

    private UpdateSaveDataJob? lastSave;

    /// <summary>Grows with each change; of two saves the higher one is newer.</summary>
    public int generationCount
    {
        get
        {
            // What never reached the disk is a change again, so that the next save writes it.
            if (lastSave is { databaseFailed: true } failed)
            {
                lastSave = null;
                field++;
                Log.Error("The save could not be written: " + failed.failure);
            }
            return field;
        }
        set;
    }

    /// <summary>The count of the last save that was made or read. While it differs, something is not saved.</summary>
    public int generationCountLoaded { get; set; }

    /// <summary>The values as the save holds them, which then count as saved.</summary>
    public virtual byte[] serialize(out int version)
    {
        version = PayloadVersion;
        generationCountLoaded = generationCount;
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
        lastSave = new UpdateSaveDataJob(MainBase.account.accountId, version, timestamp, generationCount, data)
        {
            CorruptRawData = DebugWindow.instance.Live()?.GetDebugButton(DebugWindow.ButtonText_CorruptSave)?.Expanded == true,
        };
        if (execute) DatabaseBase._instance.Live()?.executeAsync(lastSave);
        return lastSave;
    }

    /// <summary>Takes over a save that is newer than what is here.</summary>
    public void applySaveRecord(int version, int timestamp, int generationCount, byte[] data)
    {
        if (version != PayloadVersion || generationCount <= generationCountLoaded) return;
        this.generationCount = generationCountLoaded = generationCount;
        lastSave = null;
        if (!fromBytes(data, timestamp)) Log.Error("The save makes no sense and is left out.");
        UIController.instance.Live()?.UpdateEverything();
        if (DataHandler.instance == null) return;
        DataHandler.instance.loadMissions();
        DataHandler.instance.SafetyCheckMissionUnlocks();
        DataHandler.instance.SafetyCheckStuntUnlocks();
    }
}
