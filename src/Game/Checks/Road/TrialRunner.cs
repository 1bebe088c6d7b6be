namespace Game;

/// <summary>A runner reduced to a point, at one speed on one road. His moves take as long as those of the game.</summary>
internal struct TrialRunner(Road road, float speed, float laneWidth)
{
    /// <summary>Seconds between two looks at what the runner touches.</summary>
    private const float Tick = 0.01f;
    private const float ChangeTime = 0.45f, Turn = 0.25f, AirTime = 0.6f, JumpTime = 0.5f, Fall = 10, TakeOff = 0.2f, Arc = 7.6f;

    public float X { get; set; }
    public float Z { get; set; }
    public float Feet { get; set; }
    /// <summary>What has stopped the runner.</summary>
    public RoadBox? Stopped { get; private set; }

    /// <summary>Whether the runner stands on level ground, from where any move may begin.</summary>
    public readonly bool CanMove => MathF.Abs(road.Floor(X, Z, Feet, out bool isRamp) - Feet) <= 0.01f && !isRamp;

    /// <param name="seconds">Until the next move. A jump says itself how long it takes.</param>
    public bool Do(TrialMove move, ref float seconds) => move switch
    {
        TrialMove.Jump => Jump(out seconds),
        TrialMove.Left => ChangeLane(-1),
        TrialMove.Right => ChangeLane(1),
        _ => Run(seconds, move == TrialMove.Slide),
    };

    public bool Run(float seconds, bool isSliding = false)
    {
        for (int left = (int)MathF.Round(seconds / Tick); left > 0; left--)
        {
            Z += speed * Tick;
            Settle();
            if (!Passes(isSliding)) return false;
        }
        return true;
    }

    public bool ChangeLane(int direction)
    {
        float from = X;
        for (int tick = 1; tick <= (int)MathF.Round(ChangeTime / Tick); tick++)
        {
            float t = Math.Min(1, tick * Tick / Turn);
            X = from + direction * laneWidth * t * t * (3 - 2 * t);
            Z += speed * Tick;
            Settle();
            if (!Passes(isSliding: false)) return false;
        }
        return true;
    }

    /// <summary>The jump ends when the runner is down and may move again.</summary>
    public bool Jump(out float seconds)
    {
        float from = Feet;
        bool isDown = false;
        int tick = 0;
        for (seconds = 0; !isDown || seconds < JumpTime - Tick / 2; seconds = tick * Tick)
        {
            float p = ++tick * Tick / AirTime;
            Z += speed * Tick;
            if (isDown) Settle();
            else
            {
                float height = p < 1 ? from + TakeOff + Arc * p * (1 - p) : Feet - Fall * Tick, floor = road.Floor(X, Z, Feet, out _);
                isDown = height <= floor && height < Feet;
                Feet = isDown ? floor : height;
            }
            if (!Passes(isSliding: false)) return false;
        }
        return true;
    }

    /// <summary>Lets the runner run off an edge, and on where he comes down.</summary>
    public bool Drop(float height)
    {
        Feet += height;
        return Run(AirTime);
    }

    private void Settle()
    {
        float floor = road.Floor(X, Z, Feet, out _);
        Feet = floor >= Feet ? floor : Math.Max(floor, Feet - Fall * Tick);
    }

    private bool Passes(bool isSliding) => (Stopped = road.Hit(X, Z, Feet, isSliding)) is null;
}
