namespace WindowBench;

/// <summary>The street with its light, fog and camera.</summary>
internal sealed class Scene
{
    public Scene()
    {
        Material = Picture.Current.Defaults.World;
        AddSky((Material)ContentStore.Current.Load("resources/Materials/Background.mat", typeof(Material))!);
        Street = new Street(Material);
        Street.Build(6);
        Street.Figure(Vector3.Zero);
        DirectionalLight light = new Node("Sun") { LocalEuler = new Vector3(58, 32, 0) }.Add<DirectionalLight>();
        light.Color = Color.Parse("#FFEBD0");
        light.Intensity = 0.88f;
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

    /// <summary>Two colours, a far silhouette and paper clouds.</summary>
    private static void AddSky(Material material)
    {
        Color top = Color.Parse("#8FD3EA"), horizon = Color.Parse("#FFE3C4"), far = Color.Parse("#FFD9B8");
        Solids s = new();
        s.Sheet(new Vector3(0, 80, 0), new Vector2(400, 140), horizon, top);
        s.Sheet(new Vector3(0, -30, -0.2f), new Vector2(400, 80), horizon, horizon);
        Random random = new(3);
        for (int i = 0; i < 12; i++)
        {
            Vector3 at = new(random.Next(-120, 120), random.Next(42, 100), -2 - i * 0.1f);
            for (int puff = -1; puff <= 1; puff++)
                s.Disc(at + new Vector3(puff * 7, puff == 0 ? 2 : 0, -0.01f * puff), 6 - 2 * Math.Abs(puff), Color.Parse("#FFF4DC").WithAlpha(0.8f));
        }
        for (int i = 0; i < 40; i++)
        {
            float height = random.Next(12, 30);
            s.Sheet(new Vector3(i * 8 - 160, height / 2 - 12, -3), new Vector2(random.Next(6, 11), height), far, far * 0.97f);
        }
        Node node = new("Sky") { LocalPosition = new Vector3(0, 0, 230) };
        node.Add<MeshFilter>().Mesh = s.ToMesh();
        node.Add<MeshRenderer>().SharedMaterial = material;
    }

    public Material Material { get; }
    public Street Street { get; }
    public Camera Camera { get; }
}
