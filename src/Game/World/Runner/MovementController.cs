namespace Game;

/// <summary>One way in which the character moves: running, on walls, in flight.</summary>
/// <remarks>
/// Requests: what a way of moving can be asked for.<br/>
/// Lifecycle: begins and ends one, step by step.<br/>
/// Lanes: the lane he is on, its camera, and ways to another place.<br/>
/// Hits: sorts what he runs into.<br/>
/// Ramps: leads him up a slope.<br/>
/// Triggers: what the road's triggers do.<br/>
/// Punch: strikes what is in the way.<br/>
/// Shockwave: the blow that goes on along the lane.<br/>
/// Death: dying, going on and the end of the run.<br/>
/// Parameters: names of the animator's parameters.
/// </remarks>
public abstract partial class MovementController : MovingObject
{
    public SphereCollider StandCollider = null!;

    public MovementSettings Settings { get; private set; } = null!;
    public Animator CharacterAnimator { get; set; } = null!;
    public MainCharacterController MainController { get; set; } = null!;
    public MoveState MovementState { get; set; }
    /// <summary>Nothing in the game reads it yet.</summary>
    public bool EndTriggerHit { get; set; }

    public override void InitSettings(BaseMovementSettings settings)
    {
        base.InitSettings(settings);
        Settings = (MovementSettings)settings;
    }

    public override void CheckHighGround() { }
    public CurveSettings GetCurveSettings() => Settings.CurveSettings;
    public virtual void ChangeMovementState(MoveState state) => MovementState = state;
}
