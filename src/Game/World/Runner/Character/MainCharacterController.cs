namespace Game;

/// <summary>The player's character: what moves him, what happens to him, how he looks.</summary>
public sealed partial class MainCharacterController : Component
{
    public BasicRunnerController BasicRunner = null!;
    public WallRunController WallRunner = null!;
    public SuperHeroController SuperHeroRunner = null!;
    public Node? Antenna;
    public Node? HeadAccessory;

    public Node MyTransform { get; set; } = null!;
    /// <summary>For moves that happen at once.</summary>
    public ModelJoint Model { get; private set; } = null!;
    /// <summary>Takes the player's input, collisions and the events of the run.</summary>
    public MovementController ActiveController { get; set; } = null!;
    public MovementController? PreviousController { get; set; }
    public LevelTrigger? GameModeActivator { get; set; }
    public PlayerState State { get; private set; }
    public bool IsInvulnerable { get; private set; }
    internal RoutineHandle InvulnerabilityHandle { get; set; }
    public ImpulseSource? cameraImpulseSource { get; set; }
    /// <summary>The player ran past a stunt lane; looked for only while the first is set.</summary>
    public bool trackStuntLaneMisses { get; set; }
    public bool stuntLaneMissed { get; set; }

    /// <summary>Whichever controller is active.</summary>
    public bool IsLaneHeightChangeOngoing => BasicRunner.LaneHeightChangeInProgress;
}
