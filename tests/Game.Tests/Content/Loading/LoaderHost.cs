/*
 * Prepares a game in which bundles can be loaded: settings, skills and a main object are made
 * first, then the constructor runs frames until the built-in bundles are open. The loader is added
 * only when a test reads Loader, so tests can change Features or ask for loads before it begins
 * its own.
 */
namespace Game.Tests;

/// <summary>The objects that loading needs, and their frames: bundles are open, the main object keeps the clock.</summary>
internal sealed class LoaderHost : IDisposable
{
    private readonly TestHost host;

    public LoaderHost(ContentSource? content = null)
    {
        host = new TestHost(content, typeof(ResLoad).Assembly);
        Node main = new("Main");
        Settings = main.Add<Settings>();
        // Paths are asked for without these prefixes: Prefabs/Props is found below resources/.
        Settings.generalAssetsSettings = new GeneralAssetsSettings { BundleResourcesPaths = ["resources/", "pictures/"] };
        Settings.featuresAsset = new FeatureOnOff();
        SkillExecuter skills = main.Add<SkillExecuter>();
        Main game = main.Add<Main>();
        (game.skillExecuter, game.skillExecuterNoKill) = (skills, skills);
        RoutineHandle opening = Routines.Shared.Run(ResLoadBase.LoadBuiltinAssetBundles());
        // Opening is a routine that needs frames to go on, so the host has to run them here.
        host.Until(() => !opening.IsRunning);
    }

    public Settings Settings { get; }
    public FeatureOnOff Features => Settings.featuresAsset!;

    /// <summary>Made when it is asked for first. It loads what it always loads at the start.</summary>
    public ResLoad Loader => field != null ? field : field = AddLoader();

    public void Frame(float seconds = 1 / 30f) => host.Frame(seconds);
    public void Run(float seconds) => host.Run(seconds);
    public void Until(Func<bool> condition) => host.Until(condition);
    public void Dispose() => host.Dispose();

    private static ResLoad AddLoader()
    {
        Node node = new("Loader");
        node.Add<ViewMatrixSetter>().DummyCamera = node.Add<Camera>();
        ResLoad loader = node.Add<ResLoad>();
        // The assets are assigned before any frame runs, so the loader's first loads already find
        // them.
        loader.GeneralConfigs = new GeneralConfigsAsset { Name = "Configs", Changed = 3 };
        loader.missionsAsset = new MissionsAsset { Changed = 3 };
        loader.characterInfoAsset = new CharacterInfoAsset();
        return loader;
    }
}
