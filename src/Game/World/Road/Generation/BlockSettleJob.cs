namespace Game;

/// <summary>Makes the side road that was taken the main one. Without a junction it only clears away what lies behind.</summary>
public sealed class BlockSettleJob(BlockPromise? junction) : JobStep
{
    /// <summary>How far behind the player a block may still stand.</summary>
    private const float KeptBehind = 50;
    private const float LongestRoad = 1000;
    /// <summary>A block that faces the runner's way by more than this belongs to the road that he took.</summary>
    private const float FacesForward = 0.4f;

    private readonly float startPlayerZ = PlayerZ;
    private float minZ = float.PositiveInfinity, maxZ = float.NegativeInfinity;

    private static float PlayerZ => LevelController.instance!.MainCharacterController.MyTransform.Position.Z;

    public override JobStatus Step(JobQueue queue)
    {
        LevelController level = LevelController.instance!;
        if (junction is not null && State == 0)
        {
            level.ResetPowerUpLimits();
            State = 1;
        }
        if (Index >= level.ActiveBlocks.Count)
        {
            if (junction is not null) Finish(level);
            return JobStatus.Done;
        }
        BlockPromise promise = level.ActiveBlocks[Index++];
        if (promise.IsBlockActivated)
        {
            if (junction is null) ClearAway(promise);
            else Settle(level, promise, promise.Block!);
        }
        return JobStatus.CallAgain;
    }

    /// <summary>Takes a block out of the picture; the recycling removes it when its turn comes.</summary>
    public static void RetireBlock(Block block)
    {
        block.ReturnCollectablesToPool(false);
        block.Node.Active = false;
        block.MyStatus = block.MyBlockTemplate.Site == LevelController.instance!.CurrentSite
            ? BlockStatus.ToBePooled : BlockStatus.ToBeDestoyed;
    }

    private static void ClearAway(BlockPromise promise)
    {
        if (promise.MyJunction is null && (promise.IsOnSideRoad || promise.EndZ + KeptBehind < PlayerZ)) RetireBlock(promise.Block!);
    }

    private void Settle(LevelController level, BlockPromise promise, Block block)
    {
        Node node = block.Node;
        bool isTaken = node.Forward.Z > FacesForward;
        if (!block.AlternativeRoute || promise.MyJunctionRoot != junction || !isTaken && !block.MyBlockTemplate.TransitionBlock)
        {
            RetireBlock(block);
            return;
        }
        node.LocalPosition = node.LocalPosition with { X = isTaken ? 0 : level.JunctionRotator.LocalPosition.X };
        if (isTaken)
        {
            node.LocalRotation = Quaternion.Identity;
            // Else the block would go away as soon as the player has passed the next junction.
            promise.MyJunctionRoot = null;
        }
        block.SetAsDefaultRoute();
        promise.Position = node.Position;
        minZ = MathF.Min(minZ, promise.Position.Z);
        maxZ = MathF.Max(maxZ, promise.EndZ);
    }

    private void Finish(LevelController level)
    {
        level.RotatingWithJunction = false;
        MainCharacterController player = level.MainCharacterController;
        player.ActiveController.CollidedOnThisFrame = player.BasicRunner.CollidedOnThisFrame = 0;
        float moved = PlayerZ - startPlayerZ;
        float length = Math.Clamp(maxZ - minZ, 0, LongestRoad);
        level.SetSiteDistanceTimer(level.CurrentSite, moved + length);
        level.BlockGenerationOnHoldUntil = float.NegativeInfinity;
        level.ResetCheckPosDistanceCounter(length - moved);
        level.JunctionRotator.Position = Vector3.Zero;
        level.JunctionRotator.Rotation = Quaternion.Identity;
        level.CheckEnergyCheckpointMissed();
    }
}
