/*
 * Lays out what a way of moving can override: swipes and holds, collisions and death, ramps,
 * camera, and the start and end of a run. Most of the bodies hand on to NotYet. The ones that do
 * work themselves are small: they read the curve settings, store the movement state, or pass the
 * current lane to the camera hook. SetDefaultMovementState and AdjustCameraToCurrentLane call
 * other virtual methods, so an override of those is reached through them too.
 */
namespace Game;

public abstract partial class MovementController
{
    // Each way of moving overrides what it does in its own manner; the rest has no effect in it.
    public virtual void MoveRight(float swipe) => NotYet.Say();
    public virtual void MoveLeft(float swipe) => NotYet.Say();
    public virtual void Jump(float swipe) => NotYet.Say();
    public virtual void Slide(float swipe) => NotYet.Say();
    /// <summary>Whether the hold was taken.</summary>
    public virtual bool Hold() => NotYet.Answer(true);
    public virtual void Release() => NotYet.Say();
    public virtual void ForceStopAllMovement() => NotYet.Say();
    public virtual void InterruptAllMovement() => NotYet.Say();
    public virtual void HeadOnCollision(LaneObject hit) => NotYet.Say();
    public virtual void SideCollision(LaneObject hit) => NotYet.Say();
    public virtual void CollisionDeath() => NotYet.Say();
    public virtual void DropDownDeath() => NotYet.Say();
    public virtual void TargetReached() => NotYet.Say();
    public override void CheckHighGround() => NotYet.Say();
    /// <summary>One step of the slow start.</summary>
    public virtual JobStatus StartMovementLoops() => NotYet.Answer(JobStatus.Done);
    public virtual void ResumeRoutines() => NotYet.Say();
    public virtual void PauseRoutines() => NotYet.Say();

    /// <summary>
    /// Needs InitSettings to have run: Settings is null before that, and this would throw.
    /// </summary>
    public virtual CurveSettings GetCurveSettings() => Settings.CurveSettings;
    /// <summary>
    /// Storing the state is also what kills or revives him, as IsDead is worked out from it:
    /// FreeFalling and Dead make it true, Running makes it false. SetDefaultMovementState comes
    /// through here, so an override sees that change as well.
    /// </summary>
    public virtual void ChangeMovementState(MoveState state) => MovementState = state;

    public override void HitEnter(Hit hit) => NotYet.Say();
    /// <summary>
    /// Does nothing, unlike the two beside it, so a subclass that must know when a contact ends has
    /// to override it.
    /// </summary>
    public override void HitExit(Collider collider) { }
    public override void HitStay(Hit hit) => NotYet.Say();
    public virtual void DisableController() => NotYet.Say();
    public virtual void OnEnableController(float forwardOffset) => NotYet.Say();
    public virtual void AdjustCameraToLane(Lane lane) => NotYet.Say();
    /// <summary>
    /// Reads CurrentLane at the moment of the call; a lane that is only requested does not count.
    /// </summary>
    public virtual void AdjustCameraToCurrentLane() => AdjustCameraToLane(CurrentLane);
    public virtual void SetHighJumpStatus(bool on) => NotYet.Say();
    public virtual void CancelJump(float duration, bool backToRunning) => NotYet.Say();
    public virtual void WarpToLane(Lane lane, float seconds) => NotYet.Say();
    public virtual void PlayDeathAnim() => NotYet.Say();
    public virtual void ForceEnterRamp(Hit hit) => NotYet.Say();
    public virtual void EnterRamp(Hit hit) => NotYet.Say();
    public virtual void ExitRamp() => NotYet.Say();
    public virtual void RunContinued() => NotYet.Say();
    public virtual void RunEnded() => NotYet.Say();
    public virtual bool PerformPunch(LaneObject target) => NotYet.Answer(false);

    // Called by name after a delay.
    public virtual void SetDefaultMovementState() => ChangeMovementState(MoveState.Running);
    public virtual void ResumeAfterContinue() => NotYet.Say();
    public virtual void EndRun() => NotYet.Say();
}
