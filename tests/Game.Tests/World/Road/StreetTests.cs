namespace Game.Tests;

/// <summary>The runner himself goes the ways that the check of the blocks has found, on obstacles from their templates.</summary>
public sealed class StreetTests
{
    /// <summary>So far before a block the runner already prepares for it.</summary>
    private const float Lead = 4.5f;

    /// <summary>Free road before each block, on which he takes his lane.</summary>
    private const float RunUp = 30;

    public static TheoryData<Site, int> SitesAndSteps
    {
        get
        {
            TheoryData<Site, int> rows = [];
            foreach (Site site in ShippedSites.All)
                foreach (int step in new[] { 1, 2, 3, 5 }) rows.Add(site, step);
            return rows;
        }
    }

    [Theory]
    [MemberData(nameof(SitesAndSteps))]
    public void Each_block_can_be_run_from_each_lane_at_its_slowest_and_fastest(Site site, int step)
    {
        using Track track = new(step - 1);
        BlockInfo set = ResLoad.instance!.SiteTemplates[(int)site]!.LevelBlockInfo;
        BlockTemplate[] blocks = [.. set.Blocks.Where((block, i) =>
            block is { IsRegular: true, IsWallRun: false, UsedInGame: true } && new CheckedBlock(set, i, block).Steps.Contains(step))];
        Assert.NotEmpty(blocks);
        float start = RunUp;
        foreach (BlockTemplate block in blocks)
            for (int lane = -1; lane <= 1; lane++)
            {
                while (track.Runner.CurrentLane != (Lane)lane)
                {
                    track.Do((int)track.Runner.CurrentLane > lane ? "left" : "right");
                    track.Run(0.4f);
                }
                Play(track, block, step, lane, start);
                start += block.Length + RunUp;
            }
    }

    private static void Play(Track track, BlockTemplate block, int step, int lane, float start)
    {
        List<LaneObject> obstacles = Build(block, start);
        foreach (LaneTrigger hole in block.LevelTriggers) Dig(hole, start);
        Road road = Road.Of(block, new Lane[9], placed => ObstacleBoxes.Of(Template(block, placed)));
        WaySearch search = new(road, LevelController.LaneWidth, CheckedBlock.Speed(step), block.Length, 2);
        Assert.True(search.Find(lane, Lead), block.BlockIdentifier.ToString());
        foreach ((float z, TrialMove move) in search.Way)
        {
            track.RunTo(start + z);
            // He may still come down from his last jump, and changes lanes in the air. From a slide he gets up to jump.
            if (move is TrialMove.Jump or TrialMove.Slide)
                track.Hands.Until(() => track.Runner.MovementState is MoveState.Running or MoveState.Sliding, step: Track.Frame60);
            track.Do(move.ToString().ToLowerInvariant());
            lane += move == TrialMove.Left ? -1 : move == TrialMove.Right ? 1 : 0;
        }
        track.RunTo(start + block.Length);
        Assert.True((Lane)lane == track.Runner.CurrentLane && obstacles.TrueForAll(static obstacle => !obstacle.flyOffRoutineHandle.IsRunning),
            block.BlockIdentifier + ": " + string.Join(", ", search.Way));
        foreach (LaneObject obstacle in obstacles) obstacle.Node.RemoveNow();
    }

    /// <summary>Whoever falls into it needs a block to be told apart from others: there is none, and the test fails.</summary>
    private static void Dig(LaneTrigger hole, float start)
    {
        Node node = new("Hole") { Layer = LayerIds.layer_Trigger, Position = hole.center + new Vector3(0, 0, start) };
        node.Add<BoxCollider>().Size = hole.size;
        node.Add<LevelTrigger>().GlobalType = GlobalType.Hole;
    }

    private static Node Template(BlockTemplate block, in BlockInfo.LaneObject placed) =>
        ResLoad.GetLaneObject(block.Site, placed.ObjectType, placed.UsesSharedAsset, placed.ObjectAssetIndex)!;

    private static List<LaneObject> Build(BlockTemplate block, float start) =>
    [
        .. block.LaneObjects.Where(static placed =>
            placed.ObjectType.ToString().StartsWith("Obstacle_", StringComparison.Ordinal)).Select(placed =>
            Template(block, placed).Copy(new Vector3(LevelController.GetLaneXPos(placed.Lane, placed.Width), 0, start + placed.Position.Z),
                Quaternion.Identity).Get<LaneObject>()!),
    ];
}
