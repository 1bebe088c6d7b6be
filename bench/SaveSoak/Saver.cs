namespace SaveSoak;

/// <summary>The program that gets killed: starts like the game, tells which save it found, and saves for ever.</summary>
internal static class Saver
{
    /// <summary>After so many saves the account gets a new id, which moves the player's progress.</summary>
    private const int SavesPerAccount = 7;

    public static void Run(string folder)
    {
        using EngineHost host = new(new HostOptions { Content = new MemorySource(), DataFolder = folder, TestClock = false });
        Database database = new Node("db").Add<Database>();
        Finish(database.load1());
        Finish(database.load2());
        if (database.startupError != 0) throw new IOException(database.startupReason);
        UserData data = new();
        int number = Read();
        Tell("read", number);
        while (true)
        {
            Fill(data, ++number);
            if (number % SavesPerAccount == 0)
            {
                MainBase.account.accountId = number;
                database.saveNewAccountId(data);
            }
            else data.createSaveDataJob(0, 0, null, execute: true);
            while (!database.allJobsDone) host.Frame(0);
            if (data.HasUnsavedChanges) throw new IOException("A save failed.");
            Tell("saved", number);
        }

        int Read()
        {
            ReadSaveDataJob job = new(MainBase.account.accountId) { onDone = null };
            database.executeAsync(job);
            while (!database.allJobsDone) host.Frame(0);
            if (job.done != DatabaseJobResult.Done) throw new IOException("The save was refused: " + job.done + " " + job.failure);
            if (job.version == 0) return 0;
            data.applySaveRecord(job.version, job.timestamp, job.generationCount, job.rawData!);
            int found = data.getInt(SaveItemId.Version);
            UserData expected = new();
            Fill(expected, found);
            if (!data.toBytes().AsSpan().SequenceEqual(expected.toBytes())) throw new IOException("The save is a mixture.");
            return found;
        }

        void Finish(IEnumerator<Wait> routine)
        {
            RoutineHandle running = Routines.Shared.Run(routine);
            while (running.IsRunning) host.Frame(0);
        }
    }

    /// <summary>Every value follows from the number of the save, so that parts of two saves would show.</summary>
    private static void Fill(UserData data, int number)
    {
        for (SaveItemId key = SaveItemId.None + 1; key < SaveItemId.MAX; key++) data.setInt(key, number * (int)key);
        for (StatId key = StatId.None + 1; key < StatId.MAX; key++) data.setStat(key, (long)number << (int)key);
    }

    // The dot shows that the whole line has arrived.
    public static void Tell(string what, int number) =>
        Console.WriteLine(what + " " + number.ToString(CultureInfo.InvariantCulture) + " .");
}
