/*
 * Turns the names of the animator parameters into ids once, when the type is initialized, so that
 * the movement code can set triggers and values without passing names. The names must match those
 * in the animator exactly, and the compiler cannot check that.
 */
namespace Game;

public abstract partial class MovementController
{
    // Parameters of the character's animator, which the cape and the carried items share.
    public static readonly int ChangeLaneLeftId = Animator.Id("ChangeLaneLeft");
    public static readonly int ChangeLaneRightId = Animator.Id("ChangeLaneRight");
    public static readonly int RunId = Animator.Id("Run");
    public static readonly int RunSpeedId = Animator.Id("RunSpeed");
    public static readonly int SlideId = Animator.Id("Slide");
    public static readonly int JumpId = Animator.Id("Jump");
    public static readonly int JumpTypeID = Animator.Id("JumpType");
    public static readonly int LandId = Animator.Id("Land");
    public static readonly int RollId = Animator.Id("Roll");
    public static readonly int LandQuicklyId = Animator.Id("LandQuickly");
    public static readonly int DropId = Animator.Id("Drop");
    /// <summary>
    /// A flag and not a trigger: SetOnGround writes it for character and cape alike, and CancelJump
    /// reads it to see whether anyone is in the air.
    /// </summary>
    public static readonly int OnGroundId = Animator.Id("OnGround");
    public static readonly int SideCollisionLeftId = Animator.Id("SideCollisionLeft");
    public static readonly int SideCollisionRightId = Animator.Id("SideCollisionRight");
    public static readonly int HasHighJumpId = Animator.Id("HasHighJump");
    /// <summary>
    /// PlayDeathAnim sets this after clearing the other triggers. The cape gets its own trigger
    /// there, by name.
    /// </summary>
    public static readonly int DeathId = Animator.Id("Death");
    public static readonly int ContinueId = Animator.Id("Continue");
    /// <summary>
    /// RunEnded sets this and then waits for the length of the DeathEnd clip, so the two belong
    /// together.
    /// </summary>
    public static readonly int EndId = Animator.Id("End");
    /// <summary>
    /// Set by PerformPunch on the character and on the cape, so both need a parameter of this name.
    /// </summary>
    public static readonly int HitID = Animator.Id("Hit");
    public static readonly int PrepareID = Animator.Id("Prepare");
    public static readonly int SuperHeroID = Animator.Id("SuperHero");
    public static readonly int GlideID = Animator.Id("Glide");
    public static readonly int CompleteGoalID = Animator.Id("Complete_Goal");
    /// <summary>
    /// Holds a parameter id like the others, not a kind of goal.
    /// </summary>
    public static readonly int GoalType = Animator.Id("GoalType");
    public static readonly int RunOnLeftWallId = Animator.Id("RunOnLeftWall");
    public static readonly int RunOnRightWallId = Animator.Id("RunOnRightWall");
    public static readonly int XPositionId = Animator.Id("XPosition");
    public static readonly int StartSuperHeroFlyId = Animator.Id("StartSuperHeroFly");
    public static readonly int SuperHeroLandId = Animator.Id("SuperHeroLand");
    public static readonly int FlyLoopSpeedId = Animator.Id("FlyLoopSpeed");
    public static readonly int RemoveEyelidsID = Animator.Id("RemoveEyelids");
    public static readonly int RemoveEyesID = Animator.Id("RemoveEyes");
    public static readonly int FreezeEyelidMotionID = Animator.Id("FreezeEyelidMotion");
}
