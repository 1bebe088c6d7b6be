/*
 * Turns the way and the time of each frame into whole units and seconds for the run's statistics,
 * missions and energy bars. ApplyMovement calls CountProgress after it has moved the character,
 * and only when HasRoadAhead found enough road, so waiting for the road counts nothing. What stays
 * below 1 is kept in the two remainders until later frames fill it up.
 */
namespace Game;

public abstract partial class MovingObject
{
    // What was run but not yet counted, below 1.
    private float distanceRemainder, timeRemainder;

    /// <summary>
    /// Reads Movement after MovementMultiplier was applied, so it counts the way really set for
    /// this frame.
    /// </summary>
    private void CountProgress(LevelController level)
    {
        distanceRemainder += Movement.Z;
        timeRemainder += Time.Delta;
        RunStatistics run = Main.instance!.RuntimeStatisticsValues;
        if (distanceRemainder >= 1)
        {
            // The cast cuts off the fraction: a remainder of 0.7 and a step of 0.5 make 1.2, so 1
            // unit is counted and 0.2 stays. A long frame can count several units at once.
            int units = (int)distanceRemainder;
            distanceRemainder -= units;
            CountDistance(level, run, units);
        }
        if (timeRemainder >= 1)
        {
            int seconds = (int)timeRemainder;
            timeRemainder -= seconds;
            CountTime(level, run, seconds);
        }
    }

    private void CountDistance(LevelController level, RunStatistics run, int units)
    {
        if (run.PlayMode == PlayMode.mission)
        {
            GameStateFlags.AddRunStatistic(StatId.MissionDistanceRan, units);
            if (run.CurrentMissionType == MissionType.Run)
            {
                // The units were added to the statistic above, so the remainder completes it: 40
                // counted and 0.2 left give 40.2.
                float progress = run.getStatValue(StatId.MissionDistanceRan) + distanceRemainder;
                float target = DataHandler.instance!.GetMissionTargetValue(run.CurrentMissionIndex);
                if (GUIPanels.instance!.GetInstance(PanelId.UiCanvas_GamePlay).Live() is UiCanvas_GamePlay display)
                    display.UpdateBarFill(EnergyType.Mission_Run, progress, target);
                level.energyController.AdjustEnergy(EnergyType.Mission_Run, progress / target);
            }
        }
        else if (run.PlayMode == PlayMode.free_run)
        {
            GameStateFlags.AddRunStatistic(StatId.FreeRunDistanceRunned, units);
            level.energyController.gameplayCanvas.Live()?.UpdateFreeRunTarget((long)run.getStatValue(StatId.FreeRunDistanceRunned));
        }
        level.PlayerMovedForward(units);
        DataHandler.instance!.TryAddDailyMissionProgress(DailyMissionType.Run_Distance, argument: 0, 1);
    }

    private void CountTime(LevelController level, RunStatistics run, int seconds)
    {
        GameStateFlags.AddRunStatistic(StatId.SecondsRunned, seconds);
        DataHandler.instance!.TryAddDailyMissionProgress(DailyMissionType.Run_Time, argument: 0, 1);
        EnergyController energies = level.energyController;
        // The seconds are counted in any case; only the refill bar stands still while its energy
        // is paused.
        if (run.CurrentMissionType != MissionType.Refill_Timed || energies.IsEnergyPaused(EnergyType.Mission_Refill_Timed_Radial)) return;
        float progress = run.getStatValue(StatId.SecondsRunned) + timeRemainder;
        int target = DataHandler.instance!.GetMissionTargetValue(run.CurrentMissionIndex);
        if (energies.gameplayCanvas.Live() is UiCanvas_GamePlay display)
        {
            display.UpdateBarFill(EnergyType.Mission_Refill_Timed_Radial, progress, target);
            // With a target of 60 and a progress of 12.4 the text gets 48.
            display.UpdateRefillTimeLeftText(target - (int)progress);
        }
        // Each change is looked at: a second one would reach the next target, too.
        if (progress < target) energies.AdjustEnergy(EnergyType.Mission_Refill_Timed_Radial, progress / target);
        else energies.SetEnergyValue(EnergyType.Mission_Refill_Timed_Radial, float.PositiveInfinity);
    }
}
