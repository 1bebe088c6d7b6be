namespace Varnel.Base;

/// <summary>Gives a material its texture once that is loaded. A missing one leaves the place empty.</summary>
public sealed class ApplyTextureJob(BundleLoadRequest asyncLoad, Material? targetMaterial, int textureNameId, Node? enableGameObject)
    : JobStep
{
    public BundleLoadRequest asyncLoad { get; } = asyncLoad;
    public Material? targetMaterial { get; } = targetMaterial;
    public int textureNameId { get; } = textureNameId;
    /// <summary>The node that appears with the texture.</summary>
    public Node? enableGameObject { get; } = enableGameObject;

    public override JobStatus Step(JobQueue queue)
    {
        if (!asyncLoad.IsDone) return JobStatus.AsyncLoad;
        if (targetMaterial != null) targetMaterial.Set(textureNameId, (Texture?)asyncLoad.asset.Live());
        if (enableGameObject != null) enableGameObject.Active = true;
        return JobStatus.Done;
    }
}
