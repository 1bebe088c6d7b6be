/*
 * Holds the clips, effects and stage numbers of one piece, and gives it an animator controller of
 * its own when it is created. OnCreate takes the clip pairs of the shared controller, replaces
 * four of them and hands the result to the animator. The animation methods then play the same
 * state names on all pieces and check the clip fields for null first.
 */
namespace Game;

/// <summary>A thing of the meta area that a repair brings.</summary>
public sealed partial class RepairableObject : Component
{
    public Clip? appearClip;
    public Clip? disappearClip;
    public Clip? idleLoopClip;
    public Clip? idleEndClip;
    public RepairEffect beforeAnimatingEffect = RepairEffect.Effect_Build_DustCloud_Small;
    public RepairEffect afterAnimatingEffect = RepairEffect.Effect_God_Rays_Building_Completed_Small;
    public RepairEffect finalEffect = RepairEffect.Effect_Bling_Building_Completed;
    public Vector3 effectOffsetPos;
    public int stageID;
    /// <summary>Above 0: with so many repairs done the object is gone.</summary>
    public int disappearAnimStageID;
    public bool disableAfterDisappear;

    public Animator myAnimator { get; set; } = null!;
    public OverrideController overrideController { get; private set; } = null!;
    public AnimationClipOverrides clipOverrides { get; private set; } = null!;
    /// <summary>
    /// Set when the disappearing starts, not when its clip has ended.
    /// </summary>
    public bool hasDisappeared { get; set; }
    public bool HasDisappearAnim => disappearClip != null;
    public bool HasIdleLoopAnim => idleLoopClip != null;
    public bool HasIdleEndAnim => idleEndClip != null;

    protected override void OnCreate()
    {
        myAnimator = Node.Get<Animator>()!;
        // Each refresh of the area switches its pieces off and on.
        myAnimator.KeepState = true;
        // Wraps the controller that the animator has now, so this must come before the assignment
        // at the end.
        overrideController = new OverrideController(myAnimator.Controller!);
        List<ClipOverride> pairs = overrideController.Overrides;
        clipOverrides = new AnimationClipOverrides(pairs.Count);
        clipOverrides.AddRange(pairs);
        // These names are also the states that get played, so a change to one affects both uses.
        clipOverrides.SetOverride(Appear, appearClip);
        clipOverrides.SetOverride(Disappear, disappearClip);
        clipOverrides.SetOverride(IdleLoop, idleLoopClip);
        clipOverrides.SetOverride(IdleEnd, idleEndClip);
        overrideController.SetOverrides(clipOverrides);
        myAnimator.Controller = overrideController;
    }
}
