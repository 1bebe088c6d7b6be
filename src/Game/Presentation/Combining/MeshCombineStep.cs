namespace Game;

/// <summary>A stage of merging. Blocks wait for the end of their request: a fault ends it too, and what is there stays.</summary>
internal abstract class MeshCombineStep(MeshCombineGroupList combineList) : JobStep
{
    protected MeshCombineGroupList List { get; } = combineList;

    public sealed override JobStatus Step(JobQueue queue)
    {
        try { return Work(queue); }
        catch (Exception e)
        {
            GameLog.LogException(GetType(), e);
            return End();
        }
    }

    protected abstract JobStatus Work(JobQueue queue);

    protected JobStatus End()
    {
        List.MarkDone();
        return JobStatus.Done;
    }
}
