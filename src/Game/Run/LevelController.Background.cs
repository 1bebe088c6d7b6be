/*
 * Holds what the fog and the background of a run need: the two sites the fog lies between, the
 * blend between them and the background textures. The methods read none of it and only call
 * NotYet.Say.
 */
namespace Game;

public sealed partial class LevelController
{
    public SiteTemplate? SiteTemplateForFog { get; set; }
    public SiteTemplate? NextSiteTemplateForFog { get; set; }
    /// <summary>How far the fog has gone over to the next site, from 0 to 1.</summary>
    public float SiteCustomColorEffect { get; set; } = 1;
    /// <summary>
    /// Starts empty, and its indexer throws for a number that was not stored.
    /// </summary>
    internal Dictionary<int, Texture> SiteBackgroundTextures { get; set; } = [];

    public void ChangeFogSiteTemplate(SiteTemplate? site, Site ignored) => NotYet.Say();
    public void CheckBackground(SiteTemplate site) => NotYet.Say();
    public void ChangeToSpaceBackground() => NotYet.Say();
    public void ChangeToRunBackground() => NotYet.Say();
    public void BackgroundFollow() => NotYet.Say();
    public void SetMainCharacterLightingValues() => NotYet.Say();
}
