using Game.Tests.Movement;

namespace Game.Tests.Level;

/// <summary>The runner himself goes the ways that the check of the blocks has found, on obstacles from their templates.</summary>
public sealed class StreetTests
{
    /// <summary>So far before a block the runner already prepares for it.</summary>
    private const float Lead = 4.5f;

    [Theory]
    [InlineData(Site.MiniScene_MiniTown, 1)]
    [InlineData(Site.MiniScene_MiniTown, 5)]
    [InlineData(Site.MiniScene_SweetTown, 1)]
    [InlineData(Site.MiniScene_SweetTown, 5)]
    public void All_blocks_of_a_site_can_be_run_one_after_the_other(Site site, int step)
    {
        using Track track = new(step - 1);
        BlockTemplate[] blocks = [.. ResLoad.instance!.SiteTemplates[(int)site]!.LevelBlockInfo.Blocks
            .Where(block => block.IsRegular && block.UsedInGame && block.FitsSpeed(step))];
        float start = 30;
        int lane = 0;
        foreach (BlockTemplate block in blocks)
        {
            List<LaneObject> obstacles = Build(block, start);
            foreach (LaneTrigger hole in block.LevelTriggers) Dig(hole, start);
            Road road = Road.Of(block, new Lane[9], placed => ObstacleBoxes.Of(Template(block, placed)));
            WaySearch search = new(road, LevelController.LaneWidth, CheckedBlock.Speed(step), block.BlockLength * LayerIds.LanePieceLength,
                2);
            Assert.True(search.Find(lane, Lead), block.BlockIdentifier.ToString());
            foreach ((float z, TrialMove move) in search.Way)
            {
                track.RunTo(start + z);
                // He may still come down from the last jump of the block before, and changes lanes in the air.
                if (move is TrialMove.Jump or TrialMove.Slide)
                    track.Hands.Until(() => track.Runner.MovementState == MoveState.Running, step: Track.Frame60);
                track.Do(move.ToString().ToLowerInvariant());
                lane += move == TrialMove.Left ? -1 : move == TrialMove.Right ? 1 : 0;
            }
            start += block.BlockLength * LayerIds.LanePieceLength;
            track.RunTo(start - Lead);
            Assert.True((Lane)lane == track.Runner.CurrentLane
                && obstacles.TrueForAll(static obstacle => !obstacle.flyOffRoutineHandle.IsRunning),
                block.BlockIdentifier + ": " + string.Join(", ", search.Way));
            foreach (LaneObject obstacle in obstacles) obstacle.Node.RemoveNow();
        }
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
