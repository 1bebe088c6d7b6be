/*
 * Feeds hits, falls and passing time to the EnergyController of a level on a Track and reads the
 * energies back. InitMission leaves the controller paused, so a test has to clear that before
 * anything is lost.
 */
namespace Game.Tests;

public sealed class EnergyTests : IDisposable
{
    private readonly Track track = new();
    /// <summary>
    /// Can be read here because the track above is built first.
    /// </summary>
    private readonly EnergyController energies = LevelController.instance!.energyController;

    public void Dispose() => track.Dispose();

    private int Gloves => energies.GetRuntimeEnergy(EnergyType.Power).curValueInt;

    [Fact]
    public void Three_gloves_are_three_mistakes_and_a_pause_keeps_everything()
    {
        energies.InitMission(MissionType.None);
        // Still paused: this hit costs nothing.
        energies.ProcessHeadOnCollisionEnergyLoss(LaneObjectType.Obstacle_H1);
        Assert.Equal(3, Gloves);
        energies.paused = false;
        // Three hits leave HasEnergyLeft true, and the fourth makes it false.
        for (int hit = 1; hit <= 4; hit++)
        {
            energies.ProcessHeadOnCollisionEnergyLoss(LaneObjectType.Obstacle_H1);
            Assert.Equal(hit <= 3, energies.HasEnergyLeft(EnergyType.Power));
        }
        energies.ProcessFallingOffTrackEnergyLoss();
        Assert.Equal(int.MinValue, Gloves);
        // Beginning the mission again doesn't refill the gloves after a fall.
        energies.InitMission(MissionType.None);
        Assert.Equal(int.MinValue, Gloves);
    }

    [Fact]
    public void A_battery_drains_until_the_runner_dies()
    {
        Main.instance!.RuntimeStatisticsValues.CurrentMissionType = MissionType.Refill_Timed;
        energies.InitMission(MissionType.Refill_Timed);
        // The battery starts full at 1 and loses half of that per second, so one second leaves
        // 0.5.
        energies.InitRuntimeEnergy(EnergyType.Mission_Refill_Timed, -0.5f, 1, 1, 0, 1, 0);
        energies.SetEnergyRecover(EnergyType.Mission_Refill_Timed);
        // He stands still: there is no road to count.
        track.Runner.Enabled = false;
        energies.paused = false;
        track.Run(1);
        Assert.Equal(0.5f, energies.GetRuntimeEnergy(EnergyType.Mission_Refill_Timed).curValueFloat, 0.02f);
        // 0.5 and 0.8 would make 1.3, which the clamp cuts to the full 1.
        energies.AddToEnergyValue(EnergyType.Mission_Refill_Timed, 0.8f, clamp: true);
        Assert.Equal(1, energies.GetRuntimeEnergy(EnergyType.Mission_Refill_Timed).curValueFloat);
        // A full battery is empty after two seconds. The rest gives the death time to happen.
        track.Run(2.1f);
        Assert.Equal(PlayerState.Dead, track.Character.State);
        Assert.True(energies.paused);
    }
}
