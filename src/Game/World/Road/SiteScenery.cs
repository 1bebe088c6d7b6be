namespace Game;

/// <summary>
/// What is seen far away in some sites; it lies in the children. On the way into another site it sinks behind the road like scenery on a
/// stage, and that of the next one rises.
/// </summary>
public sealed class SiteScenery : Component
{
    public Site[] Sites = [];
    /// <summary>How far it sinks until it is gone.</summary>
    public float Depth = 45;

    protected override void OnLate()
    {
        LevelController? level = LevelController.instance;
        if (level == null || level.SiteTemplateForFog.Live() is not { } from || level.NextSiteTemplateForFog.Live() is not { } to) return;
        Show(from.site, to.site, level.SiteCustomColorEffect);
    }

    /// <param name="way">How far it is from one site to the other, from 0 to 1.</param>
    public void Show(Site from, Site to, float way)
    {
        float hidden = 1 - MathX.Lerp(Share(from), Share(to), way);
        for (int i = 0; i < Node.ChildCount; i++) Node.Child(i).Active = hidden < 1;
        // What rises slows down: a moon, seen only at the end of its way, would shoot up.
        if (Share(to) > Share(from)) hidden *= hidden;
        Node.LocalPosition = new Vector3(0, -hidden * Depth, 0);
    }

    private float Share(Site site) => Array.IndexOf(Sites, site) >= 0 ? 1 : 0;
}
