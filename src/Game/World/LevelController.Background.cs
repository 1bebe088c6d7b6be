namespace Game;

// What lies behind the road: the fog of the place, a sky, and the light on the player.
public sealed partial class LevelController
{
    private static readonly int Tint = Shader.Id("_Color"), ColorEffect = Shader.Id("_ColorEffect");

    // Under these numbers lie the pictures that sites have in their background. The dig halls have none.
    private const int SharedBackground = 1, MuseumBackground = 3;

    public SiteTemplate? SiteTemplateForFog { get; set; }
    public SiteTemplate? NextSiteTemplateForFog { get; set; }
    /// <summary>How far the fog has gone over to the next site, from 0 to 1.</summary>
    public float SiteCustomColorEffect { get; set; } = 1;
    internal Dictionary<int, Texture> SiteBackgroundTextures { get; set; } = [];

    /// <summary>Lets fog and background go over to a site, within a second.</summary>
    public void ChangeFogSiteTemplate(SiteTemplate? site, Site ignored)
    {
        if (site == null || site == NextSiteTemplateForFog) return;
        if (SiteTemplateForFog == null) SiteTemplateForFog = site;
        NextSiteTemplateForFog = site;
        SiteCustomColorEffect = 0;
        CheckBackground(site);
    }

    /// <summary>Under a roof the fog hides everything; in the open there is a sky.</summary>
    public void CheckBackground(SiteTemplate site)
    {
        bool onlyFog = site.FogColorIsBackgroundColor;
        levelBackground.Node.Active = !onlyFog;
        Node background = CameraController.instance!.runBackground;
        background.Active = onlyFog;
        Material material = background.Child(0).Get<MeshRenderer>()!.SharedMaterial!;
        int picture = site.site == Site.MiniScene_FossilMuseum ? MuseumBackground : SharedBackground;
        material.MainTexture = SiteBackgroundTextures.GetValueOrDefault(picture);
        material.Set(Tint, onlyFog ? site.FogColor : Color.White);
        material.Set(ColorEffect, onlyFog ? 1 : 0);
    }

    public void ChangeToSpaceBackground()
    {
        CameraController cameras = CameraController.instance!;
        cameras.runBackground.Active = levelBackground.Node.Active = false;
        cameras.spaceBackground.Active = true;
        Node picture = cameras.spaceBackground.Child(1);
        TransformLerp size = picture.Get<TransformLerp>()!;
        size.StartScale = size.EndScale = SlowMotionController.SpriteFillScale(picture.Get<SpriteRenderer>()!, keepAspect: false);
        MainCharacterController.BasicRunner.CheckStartingBlockSpeedup();
        CurrentGroundY = MainCharacterController.SuperHeroRunner.FlyStartPosition.Y;
    }

    public void ChangeToRunBackground()
    {
        CameraController.instance!.runBackground.Active = CameraController.instance.spaceBackground.Active = false;
        levelBackground.Node.Active = true;
        CheckBackground(CurrentSiteTemplate!);
        CurrentGroundY = CurrentSiteTemplate!.startingHeight * LayerHeight;
    }

    /// <summary>Takes the sky along with the player: it never comes nearer.</summary>
    public void BackgroundFollow()
    {
        if ((MainCharacterController.Live()?.MyTransform).Live() is not { } player) return;
        Background sky = levelBackground;
        sky.Node.LocalPosition = new Vector3(0, sky.backgroundYPos, player.Position.Z + sky.backgroundZPos);
    }

    public void SetMainCharacterLightingValues()
    {
        if (MainCharacterController.Live()?.MyTransform == null) return;
        (Vector4 direction, Color light, Color ambient) = LightingFrom(SceneDirectionalLight);
        MainCharacterController.SetLightingValues(direction, light, ambient);
    }

    /// <summary>How a scene lights the characters in it.</summary>
    internal static (Vector4 Direction, Color Light, Color Ambient) LightingFrom(Node sun)
    {
        DirectionalLight light = sun.Get<DirectionalLight>()!;
        return (new Vector4(sun.Forward, 0), light.Color * light.Intensity, Scenes.Ambient * Scenes.AmbientIntensity);
    }

    private void BlendFog()
    {
        if (SiteCustomColorEffect >= 1) return;
        SiteCustomColorEffect += Time.Delta;
        if (SiteCustomColorEffect < 1) return;
        SiteCustomColorEffect = 1;
        SiteTemplateForFog = NextSiteTemplateForFog;
    }
}
