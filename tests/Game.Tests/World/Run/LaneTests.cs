/*
 * Checks the arithmetic of lanes and layers and the random streams of LevelController, without a
 * run. The constructor sets the lane width, the layer height and the ground, and the expected
 * numbers follow from these. The methods are static but read that state, so they need the loader
 * and the level to be there first.
 */
using System.Numerics;

namespace Game.Tests;

public sealed class LaneTests : IDisposable
{
    private readonly LoaderHost game = new();
    private readonly LevelController level;

    public LaneTests()
    {
        // Puts the lanes at -2, 0 and 2. With a ground of 10 and layers of 1.5, the layers lie at
        // 10, 11.5 and 13.
        game.Loader.GeneralConfigs.LaneWidth = 2;
        game.Loader.GeneralConfigs.LayerHeight = 1.5f;
        level = new Node("Level").Add<LevelController>();
        level.SetGroundYPos(10);
    }

    public void Dispose() => game.Dispose();

    /// <summary>
    /// A second lane of width moves the centre half a lane to the right: -2 becomes -1 and 0
    /// becomes 1. Three lanes fill the road, so the centre is 0 even from the right lane. A width
    /// of 0 counts like 1.
    /// </summary>
    [Theory]
    [InlineData(Lane.Left, 1, -2)]
    [InlineData(Lane.Right, 0, 2)]
    [InlineData(Lane.Left, 2, -1)]
    [InlineData(Lane.Middle, 2, 1)]
    [InlineData(Lane.Right, 3, 0)]
    public void Wide_objects_stand_between_lanes(Lane lane, byte width, float x) => Assert.Equal(x, LevelController.GetLaneXPos(lane, width));

    /// <summary>
    /// Exactly -1 is as near to -2 as to 0 and goes to the middle.
    /// </summary>
    [Theory]
    [InlineData(-1.01f, Lane.Left)]
    [InlineData(-1, Lane.Middle)]
    [InlineData(1.01f, Lane.Right)]
    public void Half_way_between_lanes_is_still_the_middle(float x, Lane lane) => Assert.Equal(lane, LevelController.GetClosestLane(x));

    /// <summary>
    /// The border lies half a layer up, at 10.75, and belongs to the upper layer. Heights beyond
    /// the ends get the lowest or highest layer.
    /// </summary>
    [Theory]
    [InlineData(-100, LaneLayer.Bottom, 10)]
    [InlineData(10.74f, LaneLayer.Bottom, 10)]
    [InlineData(10.75f, LaneLayer.Middle, 11.5f)]
    [InlineData(100, LaneLayer.Top, 13)]
    public void A_height_belongs_to_the_nearest_layer_above_the_ground(float y, LaneLayer layer, float layerY)
    {
        Assert.Equal(layer, LevelController.GetLayer(y));
        Assert.Equal(layerY, LevelController.GetLayerYPos(y));
    }

    [Fact]
    public void Only_the_layers_on_which_one_runs_go_with_the_ground()
    {
        Assert.Equal((12, 12), (LevelController.GetLayerYPos(LaneLayer.LevelAbove), LevelController.GetObjectYPos(LaneLayer.LevelAbove)));
        Assert.Equal(6.5f, LevelController.GetLayerYPos(LaneLayer.Collectable_H4));
        // Two layers of 1.5 make 3. Only the layer's position adds the ground of 10, the object's
        // doesn't.
        Assert.Equal((13, 3), (LevelController.GetLayerYPos(LaneLayer.Top), LevelController.GetObjectYPos(LaneLayer.Top)));
    }

    [Fact]
    public void The_same_seed_brings_the_same_numbers_and_each_stream_has_its_own()
    {
        // Seeds before it draws, so each call sees its stream from the beginning.
        float[] Draw(RandomStream stream)
        {
            level.SeedRandomStreams();
            return [.. Enumerable.Range(0, 5).Select(_ => LevelController.RandomFloat(stream))];
        }

        Main.instance!.LevelGenerationSeed = 7;
        float[] first = Draw(RandomStream.Default);
        Assert.Equal(first, Draw(RandomStream.Default));
        Assert.NotEqual(first, Draw(RandomStream.Generic));
        Main.instance.LevelGenerationSeed++;
        Assert.NotEqual(first, Draw(RandomStream.Default));

        // With a seed of 0 the level picks one itself. It stays below the maximum of 2, so 0 or 1.
        Main.instance.LevelGenerationSeed = 0;
        game.Features.LevelGenerationSeedMax = 2;
        level.SeedRandomStreams();
        Assert.InRange(Main.instance.LevelGenerationSeed, 0u, 1u);
    }

    [Fact]
    public void Chance_reaches_every_lane_and_both_ends_of_a_range()
    {
        level.SeedRandomStreams();
        Assert.Equal(3, Enumerable.Range(0, 100).Select(_ => LevelController.GetRandomLane(RandomStream.Default)).Distinct().Count());
        Assert.Equal(3, Enumerable.Range(0, 100).Select(_ => LevelController.GetRandomLane()).Distinct().Count());
        // The bounds are given in the wrong order on purpose: both must be reached, whichever
        // comes first.
        int[] drawn = [.. Enumerable.Range(0, 100).Select(_ => LevelController.RandomInt(5, 2, RandomStream.Default))];
        Assert.Equal((2, 5), (drawn.Min(), drawn.Max()));
    }
}
