namespace Game;

public abstract partial class MovementController
{
    /// <summary>
    /// What a trigger does in this way of moving, once, where the character enters it. False when nothing else may come of the hit.
    /// </summary>
    private protected virtual bool HandleTrigger(LevelTrigger trigger, BoxCollider box) => true;

    private protected static Block BlockOf(LevelTrigger trigger) => trigger.Node.GetAbove<Block>()!;

    /// <summary>A junction with two ways may lead to two sites.</summary>
    private protected static Site TargetOf(LevelTrigger trigger, Block block)
    {
        BlockTemplate template = block.MyBlockTemplate;
        return template.BlockType == BlockType.Junction_LeftAndRight && trigger.GlobalType == GlobalType.Junction_Right
            ? template.TargetSite2 : template.TargetSite;
    }

    /// <summary>The way from the character to the trigger's far side.</summary>
    private protected float DistanceToEnd(BoxCollider box) =>
        box.Center.Z + box.Size.Z / 2 + box.Node.Position.Z - MyTransform.Position.Z;
}
