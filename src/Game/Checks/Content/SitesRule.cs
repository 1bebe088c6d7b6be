/*
 * Collects sites from the themes and from mission rewards, and warns about those whose template is
 * not there. Both loops end in Needs, which derives the path from the site and gives a warning,
 * not an error.
 */
namespace Game;

/// <summary>Places that players could get to before they exist.</summary>
public sealed class SitesRule : IContentCheck
{
    public string Code => "C020";

    public void Check(ContentCheck check)
    {
        // A site whose UnlockValue is the reserved flag may lack its content, as players cannot
        // open it that way.
        foreach (ThemeInfoAsset asset in check.All<ThemeInfoAsset>())
            foreach (SiteInfo info in asset.SiteInfos)
                if (info.Site != Site.None && info.UnlockValue != SaveFlagId.Site_Reserved_X_Unlocked)
                    Needs(info.Site, asset, "SiteInfos[" + info.Site + "]",
                        "without content its UnlockValue should be " + SaveFlagId.Site_Reserved_X_Unlocked + ", which nothing ever sets");
        // The reward's value is a Site only for this type, so the type is tested before the cast.
        foreach ((MissionsAsset missions, string place, Mission.Reward reward) in MissionRewardPlaces.All(check))
            if (reward.RewardType == GlobalType.Reward_UnlockSite)
                Needs((Site)reward.RewardValue, missions, place, "this opens " + (Site)reward.RewardValue + ", which has no content yet");

        void Needs(Site site, DataAsset at, string field, string otherwise)
        {
            // ResLoad supplies the path without its ending, but Has is asked for the whole file
            // name.
            string template = ResLoad.GetSiteTemplatePath(site) + ".asset";
            if (!check.Has(template)) check.Warn(this, at, field, otherwise, template);
        }
    }
}
