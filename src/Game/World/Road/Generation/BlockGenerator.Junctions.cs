/*
 * Queues a junction and enough road behind it for the player to go on either way.
 * QueueJunctionBlock queues the starting block, the junction itself, then a side road for each
 * direction, and the road ahead unless the junction only turns left and right. QueueSideRoad first
 * looks for a direct transition with FindWay and lifts the blocks behind it by that block's height
 * change. At the end the level's distance counters are lowered and generation is put on hold.
 */
namespace Game;

public static partial class BlockGenerator
{
    /// <summary>Queues a junction with its side roads, and with the road ahead if it has one.</summary>
    /// <param name="addStart">The roads begin with their sites' starting blocks.</param>
    public static void QueueJunctionBlock(JobQueue queue, byte randomIndex, BlockTemplate template, bool addStart)
    {
        LevelController level = LevelController.instance!;
        SiteTemplate site = SiteOr(template.Site, level.CurrentSiteTemplate!);
        float lengthBefore = StartingBlockQueuer.QueueStartingBlock(queue, randomIndex, afterCurrent: false, site, 1,
            MovementDirection.Forward, junctionRoot: null,
            criticalOrder: true)?.GetLength() ?? 0;

        template.DontPool = true;
        BlockPromise junction = new(template);
        MovementDirection[] directions = JunctionRouteStarter.DirectionsOf(template.BlockType);
        // The routes are made and started before QueueSideRoad uses them, because PlacePromise
        // gives a side block no place while its route is not Active.
        junction.MakeJunction(directions);
        Queue(queue, randomIndex, afterCurrent: false, junction, MovementDirection.Forward);
        JunctionRouteStarter.StartJunctionRoutes(junction);
        float length = junction.GetLength();
        for (int i = 0; i < directions.Length; i++)
        {
            // Directions and sites go by order: the first direction leads to TargetSite, the
            // second to TargetSite2.
            SiteTemplate target = SiteOr(i == 0 ? template.TargetSite : template.TargetSite2, site);
            QueueSideRoad(queue, randomIndex, junction, directions[i], site, target, addStart);
        }

        if (template.BlockType != BlockType.Junction_LeftAndRight)
        {
            if (addStart)
                length += StartingBlockQueuer.QueueStartingBlock(queue, randomIndex, afterCurrent: false, site, index: 0,
                    MovementDirection.Forward, junctionRoot: null, criticalOrder: false)
                    ?.GetLength() ?? 0;
            // Fill takes the length so far and returns the new total, so this assigns and does not
            // add.
            length = Fill(queue, randomIndex, site, length, FillAfterJunction, allowTransition: false);
            if (LevelController.AlwaysTryOptionalSiteChangeFirst(level.CurrentSite)) level.siteDistanceTimer -= (int)length;
            else level.SetSiteDistanceTimer(site.site, length - lengthBefore);
        }
        // For a left-and-right junction this is the junction's own length alone; side roads are
        // not counted.
        level.checkPlayerPosDistanceCounter -= (int)length;
        // Until the player has turned, or has gone past the junction.
        if (level.BlockGenerationOnHoldUntil == float.NegativeInfinity) level.BlockGenerationOnHoldUntil = float.PositiveInfinity;
    }

    private static void QueueSideRoad(JobQueue queue, byte randomIndex, BlockPromise junction, MovementDirection direction,
        SiteTemplate from, SiteTemplate to, bool addStart)
    {
        float rise = 0;
        // No transition is needed within the same site. If none is found, the side road starts
        // level, with a rise of 0.
        if (to != from && FindWay(from, to.site, randomIndex) is { } way)
        {
            Queue(queue, randomIndex, afterCurrent: false, new BlockPromise(way) { MyJunctionRoot = junction }, direction);
            rise = way.HeightChange;
        }

        float height = LevelController.instance!.BlockGenYPosition + rise, length = 0;
        if (addStart)
            Raise(StartingBlockQueuer.QueueStartingBlock(queue, randomIndex, afterCurrent: false, to, 1, direction,
                junction, criticalOrder: false));
        // The length is checked before each block, so the last one may reach past the distance. A
        // null block adds no length but uses up a try, which keeps the loop finite.
        for (int i = 0; i < FillOfSideRoad && length < LayerIds.MinimumBlockGenerationDistance; i++)
            Raise(NextBlockQueuer.QueueNextBlock(queue, randomIndex, to, direction, junction, allowTransition: false));
        // Later blocks of this route start from the height of the last one queued, or from the
        // generation height plus the rise if there was none.
        junction.MyJunction!.SetRouteBlockGenY(direction, height);

        void Raise(BlockPromise? block)
        {
            if (block is null) return;
            // With a rise of 12, a block placed at y = 0 goes to 12, and height becomes 12 as
            // well.
            block.Position += new Vector3(0, rise, 0);
            height = block.Position.Y;
            length += block.GetLength();
        }
    }

    /// <summary>One of the blocks that lead from a site straight into another.</summary>
    private static BlockTemplate? FindWay(SiteTemplate from, Site to, byte randomIndex)
    {
        List<BlockTemplate> ways = [];
        // The forced indexes point into the transition blocks; junctions among them are left out,
        // as they do not lead straight on.
        foreach (byte index in from.ForcedSiteChangeIndexes)
            if (from.TransitionBlocks!.Blocks[index] is { IsJunction: false } way && way.TargetSite == to) ways.Add(way);
        // The upper bound is Count - 1, as RandomInt may return it: three ways give 0 to 2.
        return ways.Count == 0 ? null : ways[LevelController.RandomInt(0, ways.Count - 1, (RandomStream)randomIndex)];
    }
}
