/*
 * Runs a track towards one obstacle placed at 100 and reads the vertical scale of its "Column"
 * child twice, so that a rise that comes too early or too late fails.
 */
using System.Numerics;

namespace Game.Tests;

/// <summary>What waits in its hole until somebody comes near.</summary>
public sealed class ReactingObstacleTests
{
    [Theory]
    [InlineData(Site.MiniScene_YouLeYuan, 2, 0)]
    [InlineData(Site.MiniScene_YouLeYuan, 2, 4)]
    [InlineData(Site.MiniScene_FossilMuseum, 3, 4)]
    public void It_is_out_before_the_runner_is_there(Site site, int variant, int speedStep)
    {
        using Track track = new(speedStep);
        Block block = new Node("Block").Add<Block>();
        block.MyStatus = BlockStatus.Active;
        LaneObject thing = ResLoad.GetLaneObject(site, LaneObjectType.Obstacle_H2, false, variant)!.Copy().Get<LaneObject>()!;
        thing.Node.Position = new Vector3(LevelController.LaneWidth, 0, 100);
        thing.Setup(block, 0, new BlockInfo.LaneObject { ReactToPlayedDist = 25 }, isChild: true, null);
        thing.Init(resetPosition: true);
        Node column = thing.LaneObjectGraphics!.Child("Column")!;

        // At 40 the obstacle is still 60 ahead and the column must be nearly flat; at 92, with 8
        // left, it must already stand at about full height.
        track.RunTo(40);
        Assert.InRange(column.LocalScale.Y, 0, 0.3f);
        track.RunTo(92);
        Assert.InRange(column.LocalScale.Y, 0.9f, 1.3f);
    }
}
