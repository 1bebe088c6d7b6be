using System.Diagnostics;
using Game;

namespace SaveSoak;

/// <summary>The whole game, which gets killed: it goes into a run and back for ever, and tells how many runs it has had.</summary>
internal static class Runner
{
    private const int CoinsOfRun = 7;
    private const float LongestWait = 30;

    public static void Run(string folder)
    {
        // The game starts without its questions to a new player: nobody is here to answer them.
        LoadingBase.fastStartup = true;
        using EngineHost host = new(new HostOptions
        {
            Content = new FolderSource("content"), Types = [typeof(GameInfo).Assembly], DataFolder = folder, TestClock = false,
        });
        // The new player's first run does not begin by itself, either.
        Preferences.Set("NewGame", 1);
        Scenes.Load("builtin/Start.scene");
        Until(() => DataHandler.instance.Live()?._sessionOpenOnce == true);
        Tell("read");
        Until(() => Scenes.First<Loading>() == null);
        while (true)
        {
            Main.instance!.loadLevel();
            Until(() => !Main.instance.menuIsLoading);
            GameStateFlags.AddRunStatistic(StatId.CountRuns, 1);
            GameStateFlags.AddRunStatistic(StatId.CoinsCollected, CoinsOfRun);
            Main.instance.loadMenu("", GameState.MainMenu);
            Until(() => !Main.instance.menuIsLoading);
            // Nothing is to be seen or done in this menu yet; a player takes longer than the disk.
            Until(() => Database.instance!.allJobsDone);
            Tell("saved");
        }

        void Until(Func<bool> condition)
        {
            for (float waited = 0; !condition(); waited += Time.UnscaledDelta)
            {
                if (host.QuitRequested || waited > LongestWait) throw new IOException("The game does not go on.");
                long begun = Stopwatch.GetTimestamp();
                Thread.Sleep(5);
                host.Frame((float)Stopwatch.GetElapsedTime(begun).TotalSeconds);
            }
        }
    }

    private static void Tell(string what)
    {
        int runs = (int)MainBase.UserDataInstance.getStat(StatId.CountRuns);
        if (MainBase.UserDataInstance.getStat(StatId.CoinsCollected) != runs * CoinsOfRun) throw new IOException("The save is a mixture.");
        Saver.Tell(what, runs);
    }
}
