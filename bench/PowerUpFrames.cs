using Game;
using Varnel.Base;

namespace Bench;

/// <summary>What frames cost in which magnet, double coins and super powers work at once and the air is full of coins.</summary>
internal static class PowerUpFrames
{
    private const int Coins = 200, Frames = 50, Rounds = 8;

    public static bool Measure(EngineHost host, double mostMilliseconds)
    {
        LevelController level = LevelController.instance!;
        MainCharacterController runner = level.MainCharacterController;
        // The runner stands, and the coins of the road are gone: what it costs to build and to collect is measured elsewhere.
        runner.DisableAllControllers();
        ObjectPool pool = level.DictObjectPools[LaneObjectType.Collectable_Coin];
        while (pool.AliveObjects.First is { } coin) coin.Value.ReturnToPool(deactivate: true);
        for (int i = 0; i < 200; i++) host.Frame(PlayedRun.Frame);

        Collectable.StartSkill_Magnet(null);
        Collectable.StartSkill_DoubleCoins(null);
        Collectable.StartSkill_SuperPowers(null);
        List<LaneObject> coins = [];
        for (int i = 0; i < Coins; i++)
        {
            PoolItem item = pool.Take(activate: true).GetItem()!;
            item.Node.Position = runner.MyTransform.Position + new Vector3(i % 3 - 1, 0, 10 + 0.1f * i);
            LaneObject coin = item.Node.Get<LaneObject>()!;
            (coin.MyPoolItem, coin.MyBlock, coin.Enabled) = (item, level.currentBlock, false);
            coins.Add(coin);
        }
        host.Frame(PlayedRun.Frame);
        foreach (LaneObject coin in coins)
            // The coins fly so slowly that none arrives meanwhile.
            (coin.moveTowardsTarget = new LaneObjectMoveTowards(coin.Node)).MoveTowards(runner.MyTransform, 0.1f);
        for (int i = 0; i < 60; i++) host.Frame(PlayedRun.Frame);
        (double milliseconds, long bytes, _) = SteadyFrames.Best(Rounds, Frames, _ => host.Frame(PlayedRun.Frame));
        int flying = coins.Count(static coin => coin.moveTowardsTarget is { IsMoving: true });
        bool allOn = MagnetSkill.MagnetActive && DoubleCoinsSkill.DoubleCoinsActive && SuperPowersSkill.SuperPowersActive;
        return Measurements.Tell(milliseconds <= mostMilliseconds && bytes == 0 && flying == Coins && allOn, $"""
            {milliseconds:0.00} ms a frame with three power-ups and {flying} coins in flight (at most {mostMilliseconds}), {(double)bytes / Frames:0.##} bytes allocated (none allowed)
            """);
    }
}
