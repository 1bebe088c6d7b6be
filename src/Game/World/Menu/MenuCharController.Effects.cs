/*
 * Fills one pool for each of the two teleport effects and plays instances out of them. LoadEffects
 * runs as the routine behind menuPrefabLoadHandle, and entrances and swaps wait until it has
 * ended. PlayMenuEffect does not wait: called earlier, it can give null.
 */
namespace Game;

// The menu has no level controller that would play effects.
public sealed partial class MenuCharController
{
    private const EffectId teleportOutEffect = EffectId.Effect_Teleport_Out, teleportInEffect = EffectId.Effect_Teleport_In;

    private readonly Dictionary<EffectId, ObjectPool> effectPools = new(2);
    private RoutineHandle menuPrefabLoadHandle;

    /// <summary>None while the effect is still on the way.</summary>
    public EffectPlayer? PlayMenuEffect(EffectId effect, Vector3 position)
    {
        if (!effectPools.TryGetValue(effect, out ObjectPool? pool)) return null;
        PoolItemHandle handle = pool.Take(activate: false);
        if (handle.GetItem()?.Node.Get<EffectPlayer>().Live() is not { } player) return null;
        player.MyPoolItem = handle;
        player.MyTransform.Position = position + player.PositionOffset;
        // Handle and position are set while the instance is still inactive, so that it does not
        // show up for a moment at its old place.
        player.Node.Active = true;
        player.Play(followTarget: null, laneObject: null, duration: 0);
        return player;
    }

    private IEnumerator<Wait> LoadEffects()
    {
        yield return Wait.NextFrame;
        JobStep arrival = CreateMenuEffectPool(teleportInEffect, 3), departure = CreateMenuEffectPool(teleportOutEffect, 2);
        while (!arrival.IsDone || !departure.IsDone) yield return Wait.NextFrame;
    }

    /// <summary>The pool's effects hang beside the slots, and last as long as these.</summary>
    private PoolPrefillJob CreateMenuEffectPool(EffectId effect, short count)
    {
        // The pool is entered before its prefab has loaded, so PlayMenuEffect can find a pool that
        // has no item to give yet.
        ObjectPool pool = effectPools[effect] = new ObjectPool(effect.ToString(), count);
        string path = ResLoad.GetEffectPrefabPath(effect);
        PoolPrefillJob job = new(path, ResLoadBase.LoadBundleAssetAsync(path, ".prefab", bundleIndex: 0, 1), pool, Node.Root, count,
            (int)effect, bundleIndex: 0);
        ResLoad.instance!.myJobQueue.AddJob(job, afterCurrent: false);
        return job;
    }
}
