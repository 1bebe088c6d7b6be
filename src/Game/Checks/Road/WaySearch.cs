namespace Game;

/// <summary>Looks for a way through a block that leaves the player time: each move must also work a little later.</summary>
internal sealed class WaySearch(Road road, float laneWidth, float speed, float length, int lateSteps)
{
    /// <summary>Seconds between two moments at which a move may begin.</summary>
    private const float Step = 0.05f;

    /// <summary>All moves, with the seconds until the next one. A slide may be broken off.</summary>
    private static readonly (TrialMove Move, float Seconds)[] Moves =
    [
        (TrialMove.Jump, 0), (TrialMove.Left, 0.45f), (TrialMove.Right, 0.45f),
        .. Enumerable.Range(0, 7).Select(static i => (TrialMove.Slide, 0.4f + i * Step)),
    ];

    private readonly record struct Moment(int Time, int Lane, float Feet);

    /// <summary>Every moment that was reached, and how.</summary>
    private readonly Dictionary<Moment, (Moment From, TrialMove Move, int Moves)> reached = [];
    private readonly PriorityQueue<Moment, (int Moves, int Time)> open = new();
    private float lead;

    /// <summary>The farthest place that was reached, and what stands there.</summary>
    public (float Z, RoadBox Wall) Farthest { get; private set; } = (float.MinValue, default);

    /// <summary>The moves of the way that was found, and where each of them begins.</summary>
    public List<(float Z, TrialMove Move)> Way { get; } = [];

    /// <param name="before">How far before the block the runner comes running.</param>
    /// <param name="after">
    /// How far before the end the runner is done with the block and runs straight on: the next block asks for its first move as if he
    /// came from an empty road.
    /// </param>
    public bool Find(int lane, float before, float? after = null)
    {
        lead = before;
        Moment start = new(0, lane, 0);
        reached[start] = default;
        open.Enqueue(start, default);
        while (open.TryDequeue(out Moment now, out _))
        {
            float left = length - At(now).Z;
            // Whoever runs on straight comes past one of these moments; who comes later still had something to do.
            if (after is null ? left > 0 : left > after + speed * Step) Follow(now);
            else if (after is null || left >= after && RunsOn(now, left))
            {
                Trace(now, start);
                return true;
            }
        }
        return false;
    }

    private bool RunsOn(Moment now, float left)
    {
        TrialRunner runner = At(now);
        if (!runner.CanMove) return false;
        if (runner.Run(left / speed)) return true;
        Note(runner);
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
        if (runner.Run(Step)) Add(new Moment(now.Time + 1, now.Lane, runner.Feet), now, TrialMove.Run);
        else Note(runner);
        if (!canMove) return;
        foreach ((TrialMove move, float seconds) in Moves)
        {
            int lane = now.Lane + (move == TrialMove.Left ? -1 : move == TrialMove.Right ? 1 : 0);
            if (Math.Abs(lane) <= 1) Try(now, lane, move, seconds);
        }
    }

    private void Try(Moment now, int lane, TrialMove move, float seconds)
    {
        Moment after = default;
        for (int late = 0; late <= lateSteps; late++)
        {
            TrialRunner runner = At(now);
            float taken = seconds;
            if (!runner.Run(late * Step) || !runner.Do(move, ref taken))
            {
                Note(runner);
                return;
            }
            after = new Moment(now.Time + late + (int)MathF.Ceiling(taken / Step - 0.001f), lane, runner.Feet);
        }
        Add(after, now, move);
    }

    private void Note(in TrialRunner stopped)
    {
        if (stopped.Z > Farthest.Z) Farthest = (stopped.Z, stopped.Stopped!.Value);
    }

    /// <summary>Few moves go first, and with equally many the farthest moment: so a player would run.</summary>
    private void Add(Moment moment, Moment from, TrialMove move)
    {
        moment = moment with { Feet = MathF.Round(moment.Feet, 2) };
        int moves = reached[from].Moves + (move == TrialMove.Run ? 0 : 1);
        if (reached.TryGetValue(moment, out (Moment, TrialMove, int Moves) known) && known.Moves <= moves) return;
        reached[moment] = (from, move, moves);
        open.Enqueue(moment, (moves, -moment.Time));
    }

    private void Trace(Moment end, Moment start)
    {
        for (Moment now = end; now != start; now = reached[now].From)
            if (reached[now] is { Move: not TrialMove.Run } step) Way.Insert(0, (At(step.From).Z, step.Move));
    }
}
