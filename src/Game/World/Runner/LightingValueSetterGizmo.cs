namespace Game;

/// <summary>
/// While the overlay is on, the node's shared materials get the light of the scene, as characters get theirs.
/// </summary>
public sealed class LightingValueSetterGizmo : Component
{
    /// <summary>Found anew whenever the component is switched on.</summary>
    public DirectionalLight? myLight;

    protected override void OnEnable() => myLight = Scenes.First<DirectionalLight>();

    protected override void OnOverlay()
    {
        ApplyLighting(Node.Get<MeshRenderer>().Live()?.SharedMaterial);
        ApplyLighting(Node.Get<BodyRenderer>().Live()?.SharedMaterial);
    }

    public void ApplyLighting(Material? material)
    {
        if (material == null || myLight == null) return;
        MainCharacterController.Light(material, new Vector4(myLight.Node.Forward, 0), myLight.Color * myLight.Intensity,
            Scenes.Ambient * Scenes.AmbientIntensity);
    }
}
