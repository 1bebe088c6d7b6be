/*
 * Writes the state of a run to the log and makes a short text about the blocks near the player.
 * DebugMe is the widest report: it goes through the road list, the nodes under Level, the counters
 * and the statistics, and ends with the site weights. GetCurrentBlockString returns its text
 * instead of logging it, and DebugObjectPools is called on its own with a pool key. Lines that
 * pass through Report get one fixed number format.
 */
using System.Text;

namespace Game;

// Reports for development. They change nothing.
public sealed partial class LevelController
{
    /// <summary>
    /// The highest StatId number reported, inclusive: the loop in DebugMe runs from 1 to 24, so 0
    /// and anything above 24 don't appear.
    /// </summary>
    private const int LastReportedStatistic = 24;

    /// <summary>The block under the player and the next one; none outside of a run.</summary>
    public static string? GetCurrentBlockString()
    {
        // Without a live level, runner or transform the result is null, not an empty text.
        if (instance.Live() is not { } level || (level.MainCharacterController.Live()?.MyTransform).Live() is not { } player) return null;
        float z = player.Position.Z;
        if (level.GetBlockFromPositionZ(z, level.RotatingWithJunction).Live() is not { } current) return null;
        // Takes the first match in list order. It must start at or beyond the player, be built,
        // and have the kind of route that RotatingWithJunction asks for; a promise with a
        // MyJunction passes on either route.
        Block? next = level.ActiveBlocks.Find(block => block.Position.Z >= z && block.Block != null && block.Block != current
            && (block.Block.Live()!.AlternativeRoute == level.RotatingWithJunction || block.MyJunction is not null))?.Block;
        return Describe(current) + (next == null ? "" : " " + Describe(next));
    }

    public void DebugMe()
    {
        Report($"ActiveBlocks.Count {ActiveBlocks.Count}");
        for (int i = 0; i < ActiveBlocks.Count; i++) Report(i, ActiveBlocks[i]);
        Report($"Level.childCount {Level.ChildCount}");
        for (int i = 0; i < Level.ChildCount; i++)
        {
            Node child = Level.Child(i);
            // A child without a Block is still listed, with status None from StatusOf.
            Report($"Level[{i}] {Tools.getFullPath(child)}\npos {child} active {child.Active} status {StatusOf(child.Get<Block>())}");
        }
        Report($"Player pos {MainCharacterController.MyTransform.Position}");
        Report($"BlockGenerationOnHoldUntil {BlockGenerationOnHoldUntil}");
        Report($"checkPlayerPosDistanceCounter {checkPlayerPosDistanceCounter}");
        Report($"siteDistanceTimer {siteDistanceTimer}");
        Report($"BlockGenY {BlockGenYPosition}");
        Report($"CurrentGroundY {CurrentGroundY}");
        RunStatistics run = Main.instance!.RuntimeStatisticsValues;
        Report($"mission progress {run.GetMissionProgress(-1, previous: false)} target {run.GetMissionTarget(-1, previous: false)}");
        Log.Info($"WaitingToEnterJunction {WaitingToEnterJunction}\nAllBlocksActivated {AllBlocksActivated}\n"
            + $"CouldPoolFirst {BlockWindowAdvancer.FirstBlockPassed}\nRunEnding {RunEnding} flash {RunEndingFlashActive}");
        // Gathered into one text, so the statistics make a single log entry.
        StringBuilder statistics = new("RuntimeStatistics");
        for (int i = 1; i <= LastReportedStatistic; i++) statistics.Append("\nstat ").Append(run.getStatValue((StatId)i));
        Log.Info(statistics.ToString());
        DebugSiteRandomWeights();
    }

    public void DebugSiteRandomWeights()
    {
        StringBuilder weights = new($"Site weights {CurrentSite}\n");
        // The array is indexed by the number of the site. Entry 0 is passed over and empty entries
        // are skipped; AsSpan(1) throws if the array has no entry at all.
        foreach (SiteTemplate? site in ResLoad.instance!.SiteTemplates.AsSpan(1))
            if (site != null)
                weights.Append(CultureInfo.InvariantCulture, $"{site.site} weight {site.WeightPickByRandom.WeightAccumulated}")
                    .Append(CultureInfo.InvariantCulture, $" optional {site.WeightOptionalTransition.WeightAccumulated}")
                    .Append(CultureInfo.InvariantCulture, $" forced {site.WeightForcedTransition.WeightAccumulated}\n");
        Log.Info(weights.ToString());
    }

    /// <summary>Reports one pool, or all for <see cref="short.MaxValue"/>.</summary>
    public void DebugObjectPools(short key)
    {
        int number = 0;
        foreach ((LaneObjectType type, ObjectPool pool) in DictObjectPools)
        {
            // Counted before the filter, so the number is the pool's place in the whole
            // dictionary: asking for the third of 12 pools prints Pool 3/12.
            number++;
            if (key != short.MaxValue && key != (short)type) continue;
            string? template = pool.Prefab.Live()?.Name;
            Report($"Pool {number}/{DictObjectPools.Count} key {(short)type} {type} name {pool.Name} prefab name {template}");
            pool.LogItems(static item =>
                (item.Node.Get<LaneObject>().Live() is { } thing ? $"extraCollectable {thing.isExtraCollectable} " : "laneObject null ")
                + (item.Node.Get<Collectable>().Live() is { } collectable ? $"doubled {collectable.Doubled} " : "collectable null "));
        }
    }

    /// <summary>
    /// The end z is the start plus the template's length, so a start of 120 and a length of 30 give
    /// 150. The endings tr and alt mark a transition block and an alternative route.
    /// </summary>
    private static string Describe(Block block)
    {
        Vector3 place = block.Node.Position;
        return $"{block.Node.Name} z{ByteOrderUtil.FloatToFixed(place.Z, 1)}"
            + $"->{ByteOrderUtil.FloatToFixed(place.Z + block.MyBlockTemplate.Length, 1)}"
            + $" y{ByteOrderUtil.FloatToFixed(place.Y, 1)}"
            + (block.MyBlockTemplate.TransitionBlock ? " tr" : "") + (block.AlternativeRoute ? " alt" : "");
    }

    private static void Report(int index, BlockPromise promise)
    {
        Block? block = promise.Block.Live();
        // NaN in all coordinates shows that no live block stands here, where zeros could pass for
        // a real place.
        Vector3 place = block == null ? new Vector3(float.NaN) : block.Node.Position;
        string state = block == null ? "\nblock null" : $"\ncombined {block.Combined} combineOngoing {block.CombineOngoing}"
            + $" visited {block.PlayerVisitedBlock} alternativeRoute {block.AlternativeRoute}";
        string path = Tools.getFullPath(block == null ? null : block.Node);
        Vector3 end = promise.Position with { Z = promise.EndZ };
        BlockStatus status = StatusOf(block);
        float turn = promise.RotationY;
        Report($"ActiveBlocks[{index}] {path} pos {promise.Position} realPos {place} status {status} endPos {end}{state} rotation {turn}");
    }

    /// <summary>
    /// Taking a FormattableString leaves the text unformatted until here, so the invariant culture
    /// applies and decimals get a point whatever the device's language.
    /// </summary>
    private static void Report(FormattableString text) => Log.Info(FormattableString.Invariant(text));
    private static BlockStatus StatusOf(Block? block) => block == null ? BlockStatus.None : block.MyStatus;
}
