/*
 * Fills one object pool across repeated calls of Step, so that the copying is spread out. The
 * first call looks the pool up in the level's shared dictionary, or makes and registers it there,
 * and State then carries the job from Begin through Fill to Over.
 */
namespace Game;

/// <summary>Makes the pool of a kind of collectable, or adds to it, one item in each step.</summary>
public sealed class PoolSetupStep(LaneObjectType type, int count, Node parent, byte assetIndex, byte itemTag) : JobStep
{
    private const byte Begin = 0, Fill = 1, Over = 255;

    private ObjectPool? pool;

    /// <summary>Items that count as made.</summary>
    public int i { get; set; }

    public override JobStatus Step(JobQueue queue)
    {
        // There is no return after this, so the first call also makes the first item. With a count
        // of 3, the calls answer CallAgain, CallAgain, Done.
        if (State == Begin)
        {
            pool = LevelController.instance!.DictObjectPools.GetValueOrDefault(type) ?? MakePool();
            State = pool is null ? Over : Fill;
        }
        if (State == Over) return JobStatus.Done;
        if (i < count)
        {
            Node item = pool!.Prefab!.Copy(pool.DefaultPosition, Quaternion.Identity, pool.DefaultParent);
            pool.AddInstanceToPool(item, itemTag, deactivate: true);
            i++;
        }
        if (i < count) return JobStatus.CallAgain;
        State = Over;
        return JobStatus.Done;
    }

    /// <summary>Makes the pool; none without a template.</summary>
    private ObjectPool? MakePool()
    {
        List<Node>? templates = ResLoad.instance!.DictToCollectablePrefabArray.GetValueOrDefault(type);
        // Null here sets State to Over, so Step ends before it reads the pool.
        if (templates is null || assetIndex >= templates.Count) return null;
        ObjectPool made = new(templates[assetIndex], type.ToString(), count)
        {
            DefaultParent = new Node(type + " pool holder", parent),
            DefaultPosition = new Vector3(-50, 0, -10 * (int)type),
            DefaultPositionOffsetPerItem = new Vector3(0, 2, 0),
        };
        LevelController.instance!.DictObjectPools.Add(type, made);
        return made;
    }
}
