/*
 * Builds the sun and the camera as nodes and sets the ambient light and the shader globals for fog
 * and bend, all in the constructor. Only the camera stays reachable, for callers that move it or
 * draw through it.
 */
namespace WindowBench;

/// <summary>The camera, the light, the fog and the bend of a run.</summary>
internal sealed class Scene
{
    public Scene()
    {
        DirectionalLight light = new Node("Sun") { LocalEuler = new Vector3(58, 32, 0) }.Add<DirectionalLight>();
        (light.Color, light.Intensity) = (Color.Parse("#FFEBD0"), 0.82f);
        (Scenes.Ambient, Scenes.AmbientIntensity) = (Color.Parse("#8FA6D8"), 0.45f);
        Camera = new Node("Camera") { LocalPosition = new Vector3(0, 5.2f, -6.8f), LocalEuler = new Vector3(16, 0, 0) }.Add<Camera>();
        Camera.FieldOfView = 66;
        Camera.Background = Color.Parse("#FFD9B8");
        // The fog takes its colour from the camera's background, so the background must be set
        // first.
        Shader.SetGlobal(Shader.Id("_FogColor"), Camera.Background);
        Shader.SetGlobal(Shader.Id("_FogOffset"), 70f);
        Shader.SetGlobal(Shader.Id("_FogDensity"), 0.07f);
        Shader.SetGlobal(Shader.Id("_ConstantVCurveStrength"), -0.001f);
        Shader.SetGlobal(Shader.Id("_Curve1Strength"), 0.001f);
        Shader.SetGlobal(Shader.Id("_Curve1Length"), 1000f);
    }

    public Camera Camera { get; }
}
