using Game;
using Varnel.Base;
using Varnel.Input;
using EventHandler = Game.EventHandler;

namespace Bench;

/// <summary>A free run from the click on its button on, at top speed and without a player.</summary>
internal static class PlayedRun
{
    public const float Frame = 1 / 60f;
    public const int Minutes = 5;
    private const int TopStep = 4;

    /// <summary>Seconds from the click until the runner obeys: those that the program works, and those of the game.</summary>
    /// <param name="draw">Leads the game through a frame and tells the seconds that it took.</param>
    public static (double Work, double Game) Start(Func<double> draw)
    {
        Scenes.Load("builtin/Start.scene");
        new Node("Regular") { Persistent = true }.Add<Game.Tests.Regular>();
        while (GUIPanels.instance.Live()?.isPanelActive(PanelId.UiCanvas_Home) != true) draw();
        for (int i = 0; i < 120; i++) draw();
        MainBase.UserDataInstance.setFlag(SaveFlagId.FirstCollisionDone, true);
        Main.instance!.LevelGenerationSeed = 7;
        EventHandler.instance!.DefaultBehaviour(ID.Button_StartGame, "0");
        (double work, double game) = (0, 0);
        while (LevelController.instance.Live()?.MainCharacterController.Live()?.BasicRunner.ControlState != ControlFlags.FullControl
            || !LevelController.instance!.InitializeDone)
        {
            work += draw();
            game += Frame;
        }
        return (work, game);
    }

    /// <summary>The runner turns into side streets as they come, and what he runs into only flies away.</summary>
    public static void LetRun()
    {
        Settings.Features!.Immortal = true;
        MainCharacterController runner = LevelController.instance!.MainCharacterController;
        runner.SetSpeed(TopStep);
        runner.StartAutopilot();
    }
}
