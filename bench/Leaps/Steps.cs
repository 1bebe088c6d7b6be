namespace Bench;

/// <summary>The last places of something that moves.</summary>
internal struct Steps
{
    private Vector3 before, first, second, third;
    private int known;

    /// <summary>The steps of something that was not there until now.</summary>
    public static Steps Rest => new() { known = 4 };

    public readonly Vector3 Last => third;
    public readonly bool IsAtZero => first == Vector3.Zero && second == Vector3.Zero && third == Vector3.Zero;

    /// <summary>Whether it grew in the step that was looked at last.</summary>
    public readonly bool Grew => second.X > first.X;

    /// <summary>How far it was away for a single frame, out of rest.</summary>
    public readonly float Flicker => known > 3 && before == first && first == third ? Vector3.Distance(first, second) : 0;

    /// <summary>
    /// How far the last but one step differs from both the one before and the one behind it. Whatever moves fast for longer does not leap.
    /// </summary>
    public float Add(Vector3 now)
    {
        Vector3 step = third - second;
        float leap = known < 3 ? 0 : MathF.Min(Vector3.Distance(step, second - first), Vector3.Distance(step, now - third));
        (before, first, second, third) = (first, second, third, now);
        known++;
        return leap;
    }
}
