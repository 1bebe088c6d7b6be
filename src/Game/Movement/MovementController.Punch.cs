/*
 * Lets a way of moving override the punch; the base ignores the target.
 */
namespace Game;

public abstract partial class MovementController
{
    public virtual bool PerformPunch(LaneObject target) => NotYet.Answer(false);
}
