namespace Game;

/// <summary>Sets the grid of free lanes to a restarted road.</summary>
public sealed class PathSliceResetJob(float followTargetZOverride) : JobStep
{
    /// <summary>Cleared by whoever restarts the road.</summary>
    public static bool Done { get; set; }

    public override JobStatus Step(JobQueue queue)
    {
        if (PathSliceBuilder.Instance.Live() is { } builder)
        {
            builder.ResetToNewYHeightAndZPos(LevelController.instance!.SiteTemplateForFog!.startingHeight * LevelController.LayerHeight, 0);
            builder.Enabled = true;
            builder.DelaySeconds = float.PositiveInfinity;
            LevelController.instance.CheckEnablePathSliceBuilder();
            builder.FollowTargetZOverride = followTargetZOverride;
        }
        Done = true;
        return JobStatus.Done;
    }
}
