/*
 * Sets the character's light, either directly, for the menu, or as a blend from the menu's values
 * by t, and switches the shadow.
 */
namespace Game;

public sealed partial class MainCharacterController
{
    /// <summary>
    /// The ids are looked up once for the class, which spares a search by name at each use.
    /// </summary>
    public static readonly int ShaderId_LightDirection = Shader.Id("_LightDirection");
    public static readonly int ShaderId_LightColor = Shader.Id("_LightColor");
    public static readonly int ShaderId_LightAmbient = Shader.Id("_LightAmbient");

    public Node? Shadow { get; set; }

    public void SetLightingValues(Vector4 lightDirection, Color lightColor, Color ambient) => NotYet.Say();
    public void SetLightingValuesMenu() => NotYet.Say();
    public void SetLightingValuesLerpFromMenu(Vector4 lightDirection, Color lightColor, Color ambient, float t) => NotYet.Say();
    public void EnableShadow(Vector3 position) => NotYet.Say();
    public void DisableShadow() => NotYet.Say();
}
