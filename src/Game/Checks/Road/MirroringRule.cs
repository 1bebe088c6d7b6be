/*
 * Tests each placed object twice, for sideways movement and for a swipe trigger, and reports it
 * when its block lacks the setting that the test asks for.
 */
namespace Game;

/// <summary>Blocks come mirrored. Where the sides matter they say that they must not.</summary>
public sealed class MirroringRule : IContentCheck
{
    public string Code => "C058";

    public void Check(ContentCheck check)
    {
        using CheckedBlocks blocks = new(check);
        foreach (CheckedBlock block in blocks.All)
            foreach ((int i, BlockInfo.LaneObject placed) in block.Template.LaneObjects.Index())
            {
                if (placed.MovementDirection is MovementDirection.Left or MovementDirection.Right
                    && !block.Template.HasObjectFlags(BlockFlags.ContainsSidewaysMoving))
                    check.Error(this, block.Set, block.Object(i), "this moves sideways: the block needs the flag ContainsSidewaysMoving");
                // Trigger gives None for whatever is no trigger, so other objects drop out here.
                // The first test looks at a flag, this one at CanBeMirrored.
                if (blocks.Trigger(block.Template, placed) is GlobalType.WaitForSwipeLeftTrigger or GlobalType.WaitForSwipeRightTrigger
                    && block.Template.CanBeMirrored)
                    check.Error(this, block.Set, block.Object(i), "this prompt names a side: the block needs the flag DisableMirroring");
            }
    }
}
