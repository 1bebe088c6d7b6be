/*
 * Loads the game's start scene, waits until the level is ready, and then pushes the player node
 * through each site itself, with the character's controllers off. Fly times the drawing of each
 * frame, and both the average and the longest must keep within a sixtieth of a second. One host
 * and one level serve all sites, so each flight begins where the last one ended.
 */
using Game;
using Varnel.Base;

namespace WindowBench;

/// <summary>The camera flies along the road at top speed while it is built, and comes from each site into the next.</summary>
internal sealed class Road : IMeasurement
{
    private const float Way = 500, Speed = 40;
    private const double MostOnAverage = 1000 / 60.0, MostInOne = 1000 / 60.0;

    public bool Run()
    {
        using EngineHost host = Shown.Open();
        // The seed is set before the scene loads, so that the run is built from it.
        Loading.RunSeed = 7;
        Scenes.Load("builtin/Start.scene");
        while (LevelController.instance.Live()?.InitializeState != 10000) Shown.Draw(Frame);
        LevelController level = LevelController.instance!;
        level.MainCharacterController.DisableAllControllers();
        Node player = level.MainCharacterController.MyTransform;
        bool good = true;
        foreach (SiteTemplate? template in ResLoad.instance!.SiteTemplates)
        {
            if (template == null) continue;
            Site site = template.site;
            level.unlockedSitesFlag = (SiteMask)(1 << (int)site);
            if (level.CurrentSite != site) level.ChangeSite(site, teleport: true, endOfRoad: false, 0, null, insertAfterCurrent: true);
            good &= Fly(site);
        }
        return good;

        bool Fly(Site site)
        {
            (double sum, double most, float place) = (0, 0, 0);
            float begin = player.Position.Z, counted = begin;
            // 500 units at 40 a second are 12.5 seconds, or 750 frames.
            int frames = (int)(Way / Speed * 60);
            for (int i = 0; i < frames; i++)
            {
                player.Position += new Vector3(0, 0, Speed / 60);
                // The level is told of whole units only. A frame moves two thirds of a unit, so
                // some frames report one and others none, and the rest carries over.
                while (counted + 1 <= player.Position.Z)
                {
                    counted++;
                    level.PlayerMovedForward(1);
                }
                double before = Shown.Worked();
                Shown.Draw(Frame);
                double took = Shown.Worked() - before;
                sum += took;
                // The place is kept relative to this flight's begin, as the player's Z goes on
                // growing from site to site.
                if (took > most) (most, place) = (took, player.Position.Z - begin);
            }
            return Measurements.Tell(sum / frames <= MostOnAverage && most <= MostInOne,
                $"{site}: {sum / frames:0.0} ms a frame (at most {MostOnAverage:0.0}), {most:0.0} ms in the longest, after {place:0} units (at most {MostInOne:0.0})");
        }

        void Frame() => host.Frame(1 / 60f);
    }
}
