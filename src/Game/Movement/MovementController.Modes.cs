namespace Game;

public abstract partial class MovementController
{
    // What each way of moving does in its own manner.
    public abstract void MoveRight(float swipe);
    public abstract void MoveLeft(float swipe);
    public abstract void Jump(float swipe);
    public abstract void Slide(float swipe);
    /// <summary>Whether the hold was taken.</summary>
    public abstract bool Hold();
    public abstract void Release();
    public abstract void ForceStopAllMovement();
    public abstract void InterruptAllMovement();
    public abstract CurveSettings GetCurveSettings();
    public abstract void HeadOnCollision(LaneObject hit);
    public abstract void SideCollision(LaneObject hit);
    public abstract void ChangeMovementState(MoveState state);
    /// <summary>One step of the slow start.</summary>
    public abstract JobStatus StartMovementLoops();
    public abstract void ResumeRoutines();
    public abstract void PauseRoutines();

    public override void HitEnter(Hit hit) => NotYet.Say();
    public override void HitExit(Collider collider) => NotYet.Say();
    public override void HitStay(Hit hit) => NotYet.Say();
    public override void CheckHighGround() => NotYet.Say();
    public virtual void DisableController() => NotYet.Say();
    public virtual void OnEnableController(float forwardOffset) => NotYet.Say();
    public virtual void AdjustCameraToLane(Lane lane) => NotYet.Say();
    public virtual void AdjustCameraToCurrentLane() => NotYet.Say();
    public virtual void SetHighJumpStatus(bool on) => NotYet.Say();
    public virtual void CancelJump(float duration, bool backToRunning) => NotYet.Say();
    public virtual void SetDefaultMovementState() => NotYet.Say();
    public virtual void WarpToLane(Lane lane, float seconds) => NotYet.Say();
    public virtual void PlayDeathAnim() => NotYet.Say();
    public virtual void ForceEnterRamp(Hit hit) => NotYet.Say();
    public virtual void EnterRamp(Hit hit) => NotYet.Say();
    public virtual void ExitRamp() => NotYet.Say();
    public virtual void TargetReached() => NotYet.Say();
    public virtual void CollisionDeath() => NotYet.Say();
    public virtual void DropDownDeath() => NotYet.Say();
    public virtual void RunContinued() => NotYet.Say();
    public virtual void ResumeAfterContinue() => NotYet.Say();
    public virtual void RunEnded() => NotYet.Say();
    public virtual void EndRun() => NotYet.Say();
    public virtual bool PerformPunch(LaneObject target) => NotYet.Answer(false);
}
