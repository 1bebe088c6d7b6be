using Game;
using Varnel.Base;

namespace Bench;

/// <summary>On the way to another place all has to be dark before the road begins, in the middle of the menu's hall.</summary>
internal static class WayIntoRun
{
    private const float MostLight = 0.05f;

    public static void Look(Action<string, float> note)
    {
        if (Main.instance.Live() is not { LoadingScreenObjects.Count: > 0 } main
            || main.RuntimeStatisticsValues.levelStartType != LevelStartType.TeleportToTargetSite
            || LevelController.instance.Live()?.ActiveBlocks.Exists(static block => block.IsBlockActivated) != true) return;
        LoadingScreenBase screen = LoadingScreenBase.instance!;
        float light = screen.loadingCanvas.Active ? 1 - screen.darkening.Color.A : 1;
        if (light > MostLight) note("the road is seen in the hall", light);
    }
}
