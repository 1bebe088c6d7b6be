namespace Game;

/// <summary>Looks for a way through a block that leaves the player time: each move must work as well when it comes a little later.</summary>
internal sealed class WaySearch(Road road, float laneWidth, float speed, float length, int lateSteps)
{
    /// <summary>Seconds between two moments at which a move may begin.</summary>
    private const float Step = 0.05f;
    private const float ShortestSlide = 0.4f, LongestSlide = 0.7f;

    private readonly record struct Moment(int Time, int Lane, float Feet);

    private readonly HashSet<Moment> seen = [];
    private readonly PriorityQueue<Moment, int> open = new();
    private float lead;

    /// <summary>The farthest place that was reached, and what stands there.</summary>
    public (float Z, RoadBox Wall) Farthest { get; private set; } = (float.MinValue, default);

    /// <param name="before">How far before the block he comes running.</param>
    public bool Find(int lane, float before)
    {
        lead = before;
        Add(new Moment(0, lane, 0));
        while (open.TryDequeue(out Moment now, out _))
        {
            if (At(now).Z >= length) return true;
            Follow(now);
        }
        return false;
    }

    private TrialRunner At(Moment now) => new(road, speed, laneWidth)
    {
        X = now.Lane * laneWidth, Z = now.Time * Step * speed - lead, Feet = now.Feet,
    };

    private void Follow(Moment now)
    {
        TrialRunner runner = At(now);
        bool canMove = runner.CanMove;
        if (runner.Run(Step)) Add(new Moment(now.Time + 1, now.Lane, runner.Feet));
        else Note(runner);
        if (!canMove) return;
        Try(now, now.Lane, static (ref TrialRunner runner, float _, out float seconds) => runner.Jump(out seconds));
        for (int side = -1; side <= 1; side += 2)
            if (Math.Abs(now.Lane + side) <= 1)
                Try(now, now.Lane + side, static (ref TrialRunner runner, float side, out float seconds) =>
                {
                    seconds = TrialRunner.ChangeTime;
                    return runner.ChangeLane((int)side);
                }, side);
        for (float slide = ShortestSlide; slide < LongestSlide + Step / 2; slide += Step)
            Try(now, now.Lane, static (ref TrialRunner runner, float slide, out float seconds) => runner.Run(seconds = slide, isSliding: true), slide);
    }

    private delegate bool Move(ref TrialRunner runner, float value, out float seconds);

    private void Try(Moment now, int lane, Move move, float value = 0)
    {
        Moment after = default;
        for (int late = 0; late <= lateSteps; late++)
        {
            TrialRunner runner = At(now);
            if (!runner.Run(late * Step) || !move(ref runner, value, out float seconds))
            {
                Note(runner);
                return;
            }
            after = new Moment(now.Time + late + (int)MathF.Ceiling(seconds / Step - 0.001f), lane, runner.Feet);
        }
        Add(after);
    }

    private void Note(in TrialRunner stopped)
    {
        if (stopped.Z > Farthest.Z) Farthest = (stopped.Z, stopped.Stopped!.Value);
    }

    /// <summary>The farthest moment is followed first: most blocks are soon passed.</summary>
    private void Add(Moment moment)
    {
        moment = moment with { Feet = MathF.Round(moment.Feet, 2) };
        if (seen.Add(moment)) open.Enqueue(moment, -moment.Time);
    }
}
