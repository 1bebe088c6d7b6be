/*
 * Checks what becomes of collectables: how they are picked up, counted, given back to their pool,
 * thrown, pulled and drawn by chance. Most tests fill a pool with MakePool, set items on the road
 * with Place or PlaceCoin and let the track carry the runner through them. They then read the run
 * statistics and the pool's free count, so a pool has to start with a known number of items.
 */
using System.Numerics;

namespace Game.Tests;

public sealed class CollectableTests : IDisposable
{
    /// <summary>
    /// Has to stay the first field: initialisers run from top to bottom, and the next one already
    /// reads LevelController.instance.
    /// </summary>
    private readonly Track track = new();
    private readonly LevelController level = LevelController.instance!;
    private readonly ObjectPool coins = MakePool(LaneObjectType.Collectable_Coin, 4);

    public CollectableTests()
    {
        // Two copies, because the material decides what a coin is worth: PlaceCoin gives a coin
        // one of them, and the second counts for ten.
        level.CoinMaterial = coins.Prefab!.Child(0).Get<MeshRenderer>()!.SharedMaterial!.Copy();
        level.CoinMaterial10x = level.CoinMaterial.Copy();
    }

    public void Dispose() => track.Dispose();

    [Fact]
    public void The_runner_collects_the_coins_of_his_lane_and_they_go_back_to_their_pool()
    {
        Collectable first = PlaceCoin(Lane.Middle, 8, level.CoinMaterial!);
        PlaceCoin(Lane.Middle, 10, level.CoinMaterial10x!);
        PlaceCoin(Lane.Left, 10, level.CoinMaterial!);
        track.RunTo(14);
        // One coin of 1 and one of 10 in his lane; the one on the left is not counted.
        Assert.Equal(11, GameStateFlags.GetRunStatistic(StatId.CoinsCollected));
        // Three of the four items were placed and two came back, which leaves 1 + 2 = 3 free and
        // one alive on the left.
        Assert.Equal(3, coins.FreeItemCount);
        Assert.False(first.Node.Active);
        Assert.All(coins.AliveObjects, coin => Assert.Equal(LevelController.GetLaneXPos(Lane.Left, 1), coin.Node.Position.X));
    }

    [Theory]
    [InlineData(LaneObjectType.Collectable_Magnet, StatId.CountPowerupsCollected)]
    [InlineData(LaneObjectType.Collectable_PowerIcon, StatId.CountPowerCollected)]
    [InlineData(LaneObjectType.Collectable_Sledgehammer, StatId.CountMissionItemCollected)]
    public void What_cannot_fly_to_a_display_is_counted_and_pooled_at_once(LaneObjectType type, StatId counter)
    {
        // Without a canvas there is no display to fly to, so the item has to be counted and given
        // back by the time he has passed it.
        level.energyController.gameplayCanvas = null;
        ObjectPool pool = MakePool(type, 1);
        Place(pool, Lane.Middle, 6);
        track.RunTo(8);
        // Nobody has asked for a hammer.
        Assert.Equal(counter == StatId.CountMissionItemCollected ? 0 : 1, GameStateFlags.GetRunStatistic(counter));
        // The hammer goes back to its pool as well, although it was not counted.
        Assert.Equal(1, pool.FreeItemCount);
    }

    [Fact]
    public void A_glove_is_one_more_hit_that_he_survives()
    {
        EnergyController energies = level.energyController;
        (energies.gameplayCanvas, energies.paused) = (null, false);
        int before = energies.GetRuntimeEnergy(EnergyType.Power).curValueInt;
        Place(MakePool(LaneObjectType.Collectable_PowerIcon, 1), Lane.Middle, 6);
        track.RunTo(8);
        // Compared with the value read before, so the test does not depend on how much energy he
        // starts with.
        Assert.Equal(before + 1, energies.GetRuntimeEnergy(EnergyType.Power).curValueInt);
    }

    [Fact]
    public void What_one_place_forbids_does_not_hold_for_the_next()
    {
        Block block = new Node("Block").Add<Block>();
        // The order matters: the shadow that the first round switches off has to be on again in
        // the second, even if the pool hands out the same coin.
        foreach (bool disabled in new[] { true, false })
        {
            LaneObject coin = Place(coins, Lane.Middle, 20).Node.Get<LaneObject>()!;
            coin.Setup(block, 0, new BlockInfo.LaneObject { DisableShadow = disabled }, isChild: false, null);
            Assert.Equal(!disabled, coin.Shadow!.Active);
            coin.MyPoolItem!.ReturnToPool(deactivate: true);
        }
    }

    [Fact]
    public void A_checkpoint_can_be_collected_again_when_its_pool_hands_it_out_again()
    {
        // With a single item in the pool, the second round gets the gate that was used in the
        // first.
        ObjectPool pool = MakePool(LaneObjectType.Collectable_EnergyIcon, 1);
        for (int round = 0; round < 2; round++)
        {
            // Measured from the runner, who is further along the road in the second round.
            PoolItem gate = Place(pool, Lane.Middle, track.Position.Z + 6);
            Collectable touch = gate.Node.GetBelow<Collectable>()!;
            Node icon = gate.Node.Child(0).Child(1);
            Assert.True(touch.Node.Get<Collider>()!.Enabled && icon.Active);
            track.RunTo(gate.Node.Position.Z + 1);
            // Passing the gate switches off both its collider and its icon; taking it from the
            // pool again has to switch both on.
            Assert.False(touch.Node.Get<Collider>()!.Enabled || icon.Active);
            track.Run(0.3f);
            Assert.Equal(0, gate.Node.Child("Gate")!.Child(0).Get<Renderer>()!.Material.Get(Shader.Id("_Fade")).X);
            // The test gives the gate back itself, and the second round needs that to get it
            // again.
            gate.ReturnToPool(deactivate: true);
        }
    }

    [Fact]
    public void A_coin_flies_in_an_arc_and_can_be_touched_only_where_it_lands()
    {
        LaneObject coin = PlaceCoin(Lane.Left, 20, level.CoinMaterial!).Node.Get<LaneObject>()!;
        track.Frame();
        track.Runner.Enabled = false;
        coin.Node.LocalScale = new Vector3(0.2f);
        Vector3 target = new(2.5f, 0, 30);
        level.FlyCoinToPosition(coin, target, 20, correctTarget: false);
        track.Run(0.3f);
        // The coin is in the air after 0.3 s and cannot be touched. After 0.7 s it has landed and
        // can.
        Assert.False(coin.MyCollider!.Enabled);
        Assert.InRange(coin.Node.Position.Y, 2, 4.5f);
        track.Run(0.4f);
        // Compared without tolerance: the flight has to end exactly on the target and at full
        // size, though it began at 0.2.
        Assert.Equal((target, Vector3.One, true), (coin.Node.Position, coin.Node.LocalScale, coin.MyCollider.Enabled));
        Assert.Null(coin.moveTowardsTarget);
    }

    [Fact]
    public void Coins_from_an_obstacle_land_as_soon_at_any_frame_rate()
    {
        track.Run(0.1f);
        // A frame at 30 a second lasts 0.033 s, so 0.05 allows a difference of about one and a
        // half frames.
        Assert.Equal(Fly(30), Fly(144), 0.05f);

        // Measures the flight in seconds by counting frames until the collider comes on again,
        // which marks the landing. The loop has no other end.
        float Fly(int framesASecond)
        {
            LaneObject coin = PlaceCoin(Lane.Left, track.Position.Z + 10, level.CoinMaterial!).Node.Get<LaneObject>()!;
            // This frame already has the length under test, and it passes before the flight
            // begins.
            track.Frame(1f / framesASecond);
            level.FlyCoinToPosition(coin, coin.Node.Position + new Vector3(0, 0, 20), 0, correctTarget: false);
            int frames = 0;
            for (; !coin.MyCollider!.Enabled; frames++) track.Frame(1f / framesASecond);
            return (float)frames / framesASecond;
        }
    }

    [Fact]
    public void A_pulled_coin_reaches_the_runner_and_is_paid()
    {
        LaneObject coin = PlaceCoin(Lane.Left, 20, level.CoinMaterial!).Node.Get<LaneObject>()!;
        track.Frame();
        LaneObjectMoveTowards mover = coin.moveTowardsTarget = new(coin.Node);
        mover.MoveTowards(track.Character.MyTransform, 30);
        track.Run(1);
        Assert.Equal(1, GameStateFlags.GetRunStatistic(StatId.CoinsCollected));
        // All four are free again, so the pulled coin has been given back as well as paid.
        Assert.Equal(4, coins.FreeItemCount);
    }

    [Fact]
    public void A_favoured_power_up_weighs_four_times_as_much()
    {
        level.InitializeLevelData();
        AvailableCollectable[] available =
        [
            new() { CollectableType = LaneObjectType.Collectable_Coin, probability = 1 },
            new() { CollectableType = LaneObjectType.Collectable_PowerIcon, probability = 1 },
        ];
        Dictionary<LaneObjectType, int> drawn = Enumerable.Range(0, 5000)
            .Select(_ => CollectableCreator.RandomizeCollectable(available, 0, LaneObjectType.Collectable_PowerIcon))
            .CountBy(type => type).ToDictionary();
        // The weights are 1 and 4, so four fifths of 5000 draws, 4000, are expected. The draws
        // scatter by about 28, so 150 to either side is hardly left by chance.
        Assert.InRange(drawn[LaneObjectType.Collectable_PowerIcon], 3850, 4150);
        // Such small probabilities are not scaled up to a sure draw: the result has to be None, as
        // it is without a list.
        available[0].probability = available[1].probability = 0.005f;
        Assert.Equal(LaneObjectType.None, CollectableCreator.RandomizeCollectable(available, 0, LaneObjectType.None));
        Assert.Equal(LaneObjectType.None, CollectableCreator.RandomizeCollectable(null, 0, LaneObjectType.None));
    }

    private static ObjectPool MakePool(LaneObjectType type, int count)
    {
        // The loop fills the pool in advance, so FreeItemCount starts at count and the tests can
        // reckon with it.
        ObjectPool pool = new(ResLoad.GetLaneObject(Site.MiniScene_MiniTown, type, false, 0), type.ToString(), count);
        for (int i = 0; i < count; i++) pool.AddItemToPool(deactivate: true);
        return pool;
    }

    private static PoolItem Place(ObjectPool pool, Lane lane, float z)
    {
        PoolItem item = pool.Take(activate: true).GetItem()!;
        item.Node.Position = new Vector3(LevelController.GetLaneXPos(lane, 1), 0, z);
        // The lane object needs its pool item to find the way back. It has to be set on each item
        // taken, before the runner gets there.
        item.Node.Get<LaneObject>()!.MyPoolItem = item;
        return item;
    }

    private Collectable PlaceCoin(Lane lane, float z, Material material)
    {
        Collectable coin = Place(coins, lane, z).Node.Get<Collectable>()!;
        coin.SetMaterial(material);
        return coin;
    }
}
