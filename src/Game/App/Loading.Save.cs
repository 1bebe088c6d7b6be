namespace Game;

public sealed partial class Loading
{
    private const float LongestWait = 10;
    private const int MostFrames = 600;

    private IEnumerator<Wait> OpenDatabase()
    {
        Database database = new Node("db") { Persistent = true }.Add<Database>();
        bundles = Run(ResLoadBase.LoadBuiltinAssetBundles());
        // Both end the application when the player's data cannot be used.
        yield return Wait.For(Run(database.load1()));
        RecordLoadStep(LoadStep.LoadDatabase1);
        yield return Wait.For(Run(database.load2()));
        RecordLoadStep(LoadStep.LoadDatabase2);
        LoadingScreenBase.instance.Live()?.ShowLocalizedLogo();
    }

    /// <summary>A player without a save begins anew. One whose save cannot be read must not: it would be overwritten.</summary>
    private IEnumerator<Wait> LoadSave()
    {
        Database database = Database.instance!;
        ReadSaveDataJob job = new(MainBase.account.accountId);
        database.executeAsync(job);
        float waited = 0;
        for (int frames = 0; !database.allJobsDone; frames++)
        {
            waited += Time.UnscaledDelta;
            if (waited >= LongestWait && frames > MostFrames)
            {
                MainBase.quit("The player's data does not answer.");
                yield break;
            }
            yield return Wait.NextFrame;
        }
        if (job.databaseFailed) MainBase.quit("The save cannot be read: " + job.failure);
        RecordLoadStep(LoadStep.LoadSaveData);
    }
}
