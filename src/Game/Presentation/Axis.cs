namespace Game;

/// <summary>How a follower keeps one coordinate of its target.</summary>
public partial struct Axis
{
        public FollowStyle AxisStyle;
        public FollowInterval AxisInterval;
        public OffsetMode Offset;
        public float CurrentValue;
        public float OffsetValue;
        public float InitOffsetValue;
        public float CenterOffsetValue;
        /// <summary>Units a second.</summary>
        public float Smoothening;
        [NotStored] public float LastUpdateTime;
}
