using Game;
using Testing;

namespace Bench;

/// <summary>The game's content on a host without a window.</summary>
internal static class GameHost
{
    public static EngineHost Open(IGraphics? graphics = null, IInputDevice? player = null, int? seed = null) => new(new HostOptions
    {
        Content = TestHost.Content, Types = [typeof(GameInfo).Assembly], Graphics = graphics, Devices = player, Seed = seed,
        // Whoever touches a link leads nobody anywhere.
        Browser = static _ => { },
    });

    /// <summary>The sites that the content has.</summary>
    public static Site[] Sites()
    {
        using EngineHost host = OpenRun(seed: 1, 1 / 60f);
        return [.. ResLoad.instance!.SiteTemplates.Where(static site => site != null).Select(static site => site!.site)];
    }

    /// <summary>Begins the first run and waits until its road stands.</summary>
    public static EngineHost OpenRun(uint seed, float frame, IGraphics? graphics = null)
    {
        EngineHost host = Open(graphics);
        Loading.RunSeed = seed;
        Scenes.Load("builtin/Start.scene");
        while (LevelController.instance.Live()?.InitializeDone != true) host.Frame(frame);
        return host;
    }
}
