namespace Game;

/// <summary>Leads a run: builds the road ahead, keeps its state and ends it.</summary>
public sealed partial class LevelController : Component
{
    public static LevelController? instance { get; private set; }

    public Node? StartingPosition;
    /// <summary>Parent of all blocks of the run.</summary>
    public Node Level = null!;
    public Node BonusLevel = null!;
    public Node? BlockPool;
    public Node? SpecialBlockPool;
    public Node JunctionRotator = null!;
    public Background levelBackground = null!;
    public Texture? FirstPersonCoinTexture;
    public EnergyController energyController = null!;
    public Node? Balloon;
    public Material FlashMaterial = null!;
    public Node SceneDirectionalLight = null!;
    public CurveController curveController = null!;

    public Node? MainCamera { get; set; }
    public TargetFollower RunningCameraDolly { get; set; } = null!;
    public SimpleTargetFollower TransitionCameraDolly { get; set; } = null!;
    public MainCharacterController MainCharacterController { get; set; } = null!;

    public void GetCameraReferences()
    {
        Node main = Main.instance!.Node;
        TransitionCameraDolly = main.Child(0).Get<SimpleTargetFollower>()!;
        RunningCameraDolly = main.Child(1).Get<TargetFollower>()!;
        MainCamera = CameraController.instance!.Node.Child(0);
    }

    protected override void OnCreate()
    {
        instance = this;
        if (!LoadingBase.fastStartup)
        {
            CurrentGameMode = Main.instance.Live()?.StartingGameMode ?? GameMode.Default;
            // A level that is only looked at may have none.
            if (CameraController.instance != null) GetCameraReferences();
        }
        if (MainCamera != null) MainBase.ActiveCamera = MainCamera.Get<Camera>();
        InitializeRoutineHandle = Routines.Shared.Run(
            CreateInitializeRoutine(FindTestSite()).OrElse(() => Main.instance.Live()?.ReturnFromFailedStart()));
    }

    protected override void OnDestroy()
    {
        foreach (ObjectPool pool in DictObjectPools.Values) pool.Clear();
    }

    /// <summary>The place that development wants to see, if it has chosen one.</summary>
    private static SiteTemplate? FindTestSite() =>
        DebugWindow.instance.Live()?.DebugButton_SiteRestrictions?.customInt is int site and > 0 and < (int)Site.COUNT
            ? ResLoad.instance!.SiteTemplates[site] : null;
}
