namespace Game;

/// <summary>Above holes a prop hides the runner's shadow.</summary>
public sealed class HoleShadowsRule : SiteRule
{
    public override string Code => "C072";

    private protected override void Check(ContentCheck check, SiteTemplate site, CheckedBlocks blocks) =>
        check.Needs(this, site, nameof(site.site), ThemeInfoAsset.GetPropPath(site.site, LaneObjectType.Prop_AntiShadow) + ".prefab");
}
