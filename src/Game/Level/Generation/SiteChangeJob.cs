namespace Game;

/// <summary>Leads the road into another site.</summary>
public sealed partial class SiteChangeJob : JobStep
{
    public SiteChangeJob(Site site, bool endOfRoad, float heightChange, BlockType exitingBlockType) { }

    /// <summary>How many changes are not over yet.</summary>
    public static int ChangeSiteOngoingCount { get; private set; }

    public bool ChangeSiteOngoing { get; private set; }
    /// <summary>The grid of free lanes knows the new height.</summary>
    public bool SliceBuilderResetDone { get; set; }
    /// <summary>The new site's first block comes before whatever else is queued.</summary>
    public bool insertAfterCurrent { get; set; }

    public override JobStatus Step(JobQueue queue) => NotYet.Answer(JobStatus.Done);
}
