/*
 * Runs a player along a generated road and checks how the level builds, turns, replaces and clears
 * its blocks. The tests hand TestRoad the transition blocks that a site may use, move the player
 * with RunTo, and then compare ActiveBlocks, the planned road, with the child nodes of the level,
 * the part that is built. The two counts may differ while blocks are still only planned, and must
 * agree once the work is done. Junctions, site changes and restarts go through the level's job
 * queue, so the tests let the host run until a flag or a count shows that they are finished.
 */
using System.Numerics;
using static Game.Tests.TestRoad;

namespace Game.Tests;

public sealed class RoadTests
{
    [Fact]
    public void The_road_leads_on_through_its_sites_without_a_gap_and_goes_away_behind()
    {
        using TestRoad road = new(Block(BlockType.SiteEntrance, 4, Here, There, endOfRoad: true),
            Block(BlockType.SiteEntrance, 4, There, Here, endOfRoad: true));
        road.RunTo(20);
        HashSet<Site> sites = [];
        road.RunTo(4000, () =>
        {
            road.CheckRoad();
            sites.Add(road.Level.currentBlock!.MyBlockTemplate.Site);
            // The road must reach at least 100 units ahead of the player, and no more than 400 are
            // planned.
            Assert.InRange(road.Level.LastBlockPosZ - road.Z, 100, 400);
            // The end of the oldest block may lie up to 50 units ahead of the player or 80 behind
            // him; beyond that the block should have been removed.
            Assert.InRange(road.Z - road.Road[0].EndZ, -50, 80);
            // A planned block has no node yet, so there may be fewer children than active blocks,
            // but never more, which would mean a node left behind.
            Assert.InRange(road.Level.Level.ChildCount, 5, road.Level.ActiveBlocks.Count);
        });
        // Sorting makes the comparison independent of which site came first; both must have been
        // run through.
        Assert.Equal([Here, There], sites.Order());
        // Each change brings a step until the road is as fast as it gets.
        Assert.Equal(LaneObject.General.SpeedIncreaseSteps, road.Level.BlockGenSpeedIncrease);
    }

    [Theory]
    [InlineData(BlockType.Junction_Right, GlobalType.Junction_Right, Here)]
    [InlineData(BlockType.Junction_Left, GlobalType.Junction_Left, There)]
    [InlineData(BlockType.Junction_LeftAndRight, GlobalType.Junction_Left, Here)]
    [InlineData(BlockType.Junction_LeftAndRight, GlobalType.Junction_Right, Here)]
    public void Who_turns_into_a_side_road_has_it_straight_ahead(BlockType type, GlobalType trigger, Site target)
    {
        using TestRoad road = new(Block(type, 3, Here, target, endOfRoad: type == BlockType.Junction_LeftAndRight),
            Block(BlockType.SiteEntrance, 4, Here, There, endOfRoad: true));
        BlockGenerator.QueueJunctionBlock(road.Level.MyJobQueue, 2, SiteOf(Here).TransitionBlocks!.Blocks[0], addStart: true);
        // The promise is in the list as soon as it is queued, with its position known, so the test
        // can run to the junction before asking whether it is built.
        BlockPromise junction = road.Level.ActiveBlocks.Find(block => block.MyJunction is not null)!;
        road.RunTo(junction.Position.Z + 1);
        // At a junction with two arms the right one is the second. It is entered with Site.None
        // instead of a target, and the player must still end up in Here.
        bool isSecond = trigger == GlobalType.Junction_Right && type == BlockType.Junction_LeftAndRight;
        // Who jumps into the corner is down again before the street has turned.
        road.Player.SetPositionY(1.5f);
        road.Level.MainCharacterController.ActiveController.CharacterAnimator.SetBool(MovementController.OnGroundId, false);
        road.Level.JunctionEntered(trigger, junction, isSecond ? Site.None : target);
        road.Host.Run(0.3f);
        // The turn must still be going on after 0.3 seconds, while the player has already come
        // down from 1.5 to the ground.
        Assert.Equal((true, 0f), (road.Level.RotatingWithJunction, road.Player.Position.Y));
        road.Host.Until(() => !road.Level.RotatingWithJunction);
        Assert.Equal(target, road.Level.CurrentSite);
        CameraController cameras = CameraController.instance!;
        Assert.Same(trigger == GlobalType.Junction_Left ? cameras.Left : cameras.Right, cameras.ActiveCamera);
        road.CheckRoad();
        // The world is turned and not the player's course: after the corner the blocks of the new
        // road point along +Z again, which the later checks by Z rely on.
        Assert.All(road.Road, block => Assert.Equal(Vector3.UnitZ, block.Block!.Node.Forward));
        road.RunTo(junction.Position.Z + 500, road.CheckRoad);
        // Far beyond the corner the counts agree, so neither the road he left nor an untaken arm
        // has kept a node.
        Assert.Equal(road.Level.ActiveBlocks.Count, road.Level.Level.ChildCount);
    }

    [Fact]
    public void Who_runs_past_a_junction_keeps_the_road_and_loses_the_side_road()
    {
        using TestRoad road = new(Block(BlockType.Junction_Right, 3, Here, Here));
        BlockGenerator.QueueJunctionBlock(road.Level.MyJobQueue, 2, SiteOf(Here).TransitionBlocks!.Blocks[0], addStart: true);
        float end = road.Level.ActiveBlocks.Find(block => block.MyJunction is not null)!.EndZ;
        // JunctionEntered is not called here, so reaching the end of the junction block counts as
        // running past it.
        road.RunTo(end);
        int beside = road.Level.ActiveBlocks.Count(block => block.IsOnSideRoad);
        // The side road already stands beside the main one at this point; without this check the
        // later one for its absence would prove nothing.
        Assert.InRange(beside, 5, 12);
        Assert.True(LevelController.WaitingToEnterJunction);
        // The next junction is far away.
        road.Level.siteDistanceTimer = 1000;
        road.RunTo(end + 500, road.CheckRoad);
        Assert.False(LevelController.WaitingToEnterJunctionNoActiveCheck);
        Assert.DoesNotContain(road.Level.ActiveBlocks, block => block.IsOnSideRoad);
    }

    [Fact]
    public void Another_site_takes_the_place_of_all_that_lies_ahead_built_or_not()
    {
        using TestRoad road = new();
        road.RunTo(100);
        // Blocks that are planned, but not begun.
        for (int i = 0; i < 3; i++) road.Level.CheckPlayerPosition();
        // The change is inserted after the current block, so the block under the player stays and
        // what follows is replaced, including the blocks just planned by the three calls above.
        road.Level.ChangeSite(There, teleport: true, endOfRoad: false, 0, null, insertAfterCurrent: true);
        road.Host.Until(() => SiteChangeJob.ChangeSiteOngoingCount == 0);
        road.Host.Run(0.1f);
        Assert.Equal(There, road.Level.CurrentSite);
        // The first block is left out because it may still belong to the old site.
        Assert.All(road.Level.ActiveBlocks.Skip(1), block => Assert.Equal(There, block.Template.Site));
        Assert.Equal(road.Level.ActiveBlocks.Count, road.Level.Level.ChildCount);
    }

    [Fact]
    public void A_restart_begins_a_whole_new_road_at_the_origin()
    {
        using TestRoad road = new();
        road.RunTo(300);
        // The flag is static and may still be true from an earlier reset, which would end the wait
        // below before this restart has done anything.
        PathSliceResetJob.Done = false;
        road.Level.MyJobQueue.AddJob(new LevelRestartJob { RandomIndex = 1, followTargetZOverride = float.NaN }, afterCurrent: false);
        road.Player.Position = Vector3.Zero;
        road.Host.Until(() => PathSliceResetJob.Done && road.Level.AllBlocksActivated);
        // The first block starts five units behind the origin, so the player placed at zero stands
        // on it and not at its edge.
        Assert.Equal(-5, road.Level.ActiveBlocks[0].Position.Z);
        road.RunTo(300, road.CheckRoad);
    }

    /// <summary>
    /// The junction is the optional way out, the entrance at the end of the road the forced one. By
    /// turns, the optional one comes first and the forced one second, or nothing if forcing is not
    /// allowed. If the target site is not open, neither is planned. The last two rows show that
    /// each setting for a single kind suppresses the other kind both times.
    /// </summary>
    [Theory]
    [InlineData(true, false, false, SiteMask.Any, true, BlockType.Junction_Right, BlockType.SiteEntrance)]
    [InlineData(true, false, false, SiteMask.Any, false, BlockType.Junction_Right, null)]
    [InlineData(true, false, false, SiteMask.MiniTown, true, null, null)]
    [InlineData(false, true, false, SiteMask.Any, true, BlockType.SiteEntrance, BlockType.SiteEntrance)]
    [InlineData(false, false, true, SiteMask.Any, true, BlockType.Junction_Right, BlockType.Junction_Right)]
    public void A_site_offers_a_way_out_first_and_then_ends(bool byTurns, bool onlyForced, bool onlyOptional, SiteMask open,
        bool allowForced, BlockType? first, BlockType? second)
    {
        using TestRoad road = new(Block(BlockType.Junction_Right, 3, Here, There),
            Block(BlockType.SiteEntrance, 4, Here, There, endOfRoad: true));
        (Settings.Features!.onlyForcedSiteChanges, Settings.Features.onlyOptionalSiteChanges) = (onlyForced, onlyOptional);
        // The array is indexed by the site's enum value less one.
        LaneObject.General.siteValues.sites[(int)Here - 1].tryQuickOptionalSiteChangeFirst = byTurns;
        road.Level.unlockedSitesFlag = open;
        // The two calls run from left to right, and the second result depends on what the first
        // has planned.
        Assert.Equal([first, second], new[] { Plan(), Plan() });

        BlockType? Plan()
        {
            // Blocks already in the list are skipped below, so a transition from the first call is
            // not counted for the second. If the call plans none, the result is null.
            int before = road.Level.ActiveBlocks.Count;
            road.Level.ChangeCurrentSiteTemplate(SiteOf(Here));
            BlockGenerator.PlanSiteChange(road.Level.MyJobQueue, 2, allowForced);
            return road.Level.ActiveBlocks.Skip(before).FirstOrDefault(block => block.Template.TransitionBlock)?.Template.BlockType;
        }
    }
}
