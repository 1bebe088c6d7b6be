/*
 * Checks how blocks draw collectables from object pools, how they hand them back, and when a
 * power-up is due. Each test makes its pools on a BuildingSite, builds blocks from small designs,
 * and compares pool counts, node state or spawn limits before and after. xUnit creates the class
 * anew for each test, so pools and limits start fresh, but the pogostick switch is static and has
 * to be set back by the test that uses it.
 */
using System.Numerics;

namespace Game.Tests;

/// <summary>What blocks take from pools and give back.</summary>
public sealed class CollectablePoolTests : IDisposable
{
    private const PowerupSpawnGroupType Group = PowerupSpawnGroupType.TrickyJumpHealthCollectable;
    private const LaneObjectType Glove = LaneObjectType.Collectable_PowerIcon;
    private const LaneObjectType Coin = LaneObjectType.Collectable_Coin, Ten = LaneObjectType.Collectable_Coin10x,
        Magnet = LaneObjectType.Collectable_Magnet;

    /// <summary>
    /// Four coins in cells of one unit, beginning at z 2. Each stands in the middle of its cell, so
    /// coin i is at 2 + i + 0.5, which gives 2.5, 3.5, 4.5 and 5.5.
    /// </summary>
    private static readonly BlockInfo.LaneObject Row = new()
    {
        GroupType = LaneObjectGroupType.Group, ChildObjectType = Coin, ChildObjectCount = 4, ChildrenZBounds = 1, Width = 1,
        Position = new Vector3(0, 0, 2),
    };

    private readonly BuildingSite site = new();

    public void Dispose() => site.Dispose();

    [Fact]
    public void Coins_come_from_their_pool_and_go_back()
    {
        // There is no pool for the coin worth ten: it is drawn from the plain coins too.
        ObjectPool coins = site.AddPool(Coin, 10);
        ObjectPool magnets = site.AddPool(Magnet, 2);
        Assert.Equal(new Vector3(-50, 0, -10), coins.DefaultPosition);
        BlockInfo.LaneObject big = new()
        {
            ObjectType = Magnet, CustomPosition = true, Position = new Vector3(1, 2, 3), Scale = new Vector3(2),
        };
        Block block = site.Build(BuildingSite.Design(2, Row, new BlockInfo.LaneObject { ObjectType = Ten }, big));
        // Five coins are out, four of the row and the one that stands for ten, which leaves 5 of
        // 10. One of two magnets is out, and together that makes 6 collectables.
        Assert.Equal((5, 1, 5, 6), (coins.FreeItemCount, magnets.FreeItemCount, block.CountRegularCoins, block.CountCollectables()));
        Assert.Equal([2.5f, 3.5f, 4.5f, 5.5f], block.MyLaneObjects[0]!.GetChildren()!.Select(static coin => coin!.Node.Position.Z));
        Assert.All(block.MyLaneObjects[0]!.GetChildren()!, static coin => Assert.True(coin!.Node.ActiveInTree));
        Node magnet = block.MyLaneObjects[2]!.Node;
        Assert.Equal((new Vector3(1, 2, 3), new Vector3(2)), (magnet.Position, magnet.LocalScale));

        // With keep set, nothing goes back and the counts stay as they were. Without it all 6 go
        // back, and a further call finds nothing left, so no item is returned twice.
        Assert.Equal(0, block.ReturnCollectablesToPool(keep: true));
        Assert.Equal((5, 5), (coins.FreeItemCount, block.CountRegularCoins));
        Assert.Equal(6, block.ReturnCollectablesToPool(keep: false));
        Assert.Equal((10, 2, 0, 0), (coins.FreeItemCount, magnets.FreeItemCount, coins.AliveObjects.Count, block.CountRegularCoins));
        // The magnet was scaled to 2 for this block. Going back must undo that and switch it off,
        // or the next block to take it would get a large one.
        Assert.Equal((Vector3.One, false), (magnet.LocalScale, magnet.Active));
        Assert.Equal(0, block.ReturnCollectablesToPool(keep: false));
    }

    [Fact]
    public void A_coin_that_stood_for_ten_is_one_again()
    {
        site.AddPool(Coin, 2);
        Block block = site.Build(BuildingSite.Design(1, new BlockInfo.LaneObject { ObjectType = Ten }));
        MeshRenderer coin = block.MyLaneObjects[0]!.Node.Get<MeshRenderer>()!;
        // Only the material marks a coin as worth ten. It has to be reset on return, because the
        // same item may next serve as a plain coin.
        Assert.Same(site.Level.CoinMaterial10x, coin.SharedMaterial);
        block.ReturnCollectablesToPool(keep: false);
        Assert.Same(site.Level.CoinMaterial, coin.SharedMaterial);
        Assert.Null(coin.Node.Get<Collectable>()!.overrideMaterial);
    }

    [Fact]
    public void Letters_are_those_that_are_still_missing()
    {
        site.AddPool(LaneObjectType.Collectable_Letter, 4);
        site.Level.energyController = site.Level.Node.Add<EnergyController>();
        // Two letters for three places, so at least one letter is shown twice; the test asks only
        // that no other letter appears.
        site.Level.energyController.lettersLeft = ['A', 'B'];
        BlockInfo.LaneObject letter = new() { ObjectType = LaneObjectType.Collectable_Letter };
        Block block = site.Build(BuildingSite.Design(1, letter, letter, letter));
        Assert.All(Letters(), static shown => Assert.Contains(shown, "AB"));
        char collected = Letters().First();
        // Now only C is missing. The object passed in second keeps its letter, while the others
        // are changed to one that is still needed.
        block.CheckAlreadyCollectedLetters(['C'], block.MyLaneObjects[0]);
        Assert.Equal([collected, 'C', 'C'], Letters());

        // The query is evaluated anew each time it is read, so the last assertion sees the letters
        // after the change.
        IEnumerable<char> Letters() => block.MyLaneObjects.Select(static shown => shown!.Node.Get<Collectable>()!.letter);
    }

    [Fact]
    public void Power_ups_come_when_it_is_their_turn()
    {
        BlockTemplate template = DesignPlace(out PowerupSpawnLimit[] limits);

        // Nothing to take it from: it keeps its turn.
        site.Level.zPosForNextBlock = 6;
        // The block begins at 6, just where the limit lies, so a glove would be due here. The
        // limit must not move on when the place stays empty.
        Assert.Null(site.Build(template).MyLaneObjects[0]);
        Assert.Equal(6, limits[(int)Group].LimitWorldPosZ);
        site.AddPool(Glove, 3);
        site.Level.zPosForNextBlock = 0;
        Block[] blocks = [.. Enumerable.Range(0, 6).Select(_ => site.Build(template))];
        // The blocks begin at 0, 6, 12, 18, 24 and 30. The one at 6 reaches the limit of 6, which
        // moves to 6 + 20 = 26; 12, 18 and 24 fall short of that, and 30 is the next to reach it.
        Assert.Equal([false, true, false, false, false, true], blocks.Select(static block => block.MyLaneObjects[0] != null));

        // This one can be reached only by jumping high.
        LaneObject shown = Assert.Single(blocks[1].HidableCollectables);
        Assert.False(shown.Node.Active);
        PogostickSkill.PogostickActive = true;
        // The node passed in is left as it is, even though high jumps are now possible. With null
        // no node is left out, so the glove appears.
        blocks[1].ChangeHidableCollectablesVisibility(shown.Node);
        Assert.False(shown.Node.Active);
        blocks[1].ChangeHidableCollectablesVisibility(null);
        Assert.True(shown.Node.Active);

        // Back in its pool it is no longer the block's to show.
        shown.Node.Get<Collectable>()!.TryReturningToPool(doFlyAnimation: false);
        // The switch stays on for this call; otherwise the glove would be hidden anyway and the
        // assertion would prove nothing.
        blocks[1].ChangeHidableCollectablesVisibility(null);
        PogostickSkill.PogostickActive = false;
        Assert.False(shown.Node.Active);
    }

    [Fact]
    public void Side_roads_take_no_power_up_from_the_road_ahead()
    {
        // The road ahead comes last on purpose: had a glove on a side road moved the level's
        // limit, the block at 6 would stay empty here. Two gloves on each of three roads use up
        // the pool of 6.
        BlockTemplate template = DesignPlace(out _);
        site.AddPool(Glove, 6);
        BlockPromise junction = new(BuildingSite.Design(1));
        junction.MakeJunction([MovementDirection.Left, MovementDirection.Right]);
        foreach (MovementDirection direction in new[] { MovementDirection.Left, MovementDirection.Right, MovementDirection.Forward })
        {
            junction.StartRoute(direction, 0, 0);
            BlockPromise[] road = [.. Enumerable.Range(0, 6).Select(_ =>
                site.Queue(template, direction == MovementDirection.Forward ? null : junction, direction))];
            site.Run();
            Assert.Equal([false, true, false, false, false, true], road.Select(static promise => promise.Block!.MyLaneObjects[0] != null));
        }
    }

    /// <summary>A block with a place for a glove; they come every 20 units, the first one at 6.</summary>
    private BlockTemplate DesignPlace(out PowerupSpawnLimit[] limits)
    {
        CollectableCreator creator = BuildingSite.Template<CollectableCreator>("Place").Get<CollectableCreator>()!;
        creator.PowerupSpawnGroup = Group;
        // A single candidate with probability 1 leaves nothing to chance. The variance of 0 below
        // does the same for the distance, so the tests can name the exact blocks.
        creator.Collectables = [new() { Available = [new() { CollectableType = Glove, probability = 1 }] }];
        ResLoad.instance!.DictToCollectablePrefabArray[LaneObjectType.Collectable_PowerUp] = [creator.Node];
        site.Configs.DefaultSpawnGroupSettings = [.. Enumerable.Range(1, 9).Select(static _ =>
            new PowerupSpawnGroupSettings { PowerupSpawnDistance = 20, PowerupSpawnDistanceVariance = 0 })];
        limits = site.Level.PowerupSpawnLimits = new PowerupSpawnLimit[(int)PowerupSpawnGroupType.COUNT];
        // Negative infinity stands for no spawn so far, so the first glove does not count as
        // early. The caller gets the same array that the level uses and can watch the limit move.
        limits[(int)Group] = new() { LimitWorldPosZ = 6, LastSpawnWorldPosZ = float.NegativeInfinity };
        return BuildingSite.Design(1, new BlockInfo.LaneObject { ObjectType = LaneObjectType.Collectable_PowerUp });
    }

    [Fact]
    public void Coins_added_later_go_back_unless_they_have_already()
    {
        ObjectPool coins = site.AddPool(Coin, 10);
        Block block = site.Build(BuildingSite.Design(2));
        // Both handles are taken, but the second item goes back and is taken again at once by
        // someone else. The block's handle to it is then out of date, and returning it would pull
        // the item away from its new holder.
        PoolItemHandle mine = coins.Take(true), gone = coins.Take(true);
        mine.item!.Node.Get<LaneObject>()!.MyPoolItem = mine.item;
        gone.item!.ReturnToPool(true);
        Assert.Same(gone.item, coins.Take(true).item);
        block.ExtraCollectables = [mine, gone];
        // The result is 0 although the first coin does go back: extra collectables are not counted
        // in it.
        Assert.Equal(0, block.ReturnCollectablesToPool(keep: false));
        Assert.Same(gone.item, Assert.Single(coins.AliveObjects));
        Assert.Null(block.ExtraCollectables);
    }

    [Fact]
    public void Pools_keep_their_coins_in_the_order_of_the_road()
    {
        ObjectPool coins = site.AddPool(Coin, 20);
        Block near = site.Build(BuildingSite.Design(2, Row));
        site.Build(BuildingSite.Design(2, Row));
        // The first block moves from 0 to 100, behind the second one at 12, and its coins move
        // along. SetAsDefaultRoute then has to sort the living coins by z again; Floor takes off
        // the half unit.
        near.Node.Position = new Vector3(0, 0, 100);
        near.SetAsDefaultRoute();
        Assert.Equal([14f, 15, 16, 17, 102, 103, 104, 105], coins.AliveObjects.Select(static coin => MathF.Floor(coin.Node.Position.Z)));
        near.Node.Euler = new Vector3(0, 90, 0);
        near.RotateCollectables();
        // The coins would turn with their block; RotateCollectables brings them back to a turn of
        // 0 in the world.
        Assert.All(coins.AliveObjects, static coin => Assert.Equal(0, MathF.Round(coin.Node.Euler.Y)));
    }

    /// <summary>
    /// With no earlier spawn the next limit is z + distance + jitter: 100 + 200 + 10 = 310. After
    /// one at 0, a power-up at 100 with distance 200 puts the limit at 500, twice the distance on,
    /// whether the jitter is 0 or 201. One at 900 with distance 300 puts it at 1100, only 200 on,
    /// with jitter 0 or -300. In the last row the limit keeps its 7.
    /// </summary>
    [Theory]
    [InlineData(float.NegativeInfinity, 100, 200, 10, 310)]
    [InlineData(0, 100, 200, 0, 500)]
    [InlineData(0, 900, 300, 0, 1100)]
    [InlineData(0, 900, 300, -300, 1100)]
    [InlineData(0, 100, 200, 201, 500)]
    [InlineData(0, 100, 1, 0, 7)]
    public void A_power_up_that_came_early_lets_the_next_one_wait(float last, float z, float distance, float jitter, float next)
    {
        PowerupSpawnLimit limit = new() { LimitWorldPosZ = 7, LastSpawnWorldPosZ = last };
        limit.MoveOn(z, distance, jitter);
        Assert.Equal(next, limit.LimitWorldPosZ);
    }
}
