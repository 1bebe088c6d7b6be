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
}
