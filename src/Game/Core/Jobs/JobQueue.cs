namespace Varnel.Base;

/// <summary>Spreads work over frames: it does one job after another for as long as its owner allows each frame.</summary>
public sealed class JobQueue
{
    private readonly List<JobStep> jobs = [];
    private readonly List<JobStep> afterCurrent = [];
    private int current;
    private RestartableStopwatch? stopwatch;

    // For the step under way, which counts its calls of itself and what it has done in them.
    public int RecursiveCount { get; set; }
    public int RecursiveIntData { get; set; }

    /// <summary>Steps since the owner last set the number to 0. Only a debugger reads it.</summary>
    public int IterCount { get; set; }

    /// <summary>Above 0, the log names each step that takes more microseconds than that.</summary>
    public int DebugJobsTakingLong { get; set; }

    /// <summary>Seconds for which the queue rests.</summary>
    public float DisableTime { get; set; }

    /// <summary>When this frame's work ends, on the clock of <see cref="Time.Precise"/>.</summary>
    public double TimeLimitCurrentFrame { get; private set; }

    public bool IsEmpty => jobs.Count == 0 && afterCurrent.Count == 0;

    /// <summary>Queues the job at the end, or right behind the one under way.</summary>
    public void AddJob(JobStep job, bool afterCurrent)
    {
        if (GameLog.IsLevelOn(GameLogLevel.DLevel3))
            GameLog.Write(this, GameLogLevel.DLevel3, "Add job to queue after current " + afterCurrent + " " + job.DebugText());
        (afterCurrent ? this.afterCurrent : jobs).Add(job);
    }

    public void Run(float budgetSeconds)
    {
        if (DisableTime > 0)
        {
            DisableTime -= MathF.Max(0.001f, Time.UnscaledDelta);
            return;
        }
        if (jobs.Count == 0) InsertWaiting(0);
        TimeLimitCurrentFrame = Time.Precise + Math.Min(budgetSeconds, 1);
        while (jobs.Count > 0 && Time.Precise < TimeLimitCurrentFrame)
        {
            JobStep job = jobs[current];
            job.LastStatus = Call(job);
            if (job.LastStatus == JobStatus.Done) Advance();
            else if (job.LastStatus != JobStatus.CallAgain) return;
        }
    }

    private void Advance()
    {
        InsertWaiting(++current);
        if (current < jobs.Count) return;
        jobs.Clear();
        current = 0;
    }

    private void InsertWaiting(int at)
    {
        jobs.InsertRange(at, afterCurrent);
        afterCurrent.Clear();
    }

    private JobStatus Call(JobStep job)
    {
        RecursiveCount = RecursiveIntData = 0;
        IterCount++;
        job.FrameNumber = GameLog.FrameCount;
        if (GameLog.IsLevelOn(GameLogLevel.DLevel4)) GameLog.Write(this, GameLogLevel.DLevel4, job.DebugText());
        try { return DebugJobsTakingLong > 0 && GameLog.IsLevelOn(GameLogLevel.DLevel2) ? CallTimed(job) : job.Step(this); }
        catch (Exception e)
        {
            GameLog.LogException(job.GetType(), e);
            return JobStatus.Done;
        }
    }

    private JobStatus CallTimed(JobStep job)
    {
        job.Timestamp = DateTime.Now.ToString("HH:mm:ss.fff", CultureInfo.InvariantCulture);
        stopwatch ??= new RestartableStopwatch();
        stopwatch.Restart();
        JobStatus status = job.Step(this);
        if (stopwatch.ElapsedMicroseconds > DebugJobsTakingLong)
            GameLog.Write(this, GameLogLevel.DLevel2, job.GetType().Name + " " + job.DebugText() + " took "
                + stopwatch.ElapsedMicroseconds.ToString(CultureInfo.InvariantCulture) + " µs");
        return status;
    }
}
