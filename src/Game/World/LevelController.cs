namespace Game;

/// <summary>Leads a run: builds the road ahead, keeps its state and ends it.</summary>
/// <remarks>
/// Start: how far the start of the run has come, and what it brings.<br/>
/// Setup: puts the player, the pools and the background in order before there is any road.<br/>
/// Random: the generators by which a seed gives the same road again.<br/>
/// Streaming: lets the road grow ahead of the player and go away behind him; here is the frame's work.<br/>
/// Queue: how much of a frame goes into building the road.<br/>
/// Blocks: the blocks that are planned or standing, and the one in which the player is.<br/>
/// Insertions: energy checkpoints and stunts, which come between the other blocks.<br/>
/// Holds: junctions and other ways out, at which the road waits for the player's choice.<br/>
/// Sites: the places through which a run leads, one after the other.<br/>
/// Background: fog, sky, and the light on the player.<br/>
/// Lanes: where the lanes, heights and the ground lie.<br/>
/// Collectables: their pools and materials, and what changes for all that lie on the road.<br/>
/// Coins: coins that burst out of something and fly to a free place on the road.<br/>
/// Effects: pools of effects, and playing one.<br/>
/// Player: builds the player's character.<br/>
/// Modes: changes between running, flying and the other ways of moving.<br/>
/// StuntTips: signs at the stunt areas for a player who has run past them.<br/>
/// Clearing: makes room ahead of the runner.<br/>
/// End: records what the run has brought.<br/>
/// Debug: reports for development.
/// </remarks>
public sealed partial class LevelController : Component
{
    public static LevelController? instance { get; private set; }

    /// <summary>Has no effect.</summary>
    public Node? StartingPosition;
    /// <summary>Parent of all blocks of the run.</summary>
    public Node Level = null!;
    /// <summary>Parent of the blocks of a bonus level, which no run has yet.</summary>
    public Node BonusLevel = null!;
    /// <summary>Has no effect.</summary>
    public Node? BlockPool;
    /// <summary>Has no effect.</summary>
    public Node? SpecialBlockPool;
    public Node JunctionRotator = null!;
    public Background levelBackground = null!;
    public Texture? FirstPersonCoinTexture;
    public EnergyController energyController = null!;
    /// <summary>Has no effect: the runner who hangs on a balloon brings his own.</summary>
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

    /// <summary>The site that development wants to see, if it has chosen one.</summary>
    private static SiteTemplate? FindTestSite() =>
        DebugWindow.instance.Live()?.DebugButton_SiteRestrictions?.customInt is int site and > 0 and < (int)Site.COUNT
            ? ResLoad.instance!.SiteTemplates[site] : null;
}
