/*
 * Plays the states of the shared controller on one piece. The Play methods start a state and
 * answer its clip's length, while the Instantly methods go straight to a state's last frame.
 * OnCreate has to run first, as it fetches the animator and puts the piece's own clips in. The
 * IdleLoop and PoweredUp flags live in the animator and decide how the piece rests.
 */
namespace Game;

// The states of the controller that all pieces share. Each has its own clips for them.
public sealed partial class RepairableObject
{
    private const string Appear = "Appear", Disappear = "Disappear", IdleLoop = "IdleLoop", IdleEnd = "IdleEnd";
    private static readonly int IdleLoopFlag = Animator.Id(IdleLoop), PoweredUpFlag = Animator.Id("PoweredUp"),
        StopTrigger = Animator.Id("Stop");

    public bool IsPlayingIdleLoop => HasIdleLoopAnim && myAnimator.GetBool(IdleLoopFlag);

    // These answer the seconds that they take, 0 for a piece without such a clip.
    public float PlayAppearAnim()
    {
        if (appearClip == null) return 0;
        myAnimator.Play(Appear);
        // The flag goes up while Appear has only begun, so IsPlayingIdleLoop is already true
        // during it.
        if (HasIdleLoopAnim) SetIdleLoop(true);
        return appearClip.Length;
    }

    public float PlayDisppearAnim()
    {
        if (disappearClip == null) return 0;
        myAnimator.Play(Disappear);
        hasDisappeared = true;
        return disappearClip.Length;
    }

    public float PlayIdleLoopAnim()
    {
        if (idleLoopClip == null) return 0;
        SetIdleLoop(true);
        myAnimator.Play(IdleLoop);
        return idleLoopClip.Length;
    }

    public float PlayIdleEndAnim()
    {
        if (idleEndClip == null) return 0;
        myAnimator.Play(IdleEnd);
        return idleEndClip.Length;
    }

    /// <summary>Shows the piece as it looks when its repair is long done.</summary>
    public void AppearInstantly()
    {
        // With an ID of 3 the piece is gone from the third repair on; with 2 repairs done, or an
        // ID of 0, it is shown.
        if (disappearAnimStageID > 0 && DataHandler.instance!.GetMissionFixedDoneCount() >= disappearAnimStageID)
        {
            DisappearInstantly();
            return;
        }
        JumpToEnd(Appear);
        if (HasIdleLoopAnim) PlayIdleLoopAnim();
        // This comes after the loop was started and replaces it with the end pose, unless
        // SetPoweredUp has been called before.
        if (HasIdleEndAnim && !myAnimator.GetBool(PoweredUpFlag)) JumpToEnd(IdleEnd);
    }

    public void DisappearInstantly()
    {
        JumpToEnd(Disappear);
        hasDisappeared = true;
    }

    public void SetPoweredUp()
    {
        myAnimator.SetBool(PoweredUpFlag, true);
        if (!HasIdleLoopAnim) return;
        SetIdleLoop(true);
        MissionFixes.instance.Live()?.PlayRepairableEffect(RepairEffect.Effect_Building_Electricity_Power_On, this);
    }

    public void StopAnimating()
    {
        AnimatorParameterCache.ResetToDefaults(myAnimator);
        myAnimator.SetTrigger(StopTrigger);
    }

    internal void SetIdleLoop(bool on) => myAnimator.SetBool(IdleLoopFlag, on);

    // Clips call these.
    public void AnimEventShowBasement()
    {
        GameLog.Write(this, GameLogLevel.DLevel2, nameof(AnimEventShowBasement));
        CameraController.instance.Live()?.ActivateMetaBasementCamera();
    }

    public void AnimEventShowGenerator()
    {
        GameLog.Write(this, GameLogLevel.DLevel2, nameof(AnimEventShowGenerator));
        CameraController.instance.Live()?.ActivateMetaGeneratorCamera();
    }

    /// <summary>
    /// The last argument is a share of the clip, so 1 means its end, whatever its length.
    /// </summary>
    private void JumpToEnd(string state) => myAnimator.Play(state, layer: 0, 1);
}
