/*
 * Checks coins, obstacles and effects on a running road, above all that they return to their pools
 * or stop when their time is over. The tests share a TestRoad made anew for each of them, and put
 * pools and objects into the level by hand before calling it. Positions are given relative to the
 * player, who is first run to about 30 where the test needs a block under him.
 */
using System.Numerics;

namespace Game.Tests;

/// <summary>What the level does with the things that stand on its road.</summary>
public sealed class RoadThingsTests : IDisposable
{
    private readonly TestRoad road = new();
    private readonly LevelController level;

    public RoadThingsTests() => level = road.Level;

    public void Dispose() => road.Dispose();

    [Fact]
    public void Coins_that_burst_out_of_an_obstacle_land_ahead_and_go_with_their_block()
    {
        road.RunTo(30);
        // Four coins are pooled and three are spawned, so the last check also covers the one that
        // was never used.
        ObjectPool pool = new(ResLoad.GetLaneObject(TestRoad.Here, LaneObjectType.Collectable_Coin, false, 0), "coins", 4);
        for (int i = 0; i < 4; i++) pool.AddItemToPool(deactivate: true);
        level.DictObjectPools[LaneObjectType.Collectable_Coin] = pool;
        level.CoinMaterial = pool.Prefab!.Child(0).Get<MeshRenderer>()!.SharedMaterial;
        Node crate = new("Crate") { Position = new Vector3(0, 0, road.Z + 2) };
        level.SpawnCoinsFromObject(3, crate);
        // The crate goes before the coins have landed, so their flight must not depend on it.
        crate.RemoveNow();
        road.Host.Run(3, 1 / 60f);
        // The player at 30 and the crate two units ahead give 32. The coins land from there on,
        // past the spawn distance, three units apart; rounding hides fractions of a unit.
        float first = 32 + LaneObject.General.destructionCoinSettings.CoinSpawnDistance;
        Assert.Equal([first, first + 3, first + 6], pool.AliveObjects.Select(coin => MathF.Round(coin.Node.Position.Z)).Order());
        Assert.All(pool.AliveObjects, coin => Assert.True(coin.Node.Get<Collider>()!.Enabled));
        // 130 units past the first coin its block has been left far behind, and the coins must
        // have gone back to the pool with it.
        road.RunTo(first + 130);
        Assert.Equal(4, pool.FreeItemCount);
    }

    [Fact]
    public void Clearing_takes_what_can_fly_and_leaves_the_rest()
    {
        road.RunTo(30);
        Block block = level.GetBlockFromPositionZ(road.Z + 1, false)!;
        LaneObject crate = Put(LaneObjectDestroyType.Default, 6), wall = Put(LaneObjectDestroyType.Indestructible, 8), far = Put(LaneObjectDestroyType.FlyOff, 40);
        // The null entry stands for a thing already gone from the block; the level has to step
        // over it.
        block.MyLaneObjects = [crate, wall, null, far];
        // The limit is 20 units ahead: the crate at 6 flies off, the wall at 8 stays because it is
        // indestructible and nothing is forced, and the third at 40 is out of reach although its
        // type is FlyOff.
        Assert.False(level.DisableLaneObjectsInCurrentBlock(road.Z + 20, flyOff: true, force: false));
        Assert.Equal((true, false, false),
            (crate.flyOffRoutineHandle.IsRunning, wall.flyOffRoutineHandle.IsRunning, far.flyOffRoutineHandle.IsRunning));
        level.ClearFlyingLaneObjects();
        Assert.False(crate.flyOffRoutineHandle.IsRunning);
        Assert.Empty(level.laneObjectsFlyingOff);

        LaneObject Put(LaneObjectDestroyType type, float ahead)
        {
            LaneObject made = new Node("Thing") { Position = new Vector3(0, 0, road.Z + ahead) }.Add<LaneObject>();
            (made.destroyType, made.ObjectType) = (type, LaneObjectType.Obstacle_H1);
            return made;
        }
    }

    [Fact]
    public void An_effect_returns_to_the_pool_that_it_came_from()
    {
        // Without a pool for the effect the call gives null instead of failing.
        Assert.Null(level.PlayEffect(EffectId.Collect_Coin, Vector3.Zero, null, null, 0, false));
        level.CreateEffectPool(EffectId.Collect_Coin, 2, level.goEffects, 2);
        // The pool is not filled at once, so the test waits for both items before it takes one.
        road.Host.Until(() => level.EffectPools[(int)EffectId.Collect_Coin]!.FreeItemCount == 2);
        EffectPlayer effect = level.PlayEffect(EffectId.Collect_Coin, new Vector3(1, 0, 5), road.Player, null, 0, false)!;
        Assert.Equal(1, level.EffectPools[(int)EffectId.Collect_Coin]!.FreeItemCount);
        Assert.InRange(effect.GetDuration(), 0.1f, 0.5f);
        // The duration was checked to be at most 0.5 seconds, so 0.6 are enough for the effect to
        // end, switch off and return.
        road.Host.Run(0.6f, 1 / 60f);
        Assert.Equal((2, false), (level.EffectPools[(int)EffectId.Collect_Coin]!.FreeItemCount, effect.Node.Active));
    }
}
