/*
 * Gives each way of moving its hooks for dying, being continued and ending the run, all handed on
 * to NotYet. The two energy checks and Continue are not virtual, so a subclass cannot override
 * them. Nothing here writes MovementState, from which IsDead is worked out.
 */
namespace Game;

public abstract partial class MovementController
{
    public bool CheckCollisionEnergyDeath() => NotYet.Answer(false);
    public void CheckMissionEnergyDeath() => NotYet.Say();
    public virtual void CollisionDeath() => NotYet.Say();
    public virtual void DropDownDeath() => NotYet.Say();
    public virtual void PlayDeathAnim() => NotYet.Say();
    public virtual void TargetReached() => NotYet.Say();
    public virtual void RunContinued() => NotYet.Say();
    public virtual void RunEnded() => NotYet.Say();
    public void Continue() => NotYet.Say();
    // Called by name after a delay.
    public virtual void ResumeAfterContinue() => NotYet.Say();
    public virtual void EndRun() => NotYet.Say();
}
