/*
 * Runs a given function as a queue step and passes on its status.
 */
namespace Game;

public sealed class DelegateJob(JobFunction function) : JobStep
{
    public override JobStatus Step(JobQueue queue) => function(queue);
}
