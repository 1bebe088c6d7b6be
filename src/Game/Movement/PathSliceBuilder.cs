namespace Game;

/// <summary>Knows which parts of each lane ahead are free.</summary>
public sealed partial class PathSliceBuilder : Component
{
    public static PathSliceBuilder? Instance { get; private set; }

    /// <summary>The road must reach beyond it before the search begins.</summary>
    public float MaxDistanceAfterTarget = 100;

    /// <summary>Infinite while the search is parked.</summary>
    public float DelaySeconds { get; set; } = float.PositiveInfinity;
    /// <summary>No number: the followed node counts.</summary>
    public float FollowTargetZOverride { get; set; } = float.NaN;
    public float LimitNearZ { get; set; }
    public float LimitFarZ => NotYet.Answer(0f);

    public void ResetToNewYHeight(float y) => NotYet.Say();
    public void ResetToNewYHeightAndZPos(float y, float z) => NotYet.Say();
    public void GetRowColFromWorldPos(Vector3 position, out int row, out int col) => (row, col) = NotYet.Answer((0, 1));
    public static Vector3 WorldPositionFromRowCol(int row, int col, float z) => NotYet.Answer<Vector3>(default);

    protected override void OnCreate() => Instance = this;
}
