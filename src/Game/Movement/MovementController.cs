namespace Game;

/// <summary>One way in which the character moves: running, on walls, in flight.</summary>
public abstract partial class MovementController : MovingObject
{
    /// <summary>The gap left in front of an obstacle.</summary>
    public const float ContactOffset = 0.1f;

    public SphereCollider StandCollider = null!;

    public MovementSettings Settings { get; private set; } = null!;
    public Animator CharacterAnimator { get; set; } = null!;
    public MainCharacterController MainController { get; set; } = null!;
    public MoveState MovementState { get; set; }
    public Lane CurrentLane { get; set; }
    /// <summary>Where the last lane change ended.</summary>
    public Lane SettledLane { get; set; }
    public Lane RequestedLane { get; set; }
    public LaneLayer CurrentLayer { get; set; }
    public bool IsOnRamp { get; set; }
    public float RampHeight { get; set; }
    /// <summary>Where the climb began.</summary>
    public float rampEnterPosZ { get; set; }
    public Collider? ActiveRampCollider { get; set; }
    public bool EndTriggerHit { get; set; }
    public bool SlowStartDone { get; set; }

    public bool IsDead => MovementState is MoveState.FreeFalling or MoveState.Dead;

    public override void InitSettings(BaseMovementSettings settings)
    {
        base.InitSettings(settings);
        Settings = (MovementSettings)settings;
    }

    public void EnableController(float forwardOffset) => NotYet.Say();
    public void SetForwardRotation() => NotYet.Say();
    public void Continue() => NotYet.Say();
    public bool CheckCollisionEnergyDeath() => NotYet.Answer(false);
    public void CheckMissionEnergyDeath() => NotYet.Say();
    public JobStatus SlowStart() => NotYet.Answer(JobStatus.Done);
    public void CheckStartingBlockSpeedup() => NotYet.Say();
    /// <summary>Leads the character over while he runs on; the handle tells when he is there.</summary>
    public RoutineHandle TransitionTo(Vector3 target) => NotYet.Answer<RoutineHandle>(default);
}
