/*
 * Lets two calls pass while State goes from 0 to 2, then queues the restart and clears
 * PathSliceResetJob.Done, which that chain's last job sets again.
 */
namespace Game;

/// <summary>Builds the road on which a flight lands.</summary>
public sealed class SuperHeroLandingJob : JobStep
{
    public override JobStatus Step(JobQueue queue)
    {
        if (State < 2)
        {
            State++;
            return JobStatus.CallAgain;
        }
        queue.AddJob(new LevelRestartJob().WithRandomIndex((byte)RandomStream.Update_CheckPlayerPosition), afterCurrent: false);
        PathSliceResetJob.Done = false;
        return JobStatus.Done;
    }
}
