namespace Game;

/// <summary>Removes the blocks behind the player, or by force all that stand; one a call.</summary>
public sealed class BlockWindowAdvancer(bool force) : JobStep
{
    /// <summary>How far the player must have left a block behind.</summary>
    private const float MinDistanceBackwards = 50;

    public const byte Idle = 0, Queued = 1;

    /// <summary>Whether there is a block to remove.</summary>
    public static bool FirstBlockPassed => LevelController.instance.Live() is { ActiveBlocks: [{ IsBlockActivated: true } first, ..] } level
        && level.MainCharacterController.Live() is { } player && player.MyTransform.Position.Z > first.EndZ + MinDistanceBackwards;

    public override JobStatus Step(JobQueue queue)
    {
        LevelController level = LevelController.instance!;
        if (level.CurrentSiteTemplate != null && level.MainCharacterController != null
            && (force ? level.ActiveBlocks is [{ IsBlockActivated: true }, ..] : FirstBlockPassed))
        {
            level.RemoveBlock(level.ActiveBlocks[0]);
            if (level.ActiveBlocks.Count > 0) return JobStatus.CallAgain;
        }
        State = Idle;
        return JobStatus.Done;
    }
}
