/*
 * Keeps what a lane object needs while it flies off or moves to a target, and tells whether it can
 * be destroyed.
 */
namespace Game;

public sealed partial class LaneObject
{
    public RoutineHandle flyOffRoutineHandle { get; set; }
    public LaneObjectMoveTowards? moveTowardsTarget { get; set; }

    /// <summary>
    /// The "or" joins only the two destroy types, so a ramp collider rules out both.
    /// </summary>
    public bool CanBeDestroyed => destroyType is LaneObjectDestroyType.Default or LaneObjectDestroyType.FlyOff && RampCollider == null
        && ObjectType is not (LaneObjectType.Obstacle_Trigger or LaneObjectType.Collectable_SuperHero);
    public void PlayDestroyEffect() => NotYet.Say();
    public void SpawnCoinsFromThisObject() => NotYet.Say();
    public void FlyOff(bool playEffect, bool ignored) => NotYet.Say();
    public void FlyOffEnd() => NotYet.Say();
    public void ClearMoveTowards() => NotYet.Say();
    public void AboutToReturnToPool(Block? block) => NotYet.Say();
}
