namespace Game.Tests;

/// <summary>The whole game on its own content, without a window.</summary>
internal static class Program
{
    public static TestHost Start(string? folder = null, ContentSource? content = null, TextWriter? log = null, bool newPlayer = false)
    {
        TestHost host = new(new HostOptions
        {
            Content = content ?? TestHost.Content, Types = [typeof(GameInfo).Assembly, typeof(Program).Assembly], DataFolder = folder, Log = log,
        });
        Scenes.Load("builtin/Start.scene");
        if (!newPlayer) new Node("Regular") { Persistent = true }.Add<Regular>();
        return host;
    }

    public static TestHost StartInMenu(string? folder = null, ContentSource? content = null)
    {
        TestHost host = Start(folder, content);
        host.Until(() => Scenes.First<Loading>() == null);
        return host;
    }

    public static GameState State => Main.instance!.RuntimeStatisticsValues.GameState;

    /// <summary>A run's scene in which nothing begins by itself: the test makes what it needs.</summary>
    public static LevelController OpenStillLevel(this TestHost host)
    {
        Main.instance!.loadLevel();
        host.Until(() => !Main.instance.menuIsLoading);
        LevelController level = LevelController.instance!;
        Routines.Shared.Kill(level.InitializeRoutineHandle);
        Time.Scale = 1;
        return level;
    }

    /// <summary>Runs until the scene that was asked for stands, and music and darkness have gone over to it.</summary>
    public static void Arrive(this TestHost host)
    {
        host.Until(() => !Main.instance!.menuIsLoading);
        host.Run(3);
    }

    /// <summary>Runs until the player has control of his runner.</summary>
    public static void ArriveInRun(this TestHost host) => host.Until(() => LevelController.instance.Live()?.InitializeDone == true, 40);

    /// <summary>From the menu to the first step of the mission's run.</summary>
    public static void StartMission(this TestHost host, int index)
    {
        DataHandler.instance!.SelectedMissionIndex = index;
        EventHandler.instance!.DefaultBehaviour(ID.Button_StartGame, ByteOrderUtil.IntToText((int)PlayMode.mission));
        host.ArriveInRun();
    }
}
