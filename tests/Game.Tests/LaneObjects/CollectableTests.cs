/*
 * Lets the runner pass three pooled coins and checks the count and the pool afterwards. Place
 * takes a coin from the pool, sets it on a lane and gives it one of two materials; the track then
 * runs beyond the last coin. Dispose ends the track after the test.
 */
using System.Numerics;
using Game.Tests.Movement;

namespace Game.Tests.LaneObjects;

public sealed class CollectableTests : IDisposable
{
    private readonly Track track = new();
    /// <summary>
    /// Field initializers run in the order written, so the track is built before the instance is
    /// read.
    /// </summary>
    private readonly LevelController level = LevelController.instance!;

    public void Dispose() => track.Dispose();

    [Fact]
    public void The_runner_collects_the_coins_of_his_lane_and_they_go_back_to_their_pool()
    {
        ObjectPool coins = new(ResLoad.LoadBundleAsset<Node>("Prefabs/LaneObjects/Collectables/Collectable_Coin/01", ".prefab", 0), "coins", 5);
        for (int i = 0; i < 4; i++) coins.AddItemToPool(deactivate: true);
        level.CoinMaterial = coins.Prefab!.Child(0).Get<MeshRenderer>()!.SharedMaterial!.Copy();
        // A copy is a material of its own, by which the coins worth ten are told from the plain
        // ones.
        level.CoinMaterial10x = level.CoinMaterial.Copy();
        Collectable first = Place(Lane.Middle, 8, level.CoinMaterial);
        Place(Lane.Middle, 10, level.CoinMaterial10x);
        Place(Lane.Left, 10, level.CoinMaterial);
        track.RunTo(14);
        // One plain coin and one worth ten make 11; the coin on the left lane is not collected.
        Assert.Equal(11, GameStateFlags.GetRunStatistic(StatId.CoinsCollected));
        // Of four items three were taken and two came back, which leaves 3 free.
        Assert.Equal(3, coins.FreeItemCount);
        Assert.False(first.Node.Active);
        Assert.All(coins.AliveObjects, coin => Assert.Equal(LevelController.GetLaneXPos(Lane.Left, 1), coin.Node.Position.X));

        Collectable Place(Lane lane, float z, Material material)
        {
            PoolItem item = coins.Take(activate: true).GetItem()!;
            item.Node.Position = new Vector3(LevelController.GetLaneXPos(lane, 1), 0, z);
            // The coin is tied to its pool item here, as it must know the item to go back.
            item.Node.Get<LaneObject>()!.MyPoolItem = item;
            Collectable coin = item.Node.Get<Collectable>()!;
            coin.SetMaterial(material);
            return coin;
        }
    }
}
