namespace Game;

/// <summary>
/// Puts one kind of things on a block, an item at a time. An item that fails is logged and left out: better a poorer block than
/// a road that ends.
/// </summary>
public abstract class BlockContentJob(BlockPromise promise, bool forceInstantiate = false) : JobStep
{
    private const byte Begin = 0, Items = 1;

    protected BlockPromise Promise { get; } = promise;
    protected Block Block => Promise.Block!;
    protected BlockTemplate Template => Promise.Template;
    protected bool ForceInstantiate { get; } = forceInstantiate;
    protected bool Merges => !ForceInstantiate && Block.MergesMeshes;

    protected abstract int Count { get; }

    /// <summary>Asks for the templates, all at once.</summary>
    protected abstract void Prepare();

    /// <summary>Places an item; it is called again for the same one until it is done.</summary>
    protected abstract JobStatus Place(int index, JobQueue queue);

    public sealed override JobStatus Step(JobQueue queue)
    {
        // The block may have been taken away since it was planned.
        if (Promise.Block == null || Index >= Count) return JobStatus.Done;
        bool begins = State == Begin;
        State = Items;
        try
        {
            JobStatus status = JobStatus.CallAgain;
            if (begins) Prepare();
            else status = Place(Index, queue);
            if (status != JobStatus.Done) return status;
        }
        catch (Exception e)
        {
            GameLog.LogException(GetType(), e);
            if (begins) return JobStatus.CallAgain;
        }
        return ++Index < Count ? JobStatus.CallAgain : JobStatus.Done;
    }
}
