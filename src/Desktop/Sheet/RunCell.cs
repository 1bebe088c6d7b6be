/*
 * Sets up a view down a road for one site and leaves the road itself to a delegate, which
 * TrialStreet supplies for its streets. Build sets light, air and camera, calls the delegate, then
 * adds background and runner. The air consists of global shader values, which outlast the cell's
 * nodes. Content that can't be loaded is left out and the rest is still shown.
 */
using Game;

namespace Desktop;

/// <summary>A stretch of road as the run's camera sees it: bent, in its site's fog, with the level's background and the runner.</summary>
internal sealed class RunCell : SheetCell
{
    private readonly Site site;
    private readonly Action<Node> build;

    /// <param name="build">Puts the road below a node, from z 0 on.</param>
    public RunCell(string name, Site site, Action<Node> build) : base(name)
    {
        (this.site, this.build) = (site, build);
        (Width, Height) = (720, 1280);
    }

    public override void Build(Node root)
    {
        AddLight(root);
        // Has to follow AddLight, which sets curve and fog density to 0 and would undo what SetAir
        // puts there.
        Color? fog = SetAir();
        Camera camera = AddCamera(root, fog ?? Color.Parse("#9BD7EE"));
        camera.FieldOfView = 66;
        camera.Node.Position = new Vector3(0, 5.2f, -6.8f);
        camera.Node.Rotation = MathX.FromEuler(new Vector3(16, 0, 0));
        // The delegate counts from z 0, but its node stands at -12, so the road begins behind the
        // camera at -6.8. Something placed at 26 ends up at 14.
        build(new Node("Road", root) { Position = new Vector3(0, 0, -12) });
        if (fog is null) AddBackground(root);
        AddRunner(root);
    }

    /// <returns>The fog's colour where nothing else lies behind the road.</returns>
    private Color? SetAir()
    {
        // Set before the site's file is looked up, so the road is bent even when there is none.
        Shader.SetGlobal(Shader.Id("_ConstantVCurveStrength"), -0.001f);
        if (ContentStore.Current.LoadReferenced("RUdeza/Sites/" + site + ".asset", typeof(SiteTemplate)) is not SiteTemplate air) return null;
        Shader.SetGlobal(Shader.Id("_SkyColor"), air.TopLightColor);
        Shader.SetGlobal(Shader.Id("_Light"), air.BottomLightColor);
        Shader.SetGlobal(Shader.Id("_FogColor"), air.FogColor);
        Shader.SetGlobal(Shader.Id("_FogOffset"), air.FogDistance);
        Shader.SetGlobal(Shader.Id("_FogDensity"), air.FogDensity);
        return air.FogColorIsBackgroundColor ? air.FogColor : null;
    }

    private void AddBackground(Node root)
    {
        if (ContentStore.Current.Load("scenes/Level.scene", typeof(SceneAsset)) is not SceneAsset level) return;
        if (level.Root.Child("Background").Live() is not Node template) return;
        // Copied directly and not with Place, which strips the game's components: Background and
        // SiteScenery are still needed below.
        Node background = template.Copy(root);
        background.Active = true;
        if (background.Get<Background>().Live() is { } far)
            background.LocalPosition = new Vector3(0, far.backgroundYPos, far.backgroundZPos);
        List<SiteScenery> sceneries = [];
        background.GetAllBelow(sceneries);
        foreach (SiteScenery scenery in sceneries) scenery.Show(site, site, 1);
    }

    private static void AddRunner(Node root)
    {
        ContentStore store = ContentStore.Current;
        if (store.LoadReferenced("Prefabs/Characters/Korvel.prefab", typeof(Node)) is not Node template) return;
        Node runner = Place(template, root);
        // Without the Animator, the ClipPlayer alone decides the runner's pose.
        if (runner.Get<Animator>().Live() is { } animator) animator.RemoveNow();
        ClipPlayer player = runner.Add<ClipPlayer>();
        player.Clip = store.LoadReferenced("Clips/Rig0/Run_Loop.clip", typeof(Clip)) as Clip;
        player.Time = 0.1f;
        if (store.LoadReferenced("Prefabs/Base/Shadow.prefab", typeof(Node)) is Node shadow) shadow.Copy(root);
    }
}
