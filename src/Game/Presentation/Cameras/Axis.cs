namespace Game;

/// <summary>How a follower keeps one coordinate of its target.</summary>
public struct Axis
{
    /// <summary>Smaller differences don't count.</summary>
    private const float Tolerance = 0.001f;

    public FollowStyle AxisStyle;
    public FollowInterval AxisInterval;
    public OffsetMode Offset;
    public float OffsetValue;
    /// <summary>The offset of the direction in which the follower looks.</summary>
    public float CenterOffsetValue;
    /// <summary>The speed of a smooth follower, in units a second.</summary>
    public float Smoothening;

    private float targetValue;

    /// <summary>Where the follower stands.</summary>
    public float CurrentValue { get; set; }
    /// <summary>How far the follower stood from its target when that was set.</summary>
    public float InitOffsetValue { get; set; }
    /// <summary>Has no effect.</summary>
    public float LastUpdateTime { get; set; }

    /// <summary>Where the follower wants to stand. It is written without the offset and read with it.</summary>
    public float TargetValue
    {
        readonly get => Offset switch
        {
            OffsetMode.Automatic => targetValue + InitOffsetValue,
            OffsetMode.Fixed => targetValue + OffsetValue,
            OffsetMode.Centered => Side * OffsetValue,
            _ => targetValue,
        };
        set => targetValue = value;
    }

    /// <summary>How far the follower looks aside.</summary>
    public readonly float CenterValue => Offset switch
    {
        OffsetMode.Fixed => CenterOffsetValue,
        OffsetMode.Centered => Side * CenterOffsetValue,
        _ => 0,
    };

    /// <summary>On which side of 0 the target is.</summary>
    private readonly float Side => MathF.Abs(targetValue) < Tolerance ? 0 : MathF.Sign(targetValue);

    internal void Begin(float own, float target)
    {
        CurrentValue = own;
        targetValue = target;
        InitOffsetValue = own - target;
        LastUpdateTime = (float)Time.Now;
    }

    /// <summary>Does nothing to an axis that waits for no trigger.</summary>
    internal void Trigger(float value, bool immediate)
    {
        if (AxisInterval != FollowInterval.Triggered) return;
        targetValue = value;
        if (immediate) CurrentValue = TargetValue;
    }

    internal void Follow(float target)
    {
        if (AxisInterval == FollowInterval.Automatic && MathF.Abs(TargetValue - target) > Tolerance) targetValue = target;
        CurrentValue = AxisStyle switch
        {
            FollowStyle.Smooth => MathX.MoveTowards(CurrentValue, TargetValue, Smoothening * Time.Delta),
            FollowStyle.Instant => TargetValue,
            _ => CurrentValue,
        };
        LastUpdateTime = (float)Time.Now;
    }
}
