namespace Engine;

/// <summary>One wave with what happens to it, over the seconds since it began.</summary>
internal sealed record SoundLayer
{
    public required SoundWave Wave { get; init; }

    /// <summary>Seconds before it begins.</summary>
    public float At { get; init; }

    /// <summary>In hertz; within a note in multiples of the note's.</summary>
    public Curve Pitch { get; init; } = Constant(1);
    public Curve Gain { get; init; } = Constant(1);

    /// <summary>Only what lies around this frequency is heard.</summary>
    public Curve? Band { get; init; }

    /// <summary>Only what lies below this frequency is heard.</summary>
    public Curve? Cut { get; init; }

    /// <summary>How sharply the two above choose.</summary>
    public float Q { get; init; } = 1;

    /// <summary>Seconds that it takes to die away when its note ends.</summary>
    public float Release { get; init; } = 0.05f;

    /// <summary>When it has fallen silent for good; endless for one that goes on.</summary>
    public float End => Gain.Keys is [.., { Value: 0 } last] ? last.Time : float.PositiveInfinity;

    public static Curve Constant(float value) => new(new CurveKey(0, value, 0, 0));
}
