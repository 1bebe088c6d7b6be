/*
 * Checks how a site template sorts its level and transition blocks into index lists and how it
 * then hands blocks out: at random, by speed, by a mission's list or by target site. The
 * constructor supplies a level with random generators and one mission, which Play changes for the
 * mission tests. MakeSite builds a site from small made-up blocks, and Take draws from it and
 * returns their numbers, so that expectations can be written as plain numbers.
 */
namespace Game.Tests;

/// <summary>Which blocks a site finds in its sets, and which of them it hands out next.</summary>
public sealed class SiteTemplateTests : IDisposable
{
    private readonly LoadedConfig game = new();

    public SiteTemplateTests()
    {
        new Node("Level").Add<LevelController>().randGens = [new(1), new(2)];
        game.Loader.missionsAsset = new MissionsAsset { Missions = [new Mission()] };
        game.Loader.missionsInfoAsset = new MissionsInfoAsset();
    }

    public void Dispose() => game.Dispose();

    /// <summary>
    /// The number serves as the block's identity in the expectations. An upper speed of 0 sets no
    /// limit: a block with the default values is still handed out at speed 3.
    /// </summary>
    private static BlockTemplate Block(int number, BlockType type = BlockType.Default, Site to = Site.None, bool end = false,
        BlockFlags flags = BlockFlags.None, byte from = 1, byte until = 0) => new()
        {
            UsedInGame = true, BlockIdentifier = (BlockIdentifier)number, BlockType = type, TargetSite = to, EndOfRoad = end,
            objectFlags = flags,
            MinSpeed = from, MaxSpeed = until,
        };

    private static SiteTemplate MakeSite(BlockTemplate[] level, params BlockTemplate[] transitions)
    {
        SiteTemplate site = new()
        {
            LevelBlockInfo = new BlockInfo { Blocks = level },
            TransitionBlocks = new BlockInfo { Blocks = transitions }
        };
        // The index lists and weights must be built before any block is asked for. Blocks changed
        // after this call, as some tests do, are not sorted again.
        site.BuildBlockIndexes();
        site.InitWeights();
        return site;
    }

    /// <summary>
    /// Makes the constructor's only mission the current one and gives it the listed blocks; with no
    /// arguments the list is empty. The mission is returned so that a test can set its flags, goal
    /// or completion before blocks are drawn.
    /// </summary>
    private static Mission Play(params int[] blocks)
    {
        RunStatistics run = Main.instance!.RuntimeStatisticsValues;
        (run.PlayMode, run.CurrentMissionIndex, run.CurrentMissionType) = (PlayMode.mission, 0, MissionType.Run);
        Mission mission = ResLoad.instance!.missionsAsset.Missions[0];
        mission.PredefinedBlocks = [.. blocks.Select(static number => (BlockIdentifier)number)];
        return mission;
    }

    /// <summary>
    /// Draws one block after another, so the order of the result is the order of handing out. It
    /// must not be used where GetNextBlock gives null, since the identifier is read at once.
    /// </summary>
    private static int[] Take(SiteTemplate site, int count, byte speed = 1) =>
        [.. Enumerable.Range(0, count).Select(_ => (int)site.GetNextBlock(0, speed)!.BlockIdentifier)];

    [Fact]
    public void Sets_are_sorted_by_what_their_blocks_are_for()
    {
        BlockTemplate unused = Block(4);
        unused.UsedInGame = false;
        SiteTemplate site = MakeSite([Block(1, BlockType.StartingBlock), Block(2), Block(3, BlockType.Corridor), unused,
            Block(5, BlockType.EndingBlock)],
            Block(11, BlockType.SiteEntrance, Site.Highway_RobotFactory), Block(12, BlockType.Junction_Right, Site.MiniScene_SweetTown),
            Block(13, BlockType.EndingBlock), Block(14, BlockType.TeleportTransition, Site.Highway_RobotFactory, end: true),
            Block(15, BlockType.LowLaneEntrance, Site.MiniScene_FossilMuseum), Block(16, BlockType.FreeRunCheckpoint),
            Block(17, BlockType.Stunt), Block(18, BlockType.Stunt, flags: BlockFlags.StuntLanesOnly));
        Assert.Equal<byte>([0], site.StartingBlockIndexes);
        Assert.Equal<byte>([1, 2], site.AllLevelBlockIndexes);
        // One signed list covers both sets: a level block keeps its index, while a transition
        // block gets minus its index minus one. Block 13 at transition index 2 becomes -3, and
        // block 5 at level index 4 stays 4. The shift by one keeps transition index 0 apart from
        // level index 0.
        Assert.Equal<sbyte>([-3, 4], site.EndingBlockIndexes);
        Assert.Equal<byte>([0, 3], site.ForcedSiteChangeIndexes);
        Assert.Equal<byte>([1, 4], site.OptionalSiteChangeIndexes);
        Assert.Equal<byte>([0, 1, 3, 4], site.AllTransitionBlockIndexes);
        // Blocks 11 and 14 both lead to this site, yet it is listed once.
        Assert.Equal([Site.Highway_RobotFactory], site.TransitionsToSitesForced);
        Assert.Equal([Site.MiniScene_SweetTown, Site.MiniScene_FossilMuseum], site.TransitionsToSitesOptional);
        Assert.Equal([Site.Highway_RobotFactory, Site.MiniScene_SweetTown, Site.MiniScene_FossilMuseum], site.TransitionsToSites);
        // Only the plain stunt block at index 6 is in this list; the one flagged StuntLanesOnly,
        // at index 7, is kept in a field of its own.
        Assert.Equal<byte>([6], site.StuntBlockIndexes);
        Assert.Equal((5, 7), (site.CheckpointBlockIndex, site.StuntLanesOnly));
        Assert.Equal((-1, true, -6, false), (site.TransitionBlocks!.Blocks[0].MyIndex, site.TransitionBlocks.Blocks[0].TransitionBlock,
            site.TransitionBlocks.Blocks[5].MyIndex, site.TransitionBlocks.Blocks[5].TransitionBlock));
        Assert.Equal(300, site.WeightPickByRandom.WeightAccumulated);
    }

    [Theory]
    [InlineData(10, BlockDifficulty.Easy, 0, 20)]
    [InlineData(10, BlockDifficulty.Easy, 5, 5)]
    [InlineData(201, BlockDifficulty.Easy, 0, 400)]
    [InlineData(201, BlockDifficulty.None, 0, 402)]
    public void A_refill_has_every_block_twice_within_its_limits(int blocks, BlockDifficulty difficulty, int limit, int expected)
    {
        game.Configs.siteValues.maxBlocksInAvailableList = limit;
        SiteTemplate site = MakeSite([.. Enumerable.Range(1, blocks).Select(static number => Block(number))]);
        foreach (BlockTemplate block in site.LevelBlockInfo.Blocks) block.BlockDifficulty = difficulty;
        site.RebuildAvailableBlocks(0, noFallback: true);
        // Ten blocks twice make 20, unless a limit of 5 cuts the list. With 201 easy blocks it
        // ends at 400 instead of 402, while the same number without a difficulty gives all 402.
        Assert.Equal(expected, site.AvailableBlockCount);
        int[] taken = Take(site, expected);
        // At 400 entries one block is left out whole, so those present still come in pairs. A
        // limit of 5 is odd and must split a pair, so the check is skipped there.
        if (limit == 0) Assert.All(taken.GroupBy(static number => number), static same => Assert.Equal(2, same.Count()));
        if (limit == 0) Assert.NotEqual(taken.Order(), taken);
    }

    [Fact]
    public void Blocks_wait_for_the_speed_that_they_were_made_for()
    {
        SiteTemplate site = MakeSite([Block(1, from: 4), Block(2, until: 2), Block(3)]);
        // At speed 3 the first block is still too early and the second already too late, so the
        // third is repeated rather than a wrong one being used.
        Assert.Equal([3, 3, 3, 3], Take(site, 4, speed: 3));
        Assert.DoesNotContain(1, Take(site, 20, speed: 2));
        // Nothing fits at all: better a wrong block than none.
        Assert.Equal(1, Assert.Single(Take(MakeSite([Block(1, from: 4)]), 1, speed: 3)));
        // A starting block is no substitute: with no regular block in the site the result is null.
        Assert.Null(MakeSite([Block(1, BlockType.StartingBlock)]).GetNextBlock(0, 1));
    }

    [Theory]
    [InlineData(MissionFlags.None, 0, "7 12 8 7 12 8 7")]
    [InlineData(MissionFlags.DontLoopPredefinedBlocks, 0, "7 12 8 1 1 1 1")]
    public void A_mission_says_which_blocks_come_first(MissionFlags flags, int completion, string expected)
    {
        // Number 99 is in neither set and is skipped, which leaves three. The order is the
        // mission's, not the site's, and 12 comes from the transition set. Blocks 7 and 8 are
        // handed out although they are not marked as used in the game. Without looping, the
        // regular block 1 follows once the list is spent.
        Mission mission = Play(7, 99, 12, 8);
        (mission.Flags, mission.completion) = (flags, completion);
        BlockTemplate first = Block(7), second = Block(8);
        first.UsedInGame = second.UsedInGame = false;
        SiteTemplate site = MakeSite([Block(1), second, first], Block(11, BlockType.SiteEntrance), Block(12, BlockType.SiteEntrance));
        site.predefinedBlocksUsed = PredefinedBlocksUse.Yes;
        site.RebuildAvailableBlocks(0, noFallback: true);
        Assert.Equal(3, site.AvailableBlockCount);
        Assert.Equal(expected, string.Join(' ', Take(site, 7)));
    }

    [Theory]
    [InlineData(MissionGoal.None, 2)]
    [InlineData(MissionGoal.Run_Catch_Ferret, 1)]
    public void In_a_chase_nobody_has_to_run_on_walls(MissionGoal goal, int kinds)
    {
        Play().MissionGoal = goal;
        SiteTemplate site = MakeSite([Block(1), Block((int)BlockIdentifier.STORMD_070_A_Wal)]);
        // A refill holds both blocks twice, so four draws must show two kinds. In the chase the
        // wall block is left out and only block 1 remains.
        Assert.Equal(kinds, Take(site, 4).Distinct().Count());
    }

    [Fact]
    public void A_mission_once_completed_leaves_the_blocks_to_chance()
    {
        Play(7).completion = 1;
        // Block 7 is a starting block, which chance does not pick, so it could only come from the
        // mission's list. Its absence shows that the list was dropped.
        SiteTemplate site = MakeSite([Block(1), Block(7, BlockType.StartingBlock)]);
        site.predefinedBlocksUsed = PredefinedBlocksUse.Yes;
        Assert.Equal([1, 1, 1], Take(site, 3));
        Assert.Equal(PredefinedBlocksUse.StoppedUsing, site.predefinedBlocksUsed);
    }

    [Fact]
    public void Only_blocks_that_lead_nowhere_else_are_picked_for_a_site()
    {
        BlockTemplate both = Block(2, BlockType.Junction_LeftAndRight, Site.MiniScene_SweetTown);
        both.TargetSite2 = Site.Highway_MagicForest;
        SiteTemplate site = MakeSite([], Block(1, BlockType.SiteEntrance, Site.MiniScene_MiniTown), both,
            Block(3, BlockType.SiteEntrance, Site.Highway_MagicForest));
        // Block 2 leads to two sites and so is given for neither: Highway_MagicForest gets block
        // 3, and MiniScene_SweetTown gets null. The picks are repeated so that a single lucky draw
        // cannot pass.
        for (int again = 0; again < 8; again++)
        {
            Assert.Equal(1, Pick(Site.MiniScene_MiniTown));
            Assert.Equal(3, Pick(Site.Highway_MagicForest));
            Assert.Null(Pick(Site.MiniScene_SweetTown));
        }

        // The mask has a single bit, at the position of the target's number. No fitting block
        // stays null instead of becoming a number.
        int? Pick(Site target) =>
            (int?)site.PickTransitionBlock(0, site.ForcedSiteChangeIndexes, (SiteMask)(1 << (int)target))?.BlockIdentifier;
    }

    [Fact]
    public void The_first_starting_block_stands_in_for_missing_ones()
    {
        SiteTemplate site = MakeSite([Block(1, BlockType.StartingBlock), Block(2, BlockType.StartingBlock)]);
        // Index 5 is beyond the two starting blocks and falls back to the first.
        Assert.Equal([1, 2, 1], new[] { 0, 1, 5 }.Select(index => (int)site.GetStartingBlock(index)!.BlockIdentifier));
        Assert.True(site.LevelBlockInfo.Blocks[1].DontPool);
        Assert.Null(MakeSite([Block(1)]).GetStartingBlock(0));
    }

    [Theory]
    [InlineData(BlockType.HighLaneEntrance, BlockFlags.None, 12, false, true)]
    [InlineData(BlockType.LowLaneEntrance, BlockFlags.None, -12, false, true)]
    [InlineData(BlockType.Junction_Left, BlockFlags.None, 0, true, true)]
    [InlineData(BlockType.Stunt, BlockFlags.None, 0, false, false)]
    [InlineData(BlockType.Plug, BlockFlags.ContainsMoving | BlockFlags.StuntLanesOnly, 0, false, true)]
    [InlineData(BlockType.Plug, BlockFlags.ContainsSidewaysMoving, 0, false, false)]
    [InlineData(BlockType.Default, BlockFlags.DisableMirroring, 0, false, false)]
    public void A_block_knows_its_kind(BlockType type, BlockFlags flags, float height, bool isJunction, bool canBeMirrored)
    {
        // With this layer height the expected change of 12 is eight layers, up for a high lane
        // entrance and down for a low one.
        game.Configs.LayerHeight = 1.5f;
        BlockTemplate block = Block(1, type, flags: flags);
        Assert.Equal((height, isJunction, canBeMirrored), (block.HeightChange, block.IsJunction, block.CanBeMirrored));
        // Being a transition block overrides the rest: even kinds that could be mirrored a moment
        // ago no longer can.
        block.TransitionBlock = true;
        Assert.False(block.CanBeMirrored);
    }
}
