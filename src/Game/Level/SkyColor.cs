namespace Game;

/// <summary>Gives the run's sky the colour above its site. On the way into another site it changes together with the fog.</summary>
public sealed class SkyColor : Component
{
    private static readonly int Id = Shader.Id("_SkyColor");

    protected override void OnLate()
    {
        LevelController? level = LevelController.instance;
        if (level == null || level.SiteTemplateForFog == null || level.NextSiteTemplateForFog == null) return;
        Shader.SetGlobal(Id, Color.Lerp(level.SiteTemplateForFog.TopLightColor, level.NextSiteTemplateForFog.TopLightColor,
            level.SiteCustomColorEffect));
    }
}
