/*
 * Holds the ramp state and the hooks for hits, collisions and ramps. The hooks hand on to NotYet
 * and leave the ramp state as it is.
 */
namespace Game;

public abstract partial class MovementController
{
    /// <summary>The gap left in front of an obstacle.</summary>
    public const float ContactOffset = 0.1f;

    public bool IsOnRamp { get; set; }
    public float RampHeight { get; set; }
    /// <summary>Where the climb began.</summary>
    public float rampEnterPosZ { get; set; }
    /// <summary>
    /// Set apart from IsOnRamp, with nothing here to keep the two in step, so test it for null
    /// before use.
    /// </summary>
    public Collider? ActiveRampCollider { get; set; }

    public override void HitEnter(Hit hit) => NotYet.Say();
    /// <summary>
    /// Empty, so the end of a contact changes nothing unless a subclass overrides it.
    /// </summary>
    public override void HitExit(Collider collider) { }
    public override void HitStay(Hit hit) => NotYet.Say();
    public override void CheckHighGround() => NotYet.Say();
    public virtual void HeadOnCollision(LaneObject hit) => NotYet.Say();
    public virtual void SideCollision(LaneObject hit) => NotYet.Say();
    public virtual void ForceEnterRamp(Hit hit) => NotYet.Say();
    public virtual void EnterRamp(Hit hit) => NotYet.Say();
    public virtual void ExitRamp() => NotYet.Say();
}
