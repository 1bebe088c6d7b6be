namespace Game;

// The blocks that are planned or standing, and the one in which the player is.
public sealed partial class LevelController
{
    private const float CurrentBlockInterval = 0.25f;
    /// <summary>Blocks whose heights differ by less lie at the same height.</summary>
    private const float SameHeight = 0.01f;

    /// <summary>Every block that is planned or standing, the oldest first.</summary>
    public List<BlockPromise> ActiveBlocks { get; set; } = [];
    public Block? currentBlock { get; set; }
    /// <summary>Seconds until the player's block is looked for again.</summary>
    internal float checkCurrentBlockDelay { get; set; }

    /// <summary>The z at which the planned road ends.</summary>
    public float LastBlockPosZ => ActiveBlocks.FindLast(static block => !block.IsOnSideRoad)?.EndZ ?? 0;
    /// <summary>The z up to which one can run.</summary>
    public float LastActiveBlockPosZ =>
        ActiveBlocks.FindLast(static block => block.Block.Live() is { MyStatus: BlockStatus.Active, AlternativeRoute: false })?.EndZ ?? 0;

    /// <summary>The block at that z of the main road, or with <paramref name="alternativeRoutes"/> of a side road.</summary>
    public Block? GetBlockFromPositionZ(float z, bool alternativeRoutes)
    {
        foreach (BlockPromise promise in ActiveBlocks)
        {
            if (promise.Block.Live() is not { } block || !block.Node.Active) continue;
            if (alternativeRoutes ? !block.AlternativeRoute : block.AlternativeRoute && promise.MyJunction is null) continue;
            float start = block.Node.Position.Z;
            if (start <= z && z < start + promise.Template.Length) return block;
        }
        return null;
    }

    /// <summary>Whether a runner who stops at that z comes to rest at a hole, in whatever lane: he may be led over to it.</summary>
    internal bool EndsAtHole(float z)
    {
        const float edge = 1, wayToRest = 2;
        if (GetBlockFromPositionZ(z, alternativeRoutes: false).Live() is not { } block) return false;
        foreach (LaneTrigger hole in block.MyBlockTemplate.LevelTriggers)
        {
            float middle = block.Node.Position.Z + hole.center.Z, reach = hole.size.Z / 2 + edge;
            if (z + wayToRest > middle - reach && z < middle + reach) return true;
        }
        return false;
    }

    /// <summary>
    /// Whether a runner who stops at that z finds no place for his joy: at a hole, in a tunnel without a road, or where a ride's ramp stands
    /// on his place or before the camera.
    /// </summary>
    internal bool HasNoPlaceForWinner(float z)
    {
        const float before = 4, view = 8;
        if (GetBlockFromPositionZ(z, alternativeRoutes: false).Live() is not { } block) return false;
        if (CurrentGameMode == GameMode.WallRun && block.MyBlockTemplate.IsWallRun) return true;
        float reach = LaneObject.General.stuntVehicleSettings.stuntRampLength + view;
        for (int i = 0; i < block.LaneHolder.ChildCount; i++)
        {
            Node part = block.LaneHolder.Child(i);
            float start = part.Position.Z;
            if (z + before > start && z < start + reach && part.Get<LaneAsset>().Live() is { LaneType: LaneType.Stunt }) return true;
        }
        return EndsAtHole(z);
    }

    public void CheckCurrentBlockChanged()
    {
        float z = MainCharacterController.MyTransform.Position.Z;
        if (GetBlockFromPositionZ(z, alternativeRoutes: false).Live() is not { } block || block == currentBlock
            || RotatingWithJunction) return;
        if (MainCharacterController.stuntLaneMissed)
            ShowStuntJumpTip(GetBlockFromPositionZ(z + block.MyBlockTemplate.Length, alternativeRoutes: false));
        SetCurrentBlock(block);
    }

    /// <summary>
    /// Notes in which block the player is. One who comes out of a way up or down beside its end is put back to its beginning.
    /// </summary>
    internal void SetCurrentBlock(Block block)
    {
        if (currentBlock.Live() is { MyBlockTemplate.BlockType: BlockType.LowLaneEntrance or BlockType.HighLaneEntrance } entrance
            && MathF.Abs(block.Node.Position.Y - CurrentGroundY) > SameHeight)
        {
            Node player = MainCharacterController.MyTransform;
            player.Position = entrance.Node.Position with { X = player.Position.X };
            CurrentGroundY = entrance.Node.Position.Y;
            MainCharacterController.ActiveController.ForceStopAllMovement();
            return;
        }
        currentBlock = block;
        if (block.PlayerVisitedBlock == 0) block.PlayerVisitedBlock = 1;
    }

    /// <summary>Takes a block out of the level. One that is not built yet never will be.</summary>
    internal void RemoveBlock(BlockPromise promise)
    {
        ActiveBlocks.Remove(promise);
        promise.IsDropped = true;
        if (promise.Block.Live() is not { } block) return;
        block.ReturnCollectablesToPool(false);
        block.Node.Active = false;
        block.Node.SetParent(null);
        Tools.Destroy(block.Node);
    }

    private void LookForCurrentBlock()
    {
        checkCurrentBlockDelay -= Time.Delta;
        if (checkCurrentBlockDelay >= 0) return;
        checkCurrentBlockDelay += CurrentBlockInterval;
        CheckCurrentBlockChanged();
    }
}
