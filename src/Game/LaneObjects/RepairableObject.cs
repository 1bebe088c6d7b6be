/*
 * Describes how an object of the meta area appears, idles and disappears: its clips, the effects
 * around them and the repair stages. Any clip may be missing, and the Has properties tell which
 * are there.
 */
namespace Game;

/// <summary>A thing of the meta area that a repair brings.</summary>
public sealed partial class RepairableObject : Component
{
    public Clip? appearClip;
    public Clip? disappearClip;
    public Clip? idleLoopClip;
    public Clip? idleEndClip;
    /// <summary>
    /// These three effects apply unless others are set; None has to be chosen explicitly.
    /// </summary>
    public RepairEffect beforeAnimatingEffect = RepairEffect.Effect_Build_DustCloud_Small;
    public RepairEffect afterAnimatingEffect = RepairEffect.Effect_God_Rays_Building_Completed_Small;
    public RepairEffect finalEffect = RepairEffect.Effect_Bling_Building_Completed;
    public Vector3 effectOffsetPos;
    public int stageID;
    /// <summary>Above 0: with so many repairs done the object is gone.</summary>
    public int disappearAnimStageID;
    public bool disableAfterDisappear;

    /// <summary>
    /// Starts as null in spite of its type, so it has to be assigned before anything uses it.
    /// </summary>
    public Animator myAnimator { get; set; } = null!;
    public bool hasDisappeared { get; set; }

    /// <summary>
    /// A caller can ask this first to tell a missing clip from one to be played.
    /// </summary>
    public bool HasAppearAnim => appearClip != null;
    public bool HasDisappearAnim => disappearClip != null;
    public bool HasIdleLoopAnim => idleLoopClip != null;
    public bool HasIdleEndAnim => idleEndClip != null;
    public bool IsPlayingIdleLoop => NotYet.Answer(false);

    // These answer the seconds that they take.
    public float PlayAppearAnim() => NotYet.Answer(0f);
    public float PlayDisppearAnim() => NotYet.Answer(0f);
    public float PlayIdleLoopAnim() => NotYet.Answer(0f);
    public float PlayIdleEndAnim() => NotYet.Answer(0f);

    public void AppearInstantly() => NotYet.Say();
    public void DisappearInstantly() => NotYet.Say();
    public void SetPoweredUp() => NotYet.Say();
    public void StopAnimating() => NotYet.Say();
}
