namespace Game;

/// <summary>The player's character: what moves him, what happens to him, how he looks.</summary>
/// <remarks>
/// Control: chooses the way of moving that fits the mode of the game; invulnerability.<br/>
/// Input: hands swipes, holds and keys on to it.<br/>
/// Speed: the steps in which a run becomes faster.<br/>
/// Collisions: what a hit costs.<br/>
/// Death: the end of the energy, and the way back to life.<br/>
/// Victory: a mission's target is reached.<br/>
/// SafeLane: asks the grid of lanes for free road.<br/>
/// LaneChoice: the next lane for those whom nobody steers.<br/>
/// Warps: leads him to a free place.<br/>
/// Collectables: finds what can be collected ahead.<br/>
/// Looks: the parts of his model and their materials.<br/>
/// Lighting: light and shadow.<br/>
/// Animation: clips, and the animators of what he carries.<br/>
/// Accessories: what he wears.<br/>
/// Vehicles: what he rides on.
/// </remarks>
public sealed partial class MainCharacterController : Component
{
    public BasicRunnerController BasicRunner = null!;
    public WallRunController WallRunner = null!;
    public SuperHeroController SuperHeroRunner = null!;
    public Node? Antenna;
    public Node? HeadAccessory;

    public Node MyTransform { get; set; } = null!;
    /// <summary>Shows a body that was put elsewhere at once as if it had taken a moment.</summary>
    public ModelJoint Model { get; private set; } = null!;
    /// <summary>Takes the player's input, collisions and the events of the run.</summary>
    public MovementController ActiveController { get; set; } = null!;
    public MovementController? PreviousController { get; set; }
    public LevelTrigger? GameModeActivator { get; set; }
    public PlayerState State { get; private set; }
    public bool IsInvulnerable { get; private set; }
    internal RoutineHandle InvulnerabilityHandle { get; set; }
    public ImpulseSource? cameraImpulseSource { get; set; }
    /// <summary>Whether it is noticed when the player runs past a stunt lane.</summary>
    public bool trackStuntLaneMisses { get; set; }
    public bool stuntLaneMissed { get; set; }

    /// <summary>True whichever controller is active.</summary>
    public bool IsLaneHeightChangeOngoing => BasicRunner.LaneHeightChangeInProgress;
}
