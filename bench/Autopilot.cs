using Game;
using Varnel.Base;

namespace Bench;

/// <summary>Whether somebody who runs by himself gets through all blocks of each site, at each speed.</summary>
internal sealed class Autopilot : IMeasurement
{
    private const int Way = 20_000;
    /// <summary>Units of road that were still chosen for the speed at which a run begins.</summary>
    private const int SlowRoad = 300;
    private const float Frame = 1 / 60f;

    public bool Run()
    {
        bool good = true;
        foreach (Site site in GameHost.Sites())
            for (int speed = 0; speed < 5; speed++)
                good &= Run(site, speed);
        return good;
    }

    private static bool Run(Site site, int speed)
    {
        using EngineHost host = GameHost.OpenRun((uint)speed + 1, Frame);
        LevelController level = LevelController.instance!;
        level.unlockedSitesFlag = (SiteMask)(1 << (int)site);
        if (level.CurrentSite != site) level.ChangeSite(site, teleport: true, endOfRoad: false, 0, null, insertAfterCurrent: true);
        // The first collision of all stops the game to explain itself.
        MainBase.UserDataInstance.setFlag(SaveFlagId.FirstCollisionDone, true);
        MainCharacterController runner = level.MainCharacterController;
        runner.StartAutopilot();
        string? end = null;
        for (float z = 0; z < Way && end is null; z = runner.MyTransform.Position.Z)
        {
            if (GameStateFlags.GetRunStatistic(StatId.SpeedIncreaseCount) != speed) runner.SetSpeed(speed);
            Settings.Features!.Immortal = z < SlowRoad;
            int hits = GameStateFlags.GetRunStatistic(StatId.GlovesUsed);
            host.Frame(Frame);
            if (z > SlowRoad && (GameStateFlags.GetRunStatistic(StatId.GlovesUsed) > hits || runner.State != PlayerState.Alive))
                end = string.Create(CultureInfo.InvariantCulture, $"hit something after {z:0} units, in {level.GetBlockFromPositionZ(z, false)!.MyBlockTemplate.BlockIdentifier}");
        }
        return Measurements.Tell(end is null,
            $"{site} at speed {speed + 1}: {end ?? "no hit"}");
    }
}
