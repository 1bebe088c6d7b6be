namespace Game;

// Junctions and other ways out: until the player has chosen, nobody knows where the road goes on.
public sealed partial class LevelController
{
    /// <summary>No road is built until the player is beyond this z.</summary>
    public float BlockGenerationOnHoldUntil { get; set; } = float.NegativeInfinity;
    public bool RotatingWithJunction { get; set; }
    /// <summary>The site into which the player may turn at the hold. Nothing reads it yet.</summary>
    public Site nextOptionalSiteEntrance { get; set; }

    private bool IsOnHold => BlockGenerationOnHoldUntil != float.NegativeInfinity;

    /// <summary>Whether the road ends for now, and all of it stands.</summary>
    public static bool WaitingToEnterJunction => instance!.IsOnHold && instance.AllBlocksActivated;
    public static bool WaitingToEnterJunctionNoActiveCheck => instance!.IsOnHold;

    public bool AllBlocksActivated
    {
        get
        {
            for (int i = ActiveBlocks.Count - 1; i >= 0; i--)
                if (ActiveBlocks[i] is not { IsBlockActivated: true, Block: var block } || block!.CombineOngoing) return false;
            return true;
        }
    }

    /// <summary>The player has run into a side road: it is turned until it lies ahead of him.</summary>
    public void JunctionEntered(GlobalType trigger, BlockPromise junction, Site targetSite)
    {
        if (trigger is not (GlobalType.Junction_Right or GlobalType.Junction_Left) || RotatingWithJunction) return;
        MovementController runner = MainCharacterController.ActiveController;
        runner.ForceStopAllMovement();
        runner.CancelJump(LaneObject.General.MovementTransitionDuration, backToRunning: false);
        RotatingWithJunction = true;
        BlockGenerationOnHoldUntil = float.PositiveInfinity;
        MyJobQueue.AddJob(new JunctionTurnJob(trigger, junction, targetSite).WithRandomIndex((byte)RandomStream.BasicRunnerController),
            afterCurrent: false);
        GameStateFlags.AddRunStatistic(StatId.JunctionsTaken, 1);
        if (!FirstPersonSkill.FirstPersonActive) runner.AdjustCameraToLane(GetClosestLane(runner.MyTransform.Position.X));
        ExitingBlockBecauseOfTransition(junction.Block);
    }

    /// <summary>The player leaves by another road: what he did not collect on the block he will not see again.</summary>
    public void ExitingBlockBecauseOfTransition(Block? block)
    {
        if (block == null || block == currentBlock) return;
        SetCurrentBlock(block);
        block.ReturnCollectablesToPool(true);
        block.PlayerVisitedBlock = 2;
    }

    /// <summary>Ends a hold that the player has gone past: the road goes on ahead, and the side roads go away.</summary>
    private void ReleasePassedHold()
    {
        if (!IsOnHold || CurrentGameMode == GameMode.SuperHero
            || MainCharacterController.MyTransform.Position.Z <= BlockGenerationOnHoldUntil) return;
        BlockGenerationOnHoldUntil = float.NegativeInfinity;
        MyJobQueue.AddJob(new BlockSettleJob(null), afterCurrent: false);
    }
}
