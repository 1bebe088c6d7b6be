namespace Game;

// Coins that fly to a free place on the road.
public sealed partial class LevelController
{
    private const float FarthestFlightSqr = 6400;
    private const float CoinInterval = 0.03f;
    /// <summary>So far above and below its place a coin looks for what it could land on.</summary>
    private const float LandingReach = 6;

    /// <summary>The runner's way in a sixtieth of a second, whatever the frame rate is. The coins' speed is counted from it.</summary>
    private float WayAhead => MainCharacterController.GetMovementSpeed() / 60;

    public void SpawnCoinsFromObject(int amount, Node source) => Routines.Shared.Run(PerformSpawnCoinsFromObject(amount, source));

    private IEnumerator<Wait> PerformSpawnCoinsFromObject(int amount, Node source)
    {
        // The source bursts, and is soon taken away.
        Vector3 origin = source.Position;
        GameLog.Write(this, GameLogLevel.DLevel2,
            $"PerformSpawnCoinsFromObject started. amount {amount} source {Tools.getFullPath(source)} pos {origin}");
        DestructionCoinSettings settings = LaneObject.General.destructionCoinSettings;
        float step = LaneWidth * 0.4f, range = step;
        for (int i = 0; i < amount && CurrentGameMode != GameMode.SuperHero; i++)
        {
            Rng rng = Rng.Shared;
            float ahead = WayAhead;
            Vector3 start = MainCharacterController.MyTransform.Position
                + new Vector3(rng.Range(-1f, 1f), rng.Range(-0.5f, 0.5f), 2 * ahead + rng.Range(2f, 3f));
            float x = GetLaneXPos(GetClosestLane(origin.X + rng.Range(-range, range)), 1);
            range += i <= amount / 2 ? step : -step;
            float z = origin.Z + settings.CoinSpawnDistance + 3 * i;
            // Below a runner on a wall there is only water.
            Vector3 target = MainCharacterController.ActiveController is WallRunController wall
                ? new Vector3(wall.GetWallLaneX(wall.CurrentLane), wall.WallY, z) : new Vector3(x, CurrentGroundY, z);
            if (Vector3.DistanceSquared(start, target) > FarthestFlightSqr) break;
            if (!DictObjectPools.TryGetValue(LaneObjectType.Collectable_Coin, out ObjectPool? pool)) yield break;
            PoolItemHandle handle = pool.Take(activate: true);
            if (handle.GetItem() is not { } item) yield break;
            if (SendCoin(handle, item, start, target, amount, (ahead + Time.MaxDelta) * (settings.CoinSpeedModifier + i)))
                yield return Wait.Seconds(CoinInterval);
        }
        GameLog.Write(this, GameLogLevel.DLevel2, "PerformSpawnCoinsFromObject ended");
    }

    /// <summary>Sends a coin on its way. False when there is no road to land on: then it is back in its pool.</summary>
    private bool SendCoin(PoolItemHandle handle, PoolItem item, Vector3 start, Vector3 target, int amount, float speed)
    {
        item.Node.Position = start;
        LaneObject coin = item.Node.Get<LaneObject>()!;
        coin.MyTransform = item.Node;
        coin.Enabled = false;
        coin.MyPoolItem = item;
        coin.isExtraCollectable = 2;
        Collectable collectable = item.Node.Get<Collectable>()!;
        collectable.SetMaterial(CoinMaterial);
        collectable.Doubled = false;
        target = CoinLandingPosition(coin, target);
        Block? block = GetBlockFromPositionZ(target.Z, alternativeRoutes: false);
        if (block == null || block.MyBlockTemplate.BlockType is BlockType.LowLaneEntrance or BlockType.HighLaneEntrance
            || MathF.Abs(block.Node.Position.Y - CurrentGroundY) > 0.1f)
        {
            if (block == null) GameLog.Write(this, GameLogLevel.DLevel2, "Blocked coin from spawning on null block");
            else GameLog.Write(this, GameLogLevel.DLevel2,
                $"Blocked coin from spawning on invalid block. id {item.Id} blockType {block.MyBlockTemplate.BlockType} name {block.Name}");
            collectable.TryReturningToPool(false);
            return false;
        }
        collectable.Doubled = true;
        coin.MyBlock = block;
        (block.ExtraCollectables ??= new(amount)).Add(handle);
        GameLog.Write(this, GameLogLevel.DLevel3,
            $"fly coin to block {block.Node.Path} id {item.Id} fromPos {start} targetPos {target}");
        item.Pool.SortAliveByZ(item, target.Z);
        item.Node.LocalScale = new Vector3(0.2f);
        FlyCoinToPosition(coin, target, speed, correctTarget: false);
        return true;
    }

    /// <summary>Lets a coin fly to a place. With speed 0 it flies like those that burst out of an obstacle.</summary>
    public LaneObjectMoveTowards FlyCoinToPosition(LaneObject coin, Vector3 target, float speed, bool correctTarget)
    {
        LaneObjectMoveTowards mover = coin.moveTowardsTarget ??= new(coin.MyTransform);
        DestructionCoinSettings settings = LaneObject.General.destructionCoinSettings;
        if (correctTarget) target = CoinLandingPosition(coin, target);
        if (speed <= 0.01f) speed = (WayAhead + Time.MaxDelta) * settings.CoinSpeedModifier;
        mover.FlyToPosition(target, speed, settings.CoinHeightModifier * Rng.Shared.Range(1f, 1.5f), coin);
        return mover;
    }

    /// <summary>Where a coin lands: not in a hole, but on top of an obstacle, and beside or above a coin that lies there.</summary>
    private Vector3 CoinLandingPosition(LaneObject coin, Vector3 target)
    {
        if (FindBelow(coin, target, LayerIds.LayerMask_Trigger, out Hit hit)
            && hit.Collider!.Node.Get<LevelTrigger>().Live()?.GlobalType == GlobalType.Hole)
        {
            GameLog.Write(this, GameLogLevel.DLevel2, "Tried to spawn coin on hole, selecting other lane instead");
            Lane hole = GetClosestLane(target.X);
            // One of the two other lanes.
            int other = ((int)hole + 1 + Rng.Shared.Range(1, 3)) % 3 - 1;
            target.X = GetLaneXPos((Lane)other, 1);
        }
        if (!FindBelow(coin, target, LayerIds.LayerMask_Collectable | LayerIds.LayerMask_Ground, out hit)) return target;
        LaneObject? below = SlowMotionController.LaneObjectOfCollider(hit.Collider);
        if (below == null || below.ObjectType != LaneObjectType.Collectable_Coin) return target with { Y = hit.Point.Y };
        Collectable neighbour = below.Node.Get<Collectable>()!;
        Vector3 place = below.Node.Position;
        if (neighbour.Doubled) return new Vector3(target.X, place.Y + 0.8f, place.Z);
        neighbour.Doubled = true;
        coin.Node.Get<Collectable>()!.Doubled = true;
        below.Node.Position = place + new Vector3(0.4f, 0, 0);
        return new Vector3(target.X - 0.4f, place.Y, place.Z);
    }

    /// <summary>The first thing below a place that isn't the coin itself.</summary>
    private static bool FindBelow(LaneObject coin, Vector3 place, int mask, out Hit hit)
    {
        Span<Hit> hits = [default, default];
        int count = Physics.RayAll(place + new Vector3(0, LandingReach, 0), -Vector3.UnitY, 2 * LandingReach, mask, hits);
        int first = count > 0 && hits[0].Collider!.Node == coin.Node ? 1 : 0;
        hit = first < count ? hits[first] : default;
        return first < count;
    }
}
