namespace Game;

/// <summary>Runs, jumps and slides on three lanes. Input only asks; the loops do what is asked when it can be done.</summary>
/// <remarks>
/// Lifecycle: begins, pauses and ends all loops; leads the runner in from another way of moving.<br/>
/// State: the one place where his state changes, with animation and sound.<br/>
/// LaneChanges: the loop that changes lanes.<br/>
/// Jumps: the loop that jumps.<br/>
/// Slides: the loop that slides, and rolls after a quick landing.<br/>
/// Falling: the loop that pulls him down, and gliding.<br/>
/// Ground: finds what he stands on: floor, obstacle or ramp.<br/>
/// Collisions: what a hit, a fall to death and a new life do to his movement.<br/>
/// Triggers: what the road's triggers do.<br/>
/// LaneHeights: ramps into another site at another height.<br/>
/// Wormhole: gates into another site.<br/>
/// Stunts: where stunts can be done, and how they end.<br/>
/// StuntRide: the ride on the scooter.<br/>
/// StuntTricks: the trick itself.<br/>
/// StuntCoins: coins that rise to the rider.<br/>
/// Tracker: reports jumps, slides and glides to the day's missions.<br/>
/// NearMiss: counts what he only just passes.
/// </remarks>
public sealed partial class BasicRunnerController : MovementController
{
    public CapsuleCollider SlideCollider = null!;
    /// <summary>A point below the feet.</summary>
    public Node GroundCheck = null!;
    /// <summary>Has no effect.</summary>
    public bool UseSlideScaling;
    /// <summary>Brings a lowered <see cref="MovingObject.SpeedFactor"/> back. Has no effect yet: nothing lowers it.</summary>
    public bool UseSlideSlowDown;

    public new BasicRunnerSettings Settings => (BasicRunnerSettings)base.Settings;
}
