using Game;

namespace Bench;

/// <summary>The game's content on a host without a window.</summary>
internal static class GameHost
{
    public static EngineHost Open() => new(new HostOptions { Content = new FolderSource("content"), Types = [typeof(GameInfo).Assembly] });

    /// <summary>With the first run, whose road stands.</summary>
    public static EngineHost OpenRun(uint seed, float frame)
    {
        EngineHost host = Open();
        Loading.RunSeed = seed;
        Scenes.Load("builtin/Start.scene");
        while (LevelController.instance.Live()?.InitializeDone != true) host.Frame(frame);
        return host;
    }
}
