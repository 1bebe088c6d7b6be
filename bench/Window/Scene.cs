namespace WindowBench;

/// <summary>The street with its light, fog and camera.</summary>
internal sealed class Scene
{
    public Scene()
    {
        Material = new Material(Load("World"));
        Street = new Street(Material);
        Street.Build(6);
        Street.Figure(Vector3.Zero);
        DirectionalLight light = new Node("Sun") { LocalEuler = new Vector3(50, 35, 0) }.Add<DirectionalLight>();
        light.Color = Color.Parse("#FFEBD0");
        light.Intensity = 0.8f;
        Scenes.Ambient = Color.Parse("#8FA6D8");
        Scenes.AmbientIntensity = 0.45f;
        Camera = new Node("Camera") { LocalPosition = new Vector3(0, 5.2f, -6.8f), LocalEuler = new Vector3(16, 0, 0) }.Add<Camera>();
        Camera.FieldOfView = 66;
        Camera.Background = Color.Parse("#FFD9B8");
        Shader.SetGlobal(Shader.Id("_ConstantVCurveStrength"), -0.001f);
        Shader.SetGlobal(Shader.Id("_Curve1Strength"), 0.001f);
        Shader.SetGlobal(Shader.Id("_Curve1Length"), 1000f);
        Shader.SetGlobal(Shader.Id("_FogOffset"), 70f);
        Shader.SetGlobal(Shader.Id("_FogDensity"), 0.07f);
        Shader.SetGlobal(Shader.Id("_FogColor"), Color.Parse("#FFD9B8"));
    }

    public Material Material { get; }
    public Street Street { get; }
    public Camera Camera { get; }

    private static Shader Load(string name) => ShaderText.Parse(name, File.ReadAllText($"content/resources/Shaders/{name}.shader"),
        file => File.ReadAllText("content/resources/Shaders/" + file));
}
