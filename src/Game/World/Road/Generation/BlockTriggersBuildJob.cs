/*
 * Makes one trigger box a call for each hole in the template, with a copy of the anti-shadow prop
 * inside it when that prop is available.
 */
namespace Game;

/// <summary>Makes the boxes that mark holes.</summary>
public sealed class BlockTriggersBuildJob(BlockPromise promise) : BlockContentJob(promise)
{
    private readonly TemplatePreloader antiShadow = new(1);

    protected override int Count => Template.LevelTriggers.Length;

    protected override void Prepare() => antiShadow.RequestProp(slot: 0, Template.Site, LaneObjectType.Prop_AntiShadow);

    protected override JobStatus Place(int index, JobQueue queue)
    {
        // All holes share slot 0, so one request serves the whole block.
        if (!antiShadow.IsReady(0)) return JobStatus.AsyncLoad;
        LaneTrigger hole = Template.LevelTriggers[index];
        // The position goes through the block, as lane parts do, while the size is used as it
        // stands.
        Node node = new("Hole", Block.LevelTriggersHolder) { LocalPosition = Block.ModifyLaneobjectPosition(hole.center) };
        BoxCollider box = node.Add<BoxCollider>();
        (box.IsTrigger, box.Size) = (true, hole.size);
        LevelTrigger trigger = node.Add<LevelTrigger>();
        trigger.GlobalType = GlobalType.Hole;
        if (Template.Site == Site.MiniScene_FossilMuseum) trigger.effectType = EffectId.Effect_Collide_LiquidSplash_Green;

        Node? shade = antiShadow.CompleteProp(slot: 0, Template.Site, LaneObjectType.Prop_AntiShadow);
        if (shade == null) return JobStatus.Done;
        shade = shade.Copy(node);
        shade.ResetLocalTransform();
        // The reset transform centres the shade on the hole's node, and the scale then stretches
        // it by the box's size.
        shade.LocalScale = hole.size;
        return JobStatus.Done;
    }
}
