/*
 * Copies the level's block prefab for a promise, links the two, and settles whether the block is
 * mirrored before its data is set; a dropped promise gets no block.
 */
namespace Game;

/// <summary>Makes the empty block of a promise.</summary>
public sealed class BlockInstantiateJob(BlockPromise promise, bool alternativeRoute) : JobStep
{
    public override JobStatus Step(JobQueue queue)
    {
        BlockTemplate template = promise.Template;
        if (GameLog.IsLevelOn(GameLogLevel.DLevel3)) GameLog.Write(this, GameLogLevel.DLevel3, "instantiateBlock " + template.BlockType);
        LevelController level = LevelController.instance!;
        if (promise.IsDropped) return JobStatus.Done;
        Block block = level.BlockPrefab.Copy(level.Level).Get<Block>()!;
        promise.Block = block;
        block.AlternativeRoute = alternativeRoute;
        if (template.CanBeMirrored && !LaneObject.General.IsFlagEnabled(GeneralConfigFlags.DisableMirroredBlocks))
        {
            // The flag lives on the template, so its blocks alternate: from false, the first is
            // mirrored, the second not.
            template.Mirrored = !template.Mirrored;
            if (template.Mirrored) block.LaneObjectPosMult = -1;
        }
        block.SetData(promise);
        block.ReturnFromPool(promise);
        return JobStatus.Done;
    }
}
