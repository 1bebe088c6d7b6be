namespace Game;

public static partial class BlockGenerator
{
    public static float SumSiteWeights(List<Site> sites, SiteMask allowed)
    {
        float sum = 0;
        foreach (Site site in sites)
            if (Find(site, allowed).Live() is { } template) sum += template.WeightPickByRandom.WeightAccumulated;
        return sum;
    }

    /// <summary>The site at that share of the total weight; the last one when none has any.</summary>
    public static SiteTemplate? PickSiteByWeight(float share, float total, List<Site> sites, SiteMask allowed)
    {
        float left = share * total;
        SiteTemplate? last = null;
        foreach (Site site in sites)
        {
            if (Find(site, allowed).Live() is not { } template) continue;
            last = template;
            if (left < template.WeightPickByRandom.WeightAccumulated) break;
            left -= template.WeightPickByRandom.WeightAccumulated;
        }
        return last;
    }

    public static void GrowSiteWeights(SiteMask allowed)
    {
        for (Site site = Site.None + 1; site < Site.COUNT; site++)
            if (Find(site, allowed).Live() is { } template) template.WeightPickByRandom.Accumulate();
    }

    /// <summary>The site's template; none when it is not allowed or has no content. Here an empty mask allows nothing.</summary>
    private static SiteTemplate? Find(Site site, SiteMask allowed) =>
        ((int)allowed & 1 << (int)site) == 0 ? null : ResLoad.instance!.SiteTemplates[(int)site];
}
