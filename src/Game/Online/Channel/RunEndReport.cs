/*
 * Sends one LevelEnd event through KeldaSdk, built from the state of the run in Main; an endless
 * run reports its time alone, a mission also its number.
 */
namespace Game;

/// <summary>Tells the channel how a run has ended.</summary>
public static class RunEndReport
{
    public static void Send(string scene)
    {
        // The run's Main must still exist when this is called, and for a mission DataHandler too.
        Main main = Main.instance!;
        string resurrected = main.IsResurrection ? "True" : "False";
        // Cuts to hundredths without rounding up: 12.349 becomes 1234.9, then 1234, then 12.34.
        float time = MathF.Floor(main.GameTime * 100) / 100;
        KeldaSdk sdk = KeldaSdk.Instance;
        if (main.RuntimeStatisticsValues.PlayMode == PlayMode.free_run)
            sdk.DoEventMultiple("LevelEnd", "scene", scene, "Is_endless", "True", "Is_resurrection", resurrected, "endless_time", time);
        else
            sdk.DoEventMultiple("LevelEnd", "scene", scene, "level_num", DataHandler.instance!.SelectedMissionIndex,
                "Is_endless", "False", "Is_resurrection", resurrected, "game_time", time);
    }
}
