namespace Game;

public sealed partial class LevelController
{
    /// <summary>The pools of effects, by <see cref="EffectId"/>.</summary>
    public ObjectPool?[] EffectPools { get; set; } = [];
    /// <summary>Parent of the pooled effects.</summary>
    public Node goEffects { get; set; } = null!;

    /// <summary>Makes the pool of an effect, or fills up the one that there is.</summary>
    public JobStep CreateEffectPool(EffectId effect, int poolSize, Node parent, short createInAdvance)
    {
        ObjectPool pool = EffectPools[(int)effect] ??= new ObjectPool(effect.ToString(), poolSize);
        string path = ResLoad.GetEffectPrefabPath(effect);
        PoolPrefillJob job = new(path, ResLoadBase.LoadBundleAssetAsync(path, ".prefab", bundleIndex: 0, 1), pool, parent, createInAdvance,
            (int)effect, bundleIndex: 0);
        MyJobQueue.AddJob(job, afterCurrent: false);
        return job;
    }

    /// <summary>Plays an effect from its pool; none while it has no pool, or its template is still on the way.</summary>
    /// <param name="keepOffset">Otherwise the effect makes room for a wall that the runner is on.</param>
    public EffectPlayer? PlayEffect(EffectId effect, Vector3 position, Node? followTarget, LaneObject? laneObject,
        float minimumDuration, bool keepOffset)
    {
        if ((uint)effect >= (uint)EffectPools.Length || EffectPools[(int)effect] is not { PrefabSet: true } pool) return null;
        PoolItemHandle handle = pool.Take(activate: false);
        if (handle.GetItem() is not { } item || item.Node.Get<EffectPlayer>().Live() is not { } player) return null;
        player.MyPoolItem = handle;
        player.Enabled = true;
        GameLog.Write(this, GameLogLevel.DLevel3,
            $"play effect {effect} pos {position} id {item.Id} InstanceId {handle.id} {Tools.getFullPath(item.Node)}");
        PlaceAndPlay(player, position, followTarget, laneObject, minimumDuration, keepOffset);
        return player;
    }

    /// <summary>Plays a copy of an effect, which is gone when it has ended.</summary>
    public EffectPlayer? PlayEffectUnpooled(EffectId effect, Vector3 position, Node? followTarget, LaneObject? laneObject,
        float minimumDuration)
    {
        EffectPlayer? player = ResLoad.instance!.LoadEffect(effect).Live()?.Copy().Get<EffectPlayer>();
        if (player == null) return null;
        GameLog.Write(this, GameLogLevel.DLevel3, $"play effect {effect} pos {position}");
        PlaceAndPlay(player, position, followTarget, laneObject, minimumDuration, keepOffset: false);
        return player;
    }

    private void PlaceAndPlay(EffectPlayer player, Vector3 position, Node? followTarget, LaneObject? laneObject, float minimumDuration,
        bool keepOffset)
    {
        player.MyTransform.Position = position + player.PositionOffset;
        player.Node.Active = true;
        if (!keepOffset) player.tempOffset = FindOffset(player);
        player.Play(followTarget, laneObject, minimumDuration);
    }

    private Vector3 FindOffset(EffectPlayer player)
    {
        if (MainCharacterController.Live() is not { } runner) return player.tempOffset;
        switch (runner.ActiveController.Live())
        {
            case WallRunController:
                float x = runner.MyTransform.Position.X;
                return x < -1 || MathX.Approximately(x, 0.8f) ? new Vector3(1.05f, 0.5f, 0)
                    : x > 1 || MathX.Approximately(x, -0.8f) ? new Vector3(-1.05f, 0.5f, 0) : player.tempOffset;
            case SuperHeroController: return player.tempOffset with { Z = -3 * player.PositionOffset.Z };
            default: return player.tempOffset;
        }
    }
}
