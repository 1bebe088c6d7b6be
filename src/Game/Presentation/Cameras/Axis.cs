namespace Game;

/// <summary>How a follower keeps one coordinate of its target.</summary>
public partial struct Axis
{
    public FollowStyle AxisStyle;
    public FollowInterval AxisInterval;
    public OffsetMode Offset;
    public float OffsetValue;
    /// <summary>The same for the direction in which the follower looks.</summary>
    public float CenterOffsetValue;
    /// <summary>Units a second.</summary>
    public float Smoothening;

    /// <summary>Where the follower stands.</summary>
    public float CurrentValue { get; set; }
    /// <summary>How far it stood from its target when that was set.</summary>
    public float InitOffsetValue { get; set; }
    public float LastUpdateTime { get; set; }
}
