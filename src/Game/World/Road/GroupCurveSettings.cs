namespace Game;

/// <summary>The path that the children of a group follow.</summary>
public struct GroupCurveSettings()
{
    public GroupCurveType groupCurve;
    public float ChildSpacing;
    public Curve curve = new();

    /// <summary>Where a child stands on the way that its group draws; faster road stretches it.</summary>
    public readonly Vector3 GetChildOffset(int childIndex, float speedLevel)
    {
        GeneralConfigsAsset general = LaneObject.General;
        BasicRunnerSettings runner = general.BasicRunnerSettings;
        Vector3 offset = new(0, 0, ChildSpacing * childIndex);
        if (general.IsFlagEnabled(GeneralConfigFlags.CollectableCurvesScaleWithSpeed))
            offset.Z *= (runner.MaxMovementSpeed / runner.MovementSpeed - 1) / general.SpeedIncreaseSteps * speedLevel + 1;
        float value = curve.At(childIndex);
        switch (groupCurve)
        {
            case GroupCurveType.LeftOneLane or GroupCurveType.LeftTwoLanes: offset.X = -value * general.LaneWidth; break;
            case GroupCurveType.RightOneLane or GroupCurveType.RightTwoLanes: offset.X = value * general.LaneWidth; break;
            default: offset.Y = value * runner.JumpHeight; break;
        }
        return offset;
    }
}
