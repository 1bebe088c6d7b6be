namespace Game;

// The coins that lead the way. They come from the pool of the road's coins, and go back there.
public sealed partial class SuperHeroController
{
    /// <summary>Marks the trail's coins: what the road's own layout has not placed is numbered by who did.</summary>
    private const byte TrailCoin = 3;

    /// <summary>Owns the coins in place of a piece of road.</summary>
    public Block? CoinTrailBlock { get; private set; }

    /// <summary>Lays the trail: from the middle lane to one at the side and back again, now and then.</summary>
    internal void SpawnCoinTrail()
    {
        SuperHeroSettings s = ModeSettings;
        Rng random = Rng.Shared;
        CoinTrailBlock = new Node("SHL_coinHolderBLock").Add<Block>();
        CoinTrailBlock.CountRegularCoins = s.NumberOfCoins;
        CoinTrailBlock.ExtraCollectables = new(s.NumberOfCoins);
        Lane lane = Lane.Middle;
        float fromX = 0, toX = 0;
        int nextChange = random.Range(s.CoinLaneChangeRange.MinValue, s.CoinLaneChangeRange.MaxValue), step = 0;
        for (int i = 0; i < s.NumberOfCoins; i++)
        {
            if (i >= nextChange)
            {
                nextChange += random.Range(s.CoinLaneChangeRange.MinValue, s.CoinLaneChangeRange.MaxValue) + s.CoinsPerLaneChange - 1;
                lane = lane != Lane.Middle ? Lane.Middle : random.Range(0, 2) == 1 ? Lane.Right : Lane.Left;
                fromX = toX;
                toX = LevelController.GetLaneXPos(lane, 1);
                step = 1;
            }
            float x = toX;
            if (step > 0)
            {
                x = MathX.Lerp(fromX, toX, (step - 1) / (float)s.CoinsPerLaneChange);
                step = step + 1 < s.CoinsPerLaneChange ? step + 1 : 0;
            }
            Vector3 place = FlyStartPosition with { X = x };
            place.Z += s.CoinsDistanceFromStart + s.CoinsGap * i;
            PutCoin(CoinTrailBlock, place, isBig: i % s.x10CoinInterval == 0);
        }
    }

    private static void PutCoin(Block trail, Vector3 place, bool isBig)
    {
        LevelController level = LevelController.instance!;
        PoolItemHandle handle = level.DictObjectPools[LaneObjectType.Collectable_Coin].Take(activate: true);
        if (handle.GetItem() is not { } item) return;
        trail.ExtraCollectables!.Add(handle);
        item.Node.Position = place;
        LaneObject coin = item.Node.Get<LaneObject>()!;
        coin.Enabled = false;
        coin.isExtraCollectable = TrailCoin;
        coin.MyPoolItem = item;
        coin.MyBlock = trail;
        // There is nothing below the coin to cast a shadow on.
        coin.HideShadow();
        item.FixItemPosition();
        Collectable collectable = item.Node.Get<Collectable>()!;
        collectable.Doubled = false;
        if (isBig) collectable.SetMaterial(level.CoinMaterial10x);
    }

    /// <summary>Gives back what was not collected, and what power-ups have put beside it.</summary>
    internal void RemoveCoinTrail()
    {
        if (CoinTrailBlock == null) return;
        CoinTrailBlock.ReturnCollectablesToPool(keep: false);
        Tools.Destroy(CoinTrailBlock.Node);
        CoinTrailBlock = null;
    }
}
