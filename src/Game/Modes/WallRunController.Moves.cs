/*
 * Answers the movement calls for running on walls: swipes, holds, collisions, and the pausing and
 * resuming of routines. The curve comes straight from the mode's settings.
 */
namespace Game;

public sealed partial class WallRunController
{
    public override void MoveRight(float swipe) => NotYet.Say();
    public override void MoveLeft(float swipe) => NotYet.Say();
    public override void Jump(float swipe) => NotYet.Say();
    public override void Slide(float swipe) => NotYet.Say();
    public override bool Hold() => NotYet.Answer(false);
    public override void Release() => NotYet.Say();
    public override void ForceStopAllMovement() => NotYet.Say();
    public override void InterruptAllMovement() => NotYet.Say();
    public override CurveSettings GetCurveSettings() => Settings.CurveSettings;
    public override void HeadOnCollision(LaneObject hit) => NotYet.Say();
    public override void SideCollision(LaneObject hit) => NotYet.Say();
    /// <summary>
    /// Only stores the state. It neither checks the change nor starts or stops a movement, so a
    /// caller has to see to that itself.
    /// </summary>
    public override void ChangeMovementState(MoveState state) => MovementState = state;
    public override JobStatus StartMovementLoops() => NotYet.Answer<JobStatus>(JobStatus.Done);
    public override void ResumeRoutines() => NotYet.Say();
    public override void PauseRoutines() => NotYet.Say();
}
