namespace Game;

/// <summary>Two coins that come out of one. They part as the runner comes nearer.</summary>
internal struct CoinSplit
{
    private static readonly Vector3 Aside = new(-0.4f, 0, 0), AsideAndBack = new(0.4f, 0, -0.8f);

    private readonly PoolItemHandle first;
    private readonly PoolItemHandle second;
    private readonly Vector3 start;
    /// <summary>The part of the runner's way on which they part.</summary>
    private readonly float length;
    private float done;
    private float lastZ;

    /// <summary>Puts a second coin to one that lies ahead by that much, from 0 to 1: near ones part at once.</summary>
    public CoinSplit(PoolItemHandle coin, ObjectPool pool, float ahead)
    {
        first = coin;
        Node old = coin.item!.Node;
        start = old.LocalPosition;
        length = LaneObject.General.DoubleCoinsSpawnAnimationSpeed * 2 * MathF.Pow(ahead, 4);
        lastZ = RunnerZ;
        old.Get<Collectable>()!.Doubled = true;
        second = pool.Take(activate: true);
        if (second.GetItem() is { } item) Place(item, old, old.Get<LaneObject>()!.MyBlock!);
    }

    private static float RunnerZ => LevelController.instance!.MainCharacterController.MyTransform.Position.Z;

    /// <returns>False when they have parted.</returns>
    public readonly bool Show()
    {
        if (length <= 0.01f || done >= length) return false;
        MoveTo(done / length);
        return true;
    }

    public void Advance()
    {
        float z = RunnerZ;
        done = MathF.Min(length, done + MathF.Abs(z - lastZ));
        lastZ = z;
    }

    public readonly void End() => MoveTo(1);

    private readonly void MoveTo(float share)
    {
        // Each coin may be collected, or its block taken away, in the meantime.
        if (first.GetItem()?.Node.Live() is { } one) one.LocalPosition = start + Aside * share;
        if (second.GetItem()?.Node.Live() is { } other) other.LocalPosition = start + AsideAndBack * share;
    }

    private readonly void Place(PoolItem item, Node old, Block block)
    {
        Node node = item.Node;
        LaneObject coin = node.Get<LaneObject>()!;
        coin.MyTransform = node;
        coin.Enabled = false;
        coin.MyPoolItem = item;
        coin.MyBlock = block;
        coin.isExtraCollectable = 1;
        GameLog.Write(typeof(DoubleCoinsSkill), GameLogLevel.DLevel3,
            $"duplicate coin to block {Tools.getFullPath(block.Node)} pos {old.Position} parent {Tools.getFullPath(old.Parent)}");
        (block.ExtraCollectables ??= new(block.CountRegularCoins)).Add(second);
        Collectable collectable = node.Get<Collectable>()!;
        collectable.Doubled = true;
        Material? own = old.Get<Collectable>()!.overrideMaterial;
        collectable.SetMaterial(own != null ? own : LevelController.instance!.CoinMaterial);
        node.Position = old.Position;
        node.SetParent(old.Parent);
        node.LocalRotation = Quaternion.Identity;
        item.FixItemPosition();
    }
}
