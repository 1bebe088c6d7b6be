/*
 * Lays single coins on a track at exact places and starts the magnet or the double coins by hand,
 * with the runner standing still. The fixture gives the level a coin material and a pool of its
 * own, and Lay takes coins from that pool and ties them to one block. Tests then step the track
 * and look at which coins fly, or how many the pool has alive.
 */
using System.Numerics;

namespace Game.Tests;

/// <summary>Magnet and double coins among coins that a test has laid out.</summary>
public sealed class CoinPowerUpTests : IDisposable
{
    /// <summary>
    /// Has to stay the first field: the next one reads the level's instance, and initializers run
    /// in the order they are written.
    /// </summary>
    private readonly Track track = new();
    private readonly LevelController level = LevelController.instance!;
    private readonly ObjectPool coins =
        new(ResLoad.GetLaneObject(Site.MiniScene_MiniTown, LaneObjectType.Collectable_Coin, false, 0), "coins", 20);
    private readonly Block block = new Node("Block").Add<Block>();

    public CoinPowerUpTests()
    {
        // A copy, so that a change of the coins' look doesn't reach the prefab's shared material.
        level.CoinMaterial = coins.Prefab!.Child(0).Get<MeshRenderer>()!.SharedMaterial!.Copy();
        level.DictObjectPools = new() { [LaneObjectType.Collectable_Coin] = coins };
        // He stands, and the coins are what moves.
        track.Runner.Enabled = false;
    }

    public void Dispose() => track.Dispose();

    /// <summary>
    /// The cases lie close to each limit: sideways between 3.1 and 3.3, ahead between 29 and 31.
    /// What is high above or already behind him stays.
    /// </summary>
    [Theory]
    [InlineData(3.1f, 0, 20, true)]
    [InlineData(3.3f, 0, 20, false)]
    [InlineData(0, 51, 20, false)]
    [InlineData(0, 0, 29, true)]
    [InlineData(0, 0, 31, false)]
    [InlineData(0, 0, -3, false)]
    public void The_magnet_pulls_what_lies_ahead_on_the_road(float x, float y, float z, bool pulled)
    {
        LaneObject coin = Lay(x, y, z);
        track.Frame();
        Collectable.StartSkill_Magnet(null);
        track.Run(0.2f);
        Assert.Equal(pulled, coin.moveTowardsTarget is { IsMoving: true });
    }

    [Fact]
    public void One_coin_after_the_other_flies_off()
    {
        LaneObject[] row = [.. Enumerable.Range(0, 6).Select(i => Lay(0, 0, 20 + i))];
        track.Frame();
        Collectable.StartSkill_Magnet(null);
        int before = 0;
        for (int i = 0; i < 30; i++)
        {
            track.Frame(0.001f);
            int flying = row.Count(static coin => coin.moveTowardsTarget is { IsMoving: true });
            // The steps are tiny so that two coins starting in one frame would be noticed. Thirty
            // of them are enough for all six.
            Assert.InRange(flying - before, 0, 1);
            before = flying;
        }
        Assert.Equal(6, before);
    }

    [Fact]
    public void Coins_become_two_that_part_as_the_runner_comes_near()
    {
        LaneObject near = Lay(0, 0, 19), far = Lay(0, 0, 40), beside = Lay(3.3f, 0, 19);
        track.Frame();
        Collectable.StartSkill_DoubleCoins(null);
        track.Run(0.2f);
        LaneObject second = Assert.Single(coins.AliveObjects.Select(static coin => coin.Node.Get<LaneObject>()!),
            static coin => coin.isExtraCollectable != 0);
        Assert.Equal(near.Node.Position, second.Node.Position);
        // Both lie on the same spot until he is four nearer. Then they part by 0.4 to each side,
        // and the second comes 0.8 closer to him.
        track.Character.MyTransform.Position += new Vector3(0, 0, 4);
        track.Run(0.1f);
        Assert.Equal((new Vector3(-0.4f, 0, 19), new Vector3(0.4f, 0, 18.2f)), (near.Node.Position, second.Node.Position));
        // They go with their block, and nobody is doubled twice.
        Assert.Equal((block, true, true), (second.MyBlock, near.Node.Get<Collectable>()!.Doubled, second.Node.Get<Collectable>()!.Doubled));
        track.Run(2);
        Assert.False(far.Node.Get<Collectable>()!.Doubled || beside.Node.Get<Collectable>()!.Doubled);
        // Three laid coins and one extra.
        Assert.Equal(4, coins.AliveObjects.Count);
        block.ReturnCollectablesToPool(keep: false);
        // Only the extra coin goes back, for it was entered in the block's list when it was made.
        // The laid ones merely name the block.
        Assert.Equal(3, coins.AliveObjects.Count);
    }

    private LaneObject Lay(float x, float y, float z)
    {
        PoolItem item = coins.Take(activate: true).GetItem()!;
        item.Node.Position = new Vector3(x, y, z);
        LaneObject coin = item.Node.Get<LaneObject>()!;
        (coin.MyPoolItem, coin.MyBlock) = (item, block);
        return coin;
    }
}
