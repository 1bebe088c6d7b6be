/*
 * Holds the rules for the run's speed step, which lives in the statistic SpeedIncreaseCount and
 * counts from zero. The step rises one at a time up to a limit, or jumps to the least that the
 * current mission asks for. The speeds themselves are read from the movement controllers.
 */
namespace Game;

public sealed partial class MainCharacterController
{
    /// <summary>For development: the speed step, and the road that fits it.</summary>
    public void SetSpeed(int step)
    {
        GameStateFlags.SetRunStatistic(StatId.SpeedIncreaseCount, step);
        // The road generator's number is one above the step: step 3 gives 4.
        LevelController.instance!.BlockGenSpeedIncrease = (byte)(step + 1);
        GameLog.Write(this, GameLogLevel.DLevel2, $"Speed set to {ActiveController.BaseMovementSpeed}");
    }

    public void IncreaseSpeed(bool checkMinSpeed)
    {
        // With 10 steps the count stops at 9.
        if (GameStateFlags.GetRunStatistic(StatId.SpeedIncreaseCount) < LaneObject.General.SpeedIncreaseSteps - 1)
            GameStateFlags.AddRunStatistic(StatId.SpeedIncreaseCount, 1);
        if (checkMinSpeed) CheckMinSpeedReached();
    }

    /// <summary>Brings the character to the least speed that his mission asks for. True when he had it already.</summary>
    public bool CheckMinSpeedReached()
    {
        GeneralConfigsAsset general = LaneObject.General;
        if (!general.IsFlagEnabled(GeneralConfigFlags.SpeedPerStar) || SlowMotionController.CurrentMission is not { } mission) return true;
        // Mission speeds count from one: a least speed of 5 means step 4. Zero gives −1, and the
        // general default is taken instead.
        int least = mission.GetMinSpeed(mission.completion) - 1;
        if (least < 0) least = (byte)general.missionSettings.GetDefaultMinSpeed(mission.completion) - 1;
        if (GameStateFlags.GetRunStatistic(StatId.SpeedIncreaseCount) >= least) return true;
        GameStateFlags.SetRunStatistic(StatId.SpeedIncreaseCount, least);
        LevelController level = LevelController.instance!;
        level.speedUpDistanceCounter = level.nextStartBlockIncreasesSpeedPlayer = 0;
        return false;
    }

    public float GetMovementSpeed() => ActiveController.CurrentMovementSpeed;
    public float GetBaseMovementSpeed() => BaseSpeedOf(ActiveController);
    public float GetDefaultModeBaseMovementSpeed() => BaseSpeedOf(BasicRunner);

    /// <summary>
    /// A modifier below 1 does not slow him: 10 × 0.5 still gives 10, while 10 × 1.5 gives 15.
    /// </summary>
    private static float BaseSpeedOf(MovementController controller) =>
        controller.BaseMovementSpeed * MathF.Max(1, controller.SpeedUpModifier);
}
