namespace Game;

/// <summary>One way in which the character moves: running, on walls, in flight.</summary>
public abstract partial class MovementController : MovingObject
{
    public SphereCollider StandCollider = null!;

    public MovementSettings Settings { get; private set; } = null!;
    public Animator CharacterAnimator { get; set; } = null!;
    public MainCharacterController MainController { get; set; } = null!;
    public MoveState MovementState { get; set; }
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
