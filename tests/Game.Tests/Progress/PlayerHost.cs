/*
 * Builds the parts of the game that a player's data needs, without starting a level or a menu. The
 * constructor starts the database, loads the assets from the resource bundle, creates loader,
 * settings, main object and data handler, and reads the save last. A test for a new player then
 * calls Begin; a test for a later start on the same folder uses the host as it is. Disposing it
 * ends the database and its host.
 */
namespace Game.Tests;

/// <summary>A player with the shipped configuration. Several in turn on one folder are as many starts of the game.</summary>
internal sealed class PlayerHost : IDisposable
{
    private readonly SaveHost save;
    private readonly Bundle resources;

    public PlayerHost(string? folder = null)
    {
        save = new SaveHost(folder, content: TestHost.Content);
        BundleFetch fetch = BundleCache.Fetch("bundleresources", default);
        // Runs the host until the fetch is done; the bundle may be used only after that.
        Host.Until(() => fetch.IsDone);
        resources = fetch.Bundle!;
        Loader = new Node("Loader").Add<ResLoad>();
        // Takes the bare name of an asset. An asset of another type fails here at the cast.
        T Load<T>(string name) where T : DataAsset => (T)resources.Load("resources/RUdeza/" + name + ".asset")!;
        Loader.GeneralConfigs = Load<GeneralConfigsAsset>("GeneralConfigs");
        Loader.saveValueLimitsAsset = Load<SaveValueLimitsAsset>("SaveValueLimitsAsset");
        Loader.characterInfoAsset = Load<CharacterInfoAsset>("CharacterInfoAsset");
        Loader.accessoriesAsset = Load<AccessoriesAsset>("AccessoriesAsset");
        Loader.themeInfoAsset = Load<ThemeInfoAsset>("ThemeInfoAsset");
        Loader.currenciesAsset = Load<CurrenciesAsset>("CurrenciesAsset");
        Loader.missionsAsset = Load<MissionsAsset>("MissionsAsset");
        Loader.dailyMissionsAsset = Load<DailyMissionsAsset>("DailyMissionsAsset");
        Loader.MissionFixesAsset = Load<MissionFixesAsset>("MissionFixesAsset");
        Loader.ApplyGeneralConfigValues();

        // Features is set by its initializer before this body runs, and the settings hold the same
        // object, so a test can switch a feature later.
        new Node("Settings").Add<Settings>().featuresAsset = Features;
        Node main = new("Main") { Persistent = true };
        Main = main.Add<Main>();
        Main.skillExecuter = main.Add<SkillExecuter>();
        Main.skillExecuterNoKill = main.Add<SkillExecuter>();
        Player = new Node("Player") { Persistent = true }.Add<DataHandler>();
        // This has to come last: the job hands what it reads to the data handler, which must exist
        // by then.
        save.Do(new ReadSaveDataJob(MainBase.account.accountId));
    }

    public TestHost Host => save.Host;
    public Main Main { get; }
    public ResLoad Loader { get; }
    public GeneralConfigsAsset Configs => Loader.GeneralConfigs;
    public FeatureOnOff Features { get; } = new();
    public DataHandler Player { get; }
    public UserData Saved => Player.userData;

    public string DatabasePath => save.Database.databasePath;

    /// <summary>The number of the newest save.</summary>
    public string SavedGeneration => save.Rows("SELECT generationCount FROM SaveData;").SingleOrDefault("none");

    public int Int(SaveItemId key) => Saved.getInt(key);

    /// <summary>A player who has just begun, with his first session.</summary>
    public PlayerHost Begin()
    {
        Player.initUserData(Saved.getInt(SaveItemId.Version));
        Player._sessionOpenOnce = true;
        Player.OpenSession();
        return this;
    }

    public UIController ShowTopBar()
    {
        // Works on a copy, so that the loaded prefab is not switched on or changed.
        Node bar = ((Node)resources.Load("resources/Prefabs/Main/TopBar.prefab")!).Copy();
        bar.Active = true;
        return bar.Get<UIController>()!;
    }

    public void Dispose() => save.Dispose();
}
