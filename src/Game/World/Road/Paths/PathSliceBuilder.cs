namespace Game;

/// <summary>Knows which parts of each lane ahead are free, at five heights. It looks ahead a ray at a time, a few a frame.</summary>
public sealed partial class PathSliceBuilder : Component
{
    public const int CountRows = 5;
    public const int CountCols = 3;
    private const float LongestStepPeriod = 1 / 30f;
    /// <summary>Blocks appear so far before the end of the road; the search stays behind them.</summary>
    private const float UnsettledRoad = 40;

    private static readonly Color FreeColor = new(0.3f, 1, 0.4f);

    public static PathSliceBuilder? Instance { get; private set; }

    public bool PrintDebugs;
    /// <summary>The z beyond which the road must reach before the search begins.</summary>
    public float MaxDistanceAfterTarget = 100;
    /// <summary>How far one step of the search looks.</summary>
    public float RayDistance = 50;
    /// <summary>Gaps between obstacles up to this length count as blocked.</summary>
    public float MinSpaceForGoodSlice;
    /// <summary>The three lanes of the lowest row, then those of the next.</summary>
    public LaneInfo[] LaneInfos = new LaneInfo[CountRows * CountCols];

    /// <summary>The stretches of each lane, by row, the lowest first, and by lane, the left one first.</summary>
    public LaneSlices[,] MyLaneSlices { get; } = new LaneSlices[CountRows, CountCols];
    /// <summary>Seconds until the search goes on; infinite while it is parked.</summary>
    public float DelaySeconds { get; set; } = float.PositiveInfinity;
    /// <summary>A z that counts in place of the followed node's; not a number for none.</summary>
    public float FollowTargetZOverride { get; set; } = float.NaN;
    internal Node? FollowTargetZ { get; set; }
    /// <summary>Stretches that end before this z are forgotten.</summary>
    public float LimitNearZ { get; set; }
    public float LimitFarZ => LevelController.instance!.zPosFarActivated - UnsettledRoad;

    /// <summary>The ground on which the search stands.</summary>
    internal float YOffset { get; set; }
    // The cell whose turn it is.
    internal int BuildRow { get; set; }
    internal int BuildCol { get; set; }
    /// <summary>Seconds not yet spent on steps.</summary>
    internal float StepTimeAccumulator { get; set; }
    /// <summary>Whether a ray was cast since the last reset; before that the first cell waits for road.</summary>
    internal bool SweepStarted { get; set; }

    protected override void OnCreate() => Instance = this;

    protected override void OnStart()
    {
        FollowTargetZ = LevelController.instance!.MainCamera!;
        LimitNearZ = FollowTargetZ.Position.Z;
        ResetToNewYHeight(LevelController.GetGroundYPos());
    }

    protected override void OnFrame()
    {
        if (DelaySeconds > 0)
        {
            DelaySeconds -= Time.Delta;
            return;
        }
        StepTimeAccumulator += Time.Delta;
        float period = LongestStepPeriod / SpeedUp();
        while (StepTimeAccumulator >= period)
        {
            StepTimeAccumulator -= period;
            SweepStarted |= BuildCellStep(BuildRow, BuildCol);
            if (SweepStarted) Advance();
        }
    }

    /// <summary>Shows where each lane is free.</summary>
    protected override void OnOverlay()
    {
        Overlay.Color = FreeColor;
        for (int i = 0; i < LaneInfos.Length; i++)
        {
            ref readonly LaneSlices cell = ref MyLaneSlices[i / CountCols, i % CountCols];
            for (int k = 0; k < cell.CountSlices; k++)
            {
                ref readonly PathSlice slice = ref cell.Slices[(cell.OldestSliceIndex() + k) % LaneSlices.MaxSlices];
                if (slice.MyFieldType != FieldType.Good) continue;
                Vector3 middle = new(LaneInfos[i].Offset.X, LaneInfos[i].Offset.Y + YOffset, slice.StartZ + slice.Distance / 2);
                Overlay.WireBox(middle, new Vector3(0.55f, 0.1f, slice.Distance - 0.1f));
            }
        }
    }

    /// <summary>Who runs faster needs to know more of the road.</summary>
    private static float SpeedUp()
    {
        float speed = LevelController.instance!.MainCharacterController.ActiveController.SpeedModifiedMult;
        return float.IsFinite(speed) ? MathF.Max(speed, 1) : 1;
    }

    /// <summary>Goes on to the next cell: lane by lane, each from the bottom up.</summary>
    private void Advance()
    {
        if (++BuildRow < CountRows) return;
        BuildRow = 0;
        if (++BuildCol < CountCols) return;
        BuildCol = 0;
        LimitNearZ = float.IsNaN(FollowTargetZOverride) ? FollowTargetZ!.Position.Z : FollowTargetZOverride;
    }
}
