namespace Game;

public abstract partial class MovementController
{
    // Each way of moving does these in its own manner, or nothing.
    public abstract void MoveRight(float swipe);
    public abstract void MoveLeft(float swipe);
    public abstract void Jump(float swipe);
    public abstract void Slide(float swipe);
    /// <summary>Answers whether the hold was taken.</summary>
    public abstract bool Hold();
    public abstract void Release();
    public abstract void ForceStopAllMovement();
    public abstract void InterruptAllMovement();
    public abstract void HeadOnCollision(LaneObject hit);
    public abstract void SideCollision(LaneObject hit);
}
