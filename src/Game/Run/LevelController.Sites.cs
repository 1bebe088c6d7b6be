/*
 * Keeps the current site and its distance timers, with the calls that change them. Read
 * CurrentSite for the plain enum, and the template for its data.
 */
namespace Game;

public sealed partial class LevelController
{
    public SiteTemplate? CurrentSiteTemplate { get; set; }
    /// <summary>
    /// Worked out on each read, so it follows the template at once; no template gives Site.None,
    /// not an error.
    /// </summary>
    public Site CurrentSite => CurrentSiteTemplate == null ? Site.None : CurrentSiteTemplate.site;
    public float siteDistanceTimer { get; set; }
    public float siteDistanceTimerOnHold { get; set; }

    public static bool AlwaysTryOptionalSiteChangeFirst(Site site) => NotYet.Answer(false);
    public void ChangeCurrentSiteTemplate(SiteTemplate site) => NotYet.Say();
    public void SetSiteDistanceTimer(Site site, float queuedAhead) => NotYet.Say();
    /// <summary>
    /// Only site, endOfRoad and heightChange reach the new job; its block type is always Default.
    /// </summary>
    public SiteChangeJob ChangeSite(Site site, bool teleport, bool endOfRoad, float heightChange, Block? exitingBlock,
        bool insertAfterCurrent) =>
        NotYet.Answer<SiteChangeJob>(new(site, endOfRoad, heightChange, BlockType.Default));
    internal void RestartSiteAtSafeSpot(Site site) => NotYet.Say();
}
