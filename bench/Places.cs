/*
 * Lets the autopilot run 100,000 units with all sites unlocked and books each frame's step on the
 * site of the block the runner is in. Gates are counted on the way, and at the end their average
 * distance and the smallest share of a site decide.
 */
using Game;
using Varnel.Base;

namespace Bench;

/// <summary>What a very long run sees when all places are open: something of each, and gates only now and then.</summary>
internal sealed class Places : IMeasurement
{
    private const int Way = 100_000, LeastBetweenGates = 1200;
    private const double LeastPart = 0.03;
    private const float Frame = 1 / 30f;

    public bool Run()
    {
        using EngineHost host = GameHost.OpenRun(seed: 7, Frame);
        LevelController level = LevelController.instance!;
        level.unlockedSitesFlag = SiteMask.Any;
        Settings.Features!.Immortal = true;
        MainCharacterController runner = level.MainCharacterController;
        runner.StartAutopilot();
        Dictionary<Site, float> ways = ResLoad.instance!.SiteTemplates.Where(static site => site != null).ToDictionary(site => site!.site, _ => 0f);
        int gates = 0;
        Block? last = null;
        // The way is counted in units, not frames, so the loop ends only if the runner keeps
        // going. The position is also taken over after a continue.
        for (float way = 0, before = runner.MyTransform.Position.Z; way < Way; before = runner.MyTransform.Position.Z)
        {
            host.Frame(Frame);
            // Behind a gate the road begins at 0 again.
            float step = MathF.Max(0, runner.MyTransform.Position.Z - before);
            way += step;
            if (level.currentBlock.Live() is not { } block) continue;
            ways[block.MyBlockTemplate.Site] += step;
            // The runner spends many frames in one block, so a gate counts only when the block
            // changes.
            if (block != last && block.MyBlockTemplate.BlockType == BlockType.TeleportTransition) gates++;
            last = block;
        }
        foreach ((Site site, float way) in ways) Console.WriteLine(string.Create(CultureInfo.InvariantCulture, $"  {site}: {way / Way:0%}"));
        // 83 gates give 1204 units and pass, 84 give 1190 and fail; with none the whole way counts
        // as the distance.
        int between = Way / Math.Max(gates, 1);
        return Measurements.Tell(between >= LeastBetweenGates && ways.Values.Min() >= LeastPart * Way,
            $"a gate every {between} units (at least {LeastBetweenGates}), and no place below {LeastPart:0%}");
    }
}
