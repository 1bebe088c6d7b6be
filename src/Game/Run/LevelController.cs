/*
 * Ties the run to its scene: nodes, materials and helper components are public fields to be set
 * from outside, while cameras and the player are properties. OnCreate publishes the controller as
 * instance, through which static members reach the run.
 */
namespace Game;

/// <summary>Leads a run: builds the road ahead, keeps its state and ends it.</summary>
public sealed partial class LevelController : Component
{
    /// <summary>
    /// Null until OnCreate has run, so static callers must check it or be sure that a run exists.
    /// </summary>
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

    /// <summary>
    /// The last one created wins: a second controller replaces the first without a check.
    /// </summary>
    protected override void OnCreate() => instance = this;
}
