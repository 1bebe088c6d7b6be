namespace Game;

/// <summary>Leads the road into another site.</summary>
public sealed class SiteChangeJob : JobStep
{
    private enum Stage : byte { Begin, Remove, Enter }

    private readonly Site site;
    private readonly bool endOfRoad;
    private readonly float heightChange;
    private readonly BlockType exitingBlockType;
    private readonly PredefinedBlocksUse predefinedUse;
    /// <summary>The block on which the player leaves the site, which stays below his feet.</summary>
    private BlockPromise? keepBlock;
    private float removedLength;

    public SiteChangeJob(Site site, bool endOfRoad, float heightChange, BlockType exitingBlockType)
    {
        (this.site, this.endOfRoad, this.heightChange, this.exitingBlockType) = (site, endOfRoad, heightChange, exitingBlockType);
        ChangeSiteOngoing = true;
        ChangeSiteOngoingCount++;
        predefinedUse = LevelController.instance!.UsingPredefinedBlocks(site);
    }

    /// <summary>How many changes are not over yet.</summary>
    public static int ChangeSiteOngoingCount { get; internal set; }
    public bool ChangeSiteOngoing { get; private set; }
    /// <summary>Whether the grid of free lanes knows the new height.</summary>
    public bool SliceBuilderResetDone { get; set; }
    /// <summary>Whether the new site's first block comes before whatever else is queued.</summary>
    public bool insertAfterCurrent { get; set; }

    /// <summary>At a plain end of the road the new site has begun already, when the way into it was queued.</summary>
    private bool BeginsAnew => !endOfRoad || exitingBlockType == BlockType.TeleportTransition;

    public override JobStatus Step(JobQueue queue)
    {
        LevelController level = LevelController.instance!;
        switch ((Stage)State)
        {
            case Stage.Begin:
                float playerZ = level.MainCharacterController.MyTransform.Position.Z;
                keepBlock = level.ActiveBlocks.FindLast(block => block.Position.Z <= playerZ
                    && (block.Template.EndOfRoad || block.Block != null && block.Template.TransitionBlock));
                if (!BeginsAnew) break;
                Index = (short)(level.ActiveBlocks.Count - 1);
                State = (byte)Stage.Remove;
                return JobStatus.CallAgain;
            case Stage.Remove:
                // The first block stays, so that there is ground behind the player.
                if (Index > 0 && Index < level.ActiveBlocks.Count) RemoveIfForeign(level, level.ActiveBlocks[Index]);
                if (--Index >= 0) return JobStatus.CallAgain;
                level.speedUpDistanceCounter -= (int)removedLength;
                State = (byte)Stage.Enter;
                return JobStatus.CallAgain;
            default:
                if (ResLoad.instance!.SiteTemplates[(int)site].Live() is { } template) level.ChangeCurrentSiteTemplate(template);
                break;
        }
        Finish(level, queue);
        return JobStatus.Done;
    }

    private void RemoveIfForeign(LevelController level, BlockPromise promise)
    {
        if (promise == keepBlock || promise.Block != null && promise.Template.Site == site) return;
        if (promise.MyJunctionRoot is null && (keepBlock is null || promise.Position.Z > keepBlock.Position.Z))
            removedLength += promise.Template.Length;
        level.RemoveBlock(promise);
    }

    private void Finish(LevelController level, JobQueue queue)
    {
        bool restarts = BeginsAnew && !level.RunEnding;
        if (restarts) RestartRoad(level, queue);
        if (!SliceBuilderResetDone)
        {
            SliceBuilderResetDone = true;
            PathSliceBuilder.Instance.Live()?.ResetToNewYHeight(LevelController.GetGroundYPos());
        }
        if (restarts) level.ResetPowerUpLimits();
        if (BeginsAnew) level.CheckEnergyCheckpointMissed();
        ChangeSiteOngoing = false;
        ChangeSiteOngoingCount--;
    }

    private void RestartRoad(LevelController level, JobQueue queue)
    {
        if (level.ActiveBlocks.FindLast(static block => !block.IsOnSideRoad) is { } last)
        {
            level.zPosForNextBlock = last.EndZ;
            level.zPosFarActivated = level.LastActiveBlockPosZ;
        }
        level.BlockGenYPosition = LevelController.GetGroundYPos();
        float length = 0;
        if (predefinedUse != PredefinedBlocksUse.Yes)
            length = StartingBlockQueuer.QueueStartingBlock(queue, RandomIndex, insertAfterCurrent, level.CurrentSiteTemplate!, index: 0,
                MovementDirection.Forward, junctionRoot: null, criticalOrder: false)?.GetLength() ?? 0;
        level.ResetCheckPosDistanceCounter(length);
        level.SetSiteDistanceTimer(site, length);
        level.BlockGenerationOnHoldUntil = float.NegativeInfinity;
        // Who comes down from above looks at the next rows before they could be merged.
        if (heightChange < -0.1f) level.forceInstantiateLanePieces = 2;
    }
}
