namespace Game;

public sealed partial class Loading
{
    /// <summary>Seconds and frames after which a database that has not answered never will.</summary>
    private const int LongestAnswer = 10, MostFrames = 600;

    /// <summary>Opens the player's data while the bundles are opened beside it.</summary>
    private IEnumerator<Wait> OpenDatabase()
    {
        Database database = new Node("db") { Persistent = true }.Add<Database>();
        bundles = Run(ResLoadBase.LoadBuiltinAssetBundles());
        yield return Wait.For(Run(database.load1()));
        if (MainBase.quitting) yield break;
        RecordLoadStep(LoadStep.LoadDatabase1);
        yield return Wait.For(Run(database.load2()));
        if (MainBase.quitting) yield break;
        RecordLoadStep(LoadStep.LoadDatabase2);
        if (database.startupError != 0)
        {
            yield return Wait.For(bundles);
            GiveUp(database);
            yield break;
        }
        LoadingScreenBase.instance.Live()?.ShowLocalizedLogo();
    }

    /// <summary>Ends the program with a reason. At first neither the texts nor the language that the player has chosen are there.</summary>
    private static void GiveUp(Database database)
    {
        if (LocalizationTable.instance is null
            && ResLoadBase.asyncLoadQueue?.myBundle?.Load("resources/RUdeza/translations.txt", typeof(TextAsset)) is TextAsset table)
        {
            LocalizationTable texts = LocalizationTable.Create(table.Text);
            texts.LoadLanguage(texts.GetSystemLanguage());
        }
        MainBase.quit(database.startupReason, LocalizationTable.Format(database.startupAdvice, App.DataFolder));
    }

    /// <summary>A player without a save begins anew. One whose save cannot be reached must not, or it would be written over.</summary>
    private IEnumerator<Wait> LoadSave()
    {
        ReadSaveDataJob save = new(MainBase.account.accountId);
        Database.instance!.executeAsync(save);
        double begun = Time.RealNow;
        for (int frames = 0; save.done == DatabaseJobResult.NotDone || !Database.instance.allJobsDone; frames++)
        {
            if (frames > MostFrames && Time.RealNow - begun >= LongestAnswer)
            {
                MainBase.quit("The player's data does not answer.");
                yield break;
            }
            yield return Wait.NextFrame;
        }
        if (save.databaseFailed)
        {
            Database.instance.Refuse("cannot give the player's save: " + save.failure);
            GiveUp(Database.instance);
        }
        if (MainBase.quitting) yield break;
        RecordLoadStep(LoadStep.LoadSaveData);
        if (Settings.Networking) NetworkClient.instance!.onHold = false;
    }
}
