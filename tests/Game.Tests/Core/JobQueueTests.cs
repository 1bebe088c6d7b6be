/*
 * Checks the order in which JobQueue calls its jobs and when a run stops. Each Job writes its name
 * into calls and then lets a delegate choose the answer, so a string such as AAACDB shows the
 * whole course. Run takes the budget for one call, and a job that isn't done keeps its place at
 * the head for the next one.
 */
namespace Game.Tests;

public sealed class JobQueueTests
{
    private readonly List<string> calls = [];
    private readonly JobQueue queue = new();

    [Fact]
    public void Jobs_added_by_a_job_come_right_behind_it()
    {
        using TestHost host = new();
        // A asks twice to be called again and adds C and D at its third call.
        int left = 2;
        queue.AddJob(new Job(this, "A", () =>
        {
            if (left-- > 0) return JobStatus.CallAgain;
            queue.AddJob(new Job(this, "C", () => JobStatus.Done), afterCurrent: true);
            // D is put behind C, not straight behind A, so jobs added this way keep their order
            // and still come before B.
            queue.AddJob(new Job(this, "D", () => JobStatus.Done), afterCurrent: true);
            return JobStatus.Done;
        }), afterCurrent: false);
        queue.AddJob(new Job(this, "B", () => JobStatus.Done), afterCurrent: false);
        queue.Run(1);
        Assert.Equal("AAACDB", string.Concat(calls));
        Assert.True(queue.IsEmpty);
    }

    [Fact]
    public void A_job_that_throws_is_done_and_holds_up_nobody()
    {
        using TestHost host = new(null, typeof(GameInfo).Assembly);
        // The exception must not leave Run. It is logged once, and the job counts as done so that
        // B gets its turn in the same run.
        Job bad = new(this, "A", () => throw new InvalidDataException());
        queue.AddJob(bad, afterCurrent: false);
        queue.AddJob(new Job(this, "B", () => JobStatus.Done), afterCurrent: false);
        queue.Run(1);
        Assert.True(bad.IsDone);
        Assert.Equal("AB", string.Concat(calls));
        Assert.IsType<InvalidDataException>(Assert.Single(host.TakeErrors()));
    }

    [Theory]
    [InlineData(JobStatus.InQueue)]
    [InlineData(JobStatus.AsyncLoad)]
    [InlineData(JobStatus.YieldFrame)]
    public void A_waiting_job_is_called_once_a_frame_and_holds_those_behind_it(JobStatus answer)
    {
        using TestHost host = new();
        int left = 2;
        queue.AddJob(new Job(this, "A", () => left-- > 0 ? answer : JobStatus.Done), afterCurrent: false);
        queue.AddJob(new Job(this, "B", () => JobStatus.Done), afterCurrent: false);
        // A budget of 0 calls nobody.
        queue.Run(0);
        Assert.Empty(calls);
        // Each of these answers ends the run though budget is left, unlike CallAgain. In the third
        // run A is done, and B follows at once.
        queue.Run(1);
        queue.Run(1);
        Assert.Equal("AA", string.Concat(calls));
        queue.Run(1);
        Assert.Equal("AAAB", string.Concat(calls));
    }

    [Fact]
    public void Work_ends_with_the_budget_and_goes_on_in_the_next_frame()
    {
        using TestHost host = new();
        // A single job with 50,000 steps must be broken off between two of them. The bounds show
        // that a run neither stops after a few calls nor goes on to the end.
        queue.AddJob(new Job(this, "A", () => calls.Count < 50_000 ? JobStatus.CallAgain : JobStatus.Done), afterCurrent: false);
        queue.Run(0.005f);
        Assert.InRange(calls.Count, 1000, 5000);
        host.Until(() =>
        {
            queue.Run(0.005f);
            return queue.IsEmpty;
        });
    }

    private sealed class Job(JobQueueTests test, string name, Func<JobStatus> step) : JobStep
    {
        public override JobStatus Step(JobQueue queue)
        {
            // The name is noted before the step runs, so a job that throws shows up in calls too.
            test.calls.Add(name);
            return step();
        }
    }
}
