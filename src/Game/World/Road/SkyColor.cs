namespace Game;

/// <summary>Gives the run's sky the colours above its site and low over it. On the way into another one they change with the fog.</summary>
public sealed class SkyColor : Component
{
    private static readonly int Top = Shader.Id("_SkyColor"), Bottom = Shader.Id("_Light");

    protected override void OnLate()
    {
        LevelController? level = LevelController.instance;
        if (level == null || level.SiteTemplateForFog.Live() is not { } from || level.NextSiteTemplateForFog.Live() is not { } to) return;
        Shader.SetGlobal(Top, Color.Lerp(from.TopLightColor, to.TopLightColor, level.SiteCustomColorEffect));
        Shader.SetGlobal(Bottom, Color.Lerp(from.BottomLightColor, to.BottomLightColor, level.SiteCustomColorEffect));
    }
}
