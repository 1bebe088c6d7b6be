/*
 * Lights the character's materials and places his shadow. Direct values, those of the menu and the
 * blend between both end in SetLightingValues, which hands them to Light for each material. The
 * shadow node has its picture as first child: the menu shifts only the picture, while EnableShadow
 * moves the node and puts the picture back.
 */
namespace Game;

public sealed partial class MainCharacterController
{
    public static readonly int ShaderId_LightDirection = Shader.Id("_LightDirection");
    public static readonly int ShaderId_LightColor = Shader.Id("_LightColor");
    public static readonly int ShaderId_LightAmbient = Shader.Id("_LightAmbient");

    /// <summary>In the menu the light falls from the front.</summary>
    private const float MenuShadowOffset = -0.37f;

    public Node? Shadow { get; set; }

    public void SetLightingValues(Vector4 lightDirection, Color lightColor, Color ambient)
    {
        // Before the materials are made nothing happens, and an empty slot, as while an accessory
        // changes, is passed over.
        foreach (Material? material in materials ?? [])
            if (material != null) Light(material, lightDirection, lightColor, ambient);
    }

    /// <summary>The shaders want to know where the light comes from, not where it goes.</summary>
    internal static void Light(Material material, Vector4 direction, Color color, Color ambient)
    {
        material.Set(ShaderId_LightDirection, -direction);
        material.Set(ShaderId_LightColor, color);
        material.Set(ShaderId_LightAmbient, ambient);
    }

    public void SetLightingValuesMenu()
    {
        SetLightingValues(MainMenuCamera.MainMenuLightDir, MainMenuCamera.MainMenuLightColor, MainMenuCamera.MainMenuAmbient);
        MoveShadowPicture(MenuShadowOffset);
    }

    public void SetLightingValuesLerpFromMenu(Vector4 lightDirection, Color lightColor, Color ambient, float t)
    {
        float blend = MathX.Clamp01(t);
        Vector4 direction = Vector4.Lerp(MainMenuCamera.MainMenuLightDir, lightDirection, blend);
        float length = direction.Length();
        // Blending shortens the direction, so it is brought back to length 1. Two opposite
        // directions cancel out halfway, and then zero is passed on instead of dividing by almost
        // nothing.
        SetLightingValues(length > 1e-5f ? direction / length : Vector4.Zero,
            Color.Lerp(MainMenuCamera.MainMenuLightColor, lightColor, blend),
            Color.Lerp(MainMenuCamera.MainMenuAmbient, ambient, blend));
        // The shift fades as the run's light takes over: -0.37 at t = 0, -0.185 at 0.5 and none at
        // 1.
        MoveShadowPicture((1 - t) * MenuShadowOffset);
    }

    private void MoveShadowPicture(float z)
    {
        if (Shadow != null) Shadow.Child(0).LocalPosition = new Vector3(0, 0, z);
    }

    /// <summary>Puts the shadow on the ground below the position, whatever its height.</summary>
    public void EnableShadow(Vector3 position)
    {
        if (Shadow == null) return;
        Shadow.Active = true;
        Shadow.Position = position with { Y = LevelController.GetGroundYPos() };
        Node picture = Shadow.Child(0);
        // The picture may still have its shift from the menu, which would leave the shadow beside
        // the character.
        picture.LocalPosition = Vector3.Zero;
        picture.LocalRotation = Quaternion.Identity;
        picture.LocalScale = Vector3.One;
    }

    public void DisableShadow() => ShowShadow(false);
}
