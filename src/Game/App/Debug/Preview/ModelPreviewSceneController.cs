namespace Game;

/// <summary>
/// Shows the game's templates side by side, or those of one list, in a scene of their own that the debug window opens. It sits on the
/// camera that it moves.
/// </summary>
/// <remarks>
/// Choosing: the lists, and the template that is looked at.<br/>
/// Loading: loads the templates and places them.<br/>
/// PerfTests: many copies of a template, and work for the processor.<br/>
/// View: the camera, the bend of the world and its options.
/// </remarks>
public sealed partial class ModelPreviewSceneController : Component
{
    public static ModelPreviewSceneController? Instance { get; private set; }

    public Dropdown DropdownElement = null!;
    /// <summary>Chooses an entry of what is shown.</summary>
    public Slider SliderElement = null!;
    public UiText UiText1 = null!;
    public UiText UiText2 = null!;
    public UiText fpsText = null!;
    /// <summary>The player turns it, and with it the chosen template.</summary>
    public Node RotationSphere = null!;
    /// <summary>The two pieces of ground follow the camera.</summary>
    public Node Terrain = null!;
    public Node Terrain2 = null!;

    /// <summary>The lists to choose from. The program writes them when it is started with "previews".</summary>
    public ListInfo[] ListInfos = [];

    private Camera camera = null!;
    private MeshCombinerTamo MeshCombiner = null!;
    private Vector3 terrain2StartPosition;
    private float fpsFrameCount, fpsTimeAccumulator;

    /// <summary>Templates that belong together.</summary>
    public sealed class ListInfo
    {
        /// <summary>What the player chooses the list by.</summary>
        public string Name = "";
        public TemplateInfo[] ListTemplates = [];
    }

    /// <summary>One template, and how much there is to it.</summary>
    public sealed class TemplateInfo
    {
        /// <summary>In the bundle, without its ending.</summary>
        public string Path = "";
        public string Name = "";
        /// <summary>The year first, so that texts sort like dates.</summary>
        public string ModifiedDate = "";
        public string? ExtraText;
        /// <summary>Where it stands when its own list is shown.</summary>
        public Vector3 Position;
        /// <summary>How far it reaches to the left of its origin, as 0 or less.</summary>
        public float BoundsLeft;
        public float BoundsRight;
        public int CountTris;
        public int CountVerts;

        [NotStored] public BundleLoadRequest? AsyncLoad { get; set; }
        [NotStored] public Node? Instance { get; set; }
        [NotStored] public Vector3 InstantiatePos { get; set; }
    }

    protected override void OnCreate() => Instance = this;

    protected override void OnStart()
    {
        camera = Node.Get<Camera>()!;
        MeshCombiner = Node.Get<MeshCombinerTamo>()!;
        terrain2StartPosition = Terrain2.Position;
        MainBase.ActiveCamera = camera;
        DropdownElement.Options = ["Everything", .. ListInfos.Select(static list => list.Name)];
        ClearStage();
        ShowEverything();
        OptionsChanged();
        BlockTemplate template = new();
        CombineMeshes(Terrain, template);
        CombineMeshes(Terrain2, template);
        StartPerfTests();
    }

    protected override void OnFrame()
    {
        RotationSphere.Position = camera.FromViewport(new Vector3(0.8f, 0.1f, 2));
        if (selectedTemplate?.Instance.Live() is { } shown)
        {
            RotationSphere.Rotation *=
                Quaternion.CreateFromAxisAngle(Vector3.UnitY, float.DegreesToRadians(autoRotationSpeed * Time.Delta));
            shown.Rotation = RotationSphere.Rotation;
        }
        LoadTemplates();
        UpdateCurveShaderValues();
        AnimateCoins();
        CountFrames();
        PressCpu();
    }

    /// <summary>
    /// The menu's characters come along into this scene, and its building when a run has just begun. The next menu makes them anew.
    /// </summary>
    private static void ClearStage()
    {
        Main.instance.Live()?.DestroyLoadingScreenObjects();
        if (LayerIds.PlayerTransform.Live() is { } player)
        {
            player.Position += new Vector3(-5, 0, 0);
            // The world bends from the preview's own place.
            if (player.Get<ViewPoint>().Live() is { } view) view.Enabled = false;
            // A runner would wait for his road.
            player.Get<MainCharacterController>().Live()?.ActiveController.Live()?.DisableController();
            LoadingScreenBase.instance.Live()?.SetTransparentLoadingScreenVisible(visible: false, LoadingScreenReason.None);
        }
        foreach (Node root in Scenes.Roots)
            if (root.GetBelow<MenuCharController>(inactive: true).Live() is { } characters)
                foreach (Animator place in characters.characterTeleportSlots[1..]) place.Node.Active = false;
    }

    /// <summary>The combiner takes what a block has.</summary>
    private void CombineMeshes(Node parent, BlockTemplate template)
    {
        Block block = parent.Add<Block>();
        (block.MyBlockTemplate, block.MyTransform) = (template, parent);
        MeshCombiner.CombineMeshes(new MeshCombineGroupList(parent));
    }

    private void CountFrames()
    {
        fpsFrameCount++;
        fpsTimeAccumulator += Time.UnscaledDelta;
        if (fpsTimeAccumulator < 1) return;
        fpsText.Text = "FPS " + ByteOrderUtil.FloatToFixed(fpsFrameCount / fpsTimeAccumulator, 1);
        fpsFrameCount = fpsTimeAccumulator = 0;
    }
}
