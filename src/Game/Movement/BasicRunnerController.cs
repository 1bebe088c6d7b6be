/*
 * Holds the state of running on lanes: flags for lane changes, jumps, slides, drops and glides,
 * and the phase, timing, coins and routines of a stunt. Much of it can be set from outside, so
 * whoever starts a movement shares these flags with whoever ends it.
 */
namespace Game;

/// <summary>Runs, jumps and slides on three lanes.</summary>
public sealed partial class BasicRunnerController : MovementController
{
    public CapsuleCollider SlideCollider = null!;
    /// <summary>A point below the feet.</summary>
    public Node GroundCheck = null!;
    public bool UseSlideScaling;
    public bool UseSlideSlowDown;

    /// <summary>
    /// Hides the base property to spare callers the cast. It throws if the base holds settings of
    /// another type, and code that sees only a MovementController still gets the base type.
    /// </summary>
    public new BasicRunnerSettings Settings => (BasicRunnerSettings)base.Settings;

    public bool OnHighGround { get; set; }
    public bool LaneChangeInProgress { get; set; }
    public bool LaneChangeRequestPending { get; set; }
    public bool SlideInProgress { get; set; }
    public bool JumpInProgress { get; set; }
    /// <summary>How steeply the jump rises, in degrees; below 0 it falls.</summary>
    public float JumpAngle { get; set; }
    public bool DropInProgress { get; set; }
    public bool GlideInProgress { get; set; }
    /// <summary>
    /// On from the start; from outside it changes only through SetGlidingEnabled.
    /// </summary>
    public bool GlidingEnabled { get; private set; } = true;
    public bool LaneHeightChangeInProgress { get; set; }
    public StuntAreaState InStuntArea { get; set; }
    public StuntPhase StuntState { get; set; }
    public float StuntTiming { get; set; }
    public LaneAsset? StuntLaneAsset { get; set; }
    /// <summary>
    /// The list cannot be replaced from outside, so its coins are added and removed in place.
    /// </summary>
    public List<StuntCoin> stuntCoins { get; } = [];
    public RoutineHandle PerformStuntHandle { get; set; }
    public RoutineHandle StuntRideHandle { get; set; }

    /// <summary>
    /// Derived from the phase, so a stunt counts as running until StuntState is set back to None.
    /// </summary>
    public bool StuntInProgress => StuntState != StuntPhase.None;
    /// <summary>
    /// Follows LaneHeightChangeInProgress and cannot be set by itself.
    /// </summary>
    public bool IsLaneHeightChangeInProgress => LaneHeightChangeInProgress;
    public bool IsInAir => NotYet.Answer(false);

    public void ChangeLane(Lane lane, bool ignored) => NotYet.Say();
    public void SetGlidingEnabled(bool enabled) => GlidingEnabled = enabled;
    public bool CheckEnableProcessHolds() => NotYet.Answer(false);
    public void EnteredLayerChanger(Lane lane, Site targetSite, int customValue, float edgeZ, LaneObject laneObject) => NotYet.Say();
    public void HandleTrigger_StartingBlockTrigger(Site site, SiteTemplate template) => NotYet.Say();
    public float GetCurrentStuntTiming() => NotYet.Answer(0f);
    public int GetStuntAreaIndex() => NotYet.Answer(0);
    public void EndStunt(bool impactOnLanding) => NotYet.Say();
    public void StuntAreaExpired(bool cancelled, bool markUsed) => NotYet.Say();
    public void OverrideStuntClips(Clip[]? clips) => NotYet.Say();
    public void TryReleasingStuntCoins() => NotYet.Say();
    public void StartNearMissTracking(LaneObject laneObject, Vector3 collisionPoint) => NotYet.Say();
    public void StopNearMissTracking() => NotYet.Say();
}
