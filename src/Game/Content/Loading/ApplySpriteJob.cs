namespace Varnel.Base;

/// <summary>Shows a sprite once it is loaded. A missing one leaves the place empty.</summary>
public sealed class ApplySpriteJob(BundleLoadRequest asyncLoad, Image? image, SpriteRenderer? spriteRenderer, Node? enableGameObject)
    : JobStep
{
    public BundleLoadRequest asyncLoad { get; } = asyncLoad;
    public Image? image { get; } = image;
    public SpriteRenderer? spriteRenderer { get; } = spriteRenderer;
    /// <summary>The node that appears with the sprite.</summary>
    public Node? enableGameObject { get; } = enableGameObject;

    public override JobStatus Step(JobQueue queue)
    {
        if (!asyncLoad.IsDone) return JobStatus.AsyncLoad;
        Sprite? sprite = (Sprite?)asyncLoad.asset.Live();
        if (image != null) image.Sprite = sprite;
        if (spriteRenderer != null) spriteRenderer.Sprite = sprite;
        if (enableGameObject != null) enableGameObject.Active = true;
        return JobStatus.Done;
    }
}
