/*
 * Places one prop a call from templates requested in Prepare. A prop is merged into the block's
 * meshes where the job and the prop allow it, and otherwise copied as a node.
 */
namespace Game;

/// <summary>Places what stands beside the road.</summary>
public sealed class BlockPropsBuildJob(BlockPromise promise, bool forceInstantiate) : BlockContentJob(promise, forceInstantiate)
{
    private readonly TemplatePreloader props = new(promise.Template.Props.Length);

    protected override int Count => Template.Props.Length;

    protected override void Prepare()
    {
        // Clears props from an earlier build, which would otherwise stand twice.
        Tools.destroyChildren(Block.PropsHolder);
        for (int i = 0; i < Count; i++) props.RequestProp(i, Template.Site, Template.Props[i].PropType);
    }

    protected override JobStatus Place(int index, JobQueue queue)
    {
        if (!props.IsReady(index)) return JobStatus.AsyncLoad;
        ref readonly BlockInfo.Prop placement = ref Template.Props[index];
        Node? template = props.CompleteProp(index, Template.Site, placement.PropType);
        if (template == null) return JobStatus.Done;
        Prop kind = template.Get<Prop>()!;
        Quaternion rotation = MathX.FromEuler(placement.LocalRotation);
        // AddMesh comes last because it does the work: if it answers false, the prop is copied
        // below instead.
        if (Merges && kind.CanSkipInstantiate && Block.AddMesh(template, placement.LocalPosition, rotation, placement.LocalScale))
        {
            if (!placement.DisableShadow) Block.AddShadow(kind.Shadow, template, placement.LocalPosition, rotation, placement.LocalScale);
            return JobStatus.Done;
        }
        Node prop = template.Copy(Block.PropsHolder);
        (prop.LocalPosition, prop.LocalRotation, prop.LocalScale) = (placement.LocalPosition, rotation, placement.LocalScale);
        // Only a copied prop is initialized; a merged one has no node of its own.
        prop.Get<Prop>()!.Init(placement);
        return JobStatus.Done;
    }
}
