namespace Game;

/// <summary>Knows which parts of each lane ahead are free, at five heights.</summary>
public sealed partial class PathSliceBuilder : Component
{
    public const int CountRows = 5;
    public const int CountCols = 3;

    public static PathSliceBuilder? Instance { get; private set; }

    public bool PrintDebugs;
    /// <summary>The road must reach beyond it before the search begins.</summary>
    public float MaxDistanceAfterTarget = 100;
    /// <summary>How far one step of the search looks.</summary>
    public float RayDistance = 50;
    /// <summary>Gaps between obstacles up to this length count as blocked.</summary>
    public float MinSpaceForGoodSlice;
    /// <summary>The three lanes of the lowest row, then those of the next.</summary>
    public LaneInfo[] LaneInfos = new LaneInfo[CountRows * CountCols];

    /// <summary>By row, the lowest first, and lane, the left one first.</summary>
    public LaneSlices[,] MyLaneSlices { get; } = new LaneSlices[CountRows, CountCols];
    /// <summary>Infinite while the search is parked.</summary>
    public float DelaySeconds { get; set; } = float.PositiveInfinity;
    /// <summary>No number: the followed node counts.</summary>
    public float FollowTargetZOverride { get; set; } = float.NaN;
    internal Node? FollowTargetZ { get; set; }
    public float LimitNearZ { get; set; }
    public float LimitFarZ => NotYet.Answer(0f);

    /// <summary>The ground on which the search stands.</summary>
    internal float YOffset { get; set; }
    // The cell whose turn it is.
    internal int BuildRow { get; set; }
    internal int BuildCol { get; set; }
    /// <summary>Seconds not yet spent on steps.</summary>
    internal float StepTimeAccumulator { get; set; }
    /// <summary>A ray was cast since the last reset; before that the first cell waits for road.</summary>
    internal bool SweepStarted { get; set; }

    public void ResetToNewYHeight(float y) => NotYet.Say();
    public void ResetToNewYHeightAndZPos(float y, float z) => NotYet.Say();
    public void GetRowColFromWorldPos(Vector3 position, out int row, out int col) => (row, col) = NotYet.Answer((0, 1));
    public static Vector3 WorldPositionFromRowCol(int row, int col, float z) => NotYet.Answer<Vector3>(default);

    protected override void OnCreate() => Instance = this;
}
