namespace Game;

public sealed partial class LevelController
{
    public Site CurrentSite => CurrentSiteTemplate == null ? Site.None : CurrentSiteTemplate.site;

    public static bool AlwaysTryOptionalSiteChangeFirst(Site site) => NotYet.Answer(false);
    public void ChangeCurrentSiteTemplate(SiteTemplate site) => NotYet.Say();
    public void SetSiteDistanceTimer(Site site, float queuedAhead) => NotYet.Say();
    public SiteChangeJob ChangeSite(Site site, bool teleport, bool endOfRoad, float heightChange, Block? exitingBlock,
        bool insertAfterCurrent) =>
        NotYet.Answer<SiteChangeJob>(new(site, endOfRoad, heightChange, BlockType.Default));
    public void ChangeFogSiteTemplate(SiteTemplate? site, Site ignored) => NotYet.Say();
    public void CheckBackground(SiteTemplate site) => NotYet.Say();
    public void ChangeToSpaceBackground() => NotYet.Say();
    public void ChangeToRunBackground() => NotYet.Say();
    public void BackgroundFollow() => NotYet.Say();
    public void SetMainCharacterLightingValues() => NotYet.Say();

    /// <summary>Enters another way of moving; the change takes that much of the road.</summary>
    public void ChangeGameMode(GameMode mode, float distance) => NotYet.Say();
    public void EndGameMode(float distance) => NotYet.Say();
    public SuperHeroLandingJob StartSuperHeroLanding() => NotYet.Answer<SuperHeroLandingJob>(new());
    public void ClearBonusLevel() => NotYet.Say();
}
