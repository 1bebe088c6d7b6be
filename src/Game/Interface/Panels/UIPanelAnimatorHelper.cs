namespace Varnel.Input;

/// <summary>Plays the opening and closing animations of a panel. They go on while the game's time stands still.</summary>
public class UIPanelAnimatorHelper : Component
{
    public Animator? animator;
    /// <summary>Closes the panel in place of the animator.</summary>
    public ClipPlayer? TimelineClip;

    public string parameterName = "PanelAnimation";
    /// <summary>How the panel opens.</summary>
    public int panelAnimation;
    public string closeParameterName = "CloseAnimation";
    /// <summary>How the panel can close; 0 stands for at once.</summary>
    public int[] closeAnimations = [];
    /// <summary>Which way of closing it is, unless that is left to chance.</summary>
    public int closePanelAnimation;
    public bool randCloseAnimation;

    private bool openAnimationSet;
    private bool timelinePlaying;
    private float timelineTimeLeft;

    /// <summary>Opens the panel in another way. Only before its first frame.</summary>
    public void SetCustomInt(int value)
    {
        if (openAnimationSet) return;
        openAnimationSet = true;
        animator.Live()?.SetInt(parameterName, value);
    }

    /// <summary>Opens the panel once more, the same way.</summary>
    public void PlayOpenAnimation()
    {
        if (animator == null) return;
        animator.Play("Hidden");
        animator.Advance(0);
    }

    /// <summary>False when there is none.</summary>
    public bool PlayCloseAnimation()
    {
        if (TimelineClip != null) return PlayCloseTimeline(TimelineClip);
        if (animator == null || !animator.IsRunning) return false;
        int chosen = closeAnimations.Length == 0 ? 0 : closeAnimations[randCloseAnimation
            ? Main.instance!.RandomGenerator.RangeInclusive(0, closeAnimations.Length - 1) : closePanelAnimation];
        animator.SetInt(closeParameterName, chosen);
        animator.SetTrigger("CloseTrigger");
        return chosen != 0;
    }

    /// <summary>Clips can call this at their end.</summary>
    public void AnimationFinished() => Node.GetAbove<GUIPanelBase>().Live()?.AnimatorEventCall();

    /// <summary>The panel can be drawn before the animator's turn: it is to look then as its opening begins.</summary>
    protected override void OnCreate() => animator.Live()?.Advance(0);

    protected override void OnStart()
    {
        SetCustomInt(panelAnimation);
        if (animator != null) animator.KeepState = true;
    }

    protected override void OnFrame()
    {
        if (!timelinePlaying) return;
        timelineTimeLeft -= Time.UnscaledDelta;
        if (timelineTimeLeft > 0) return;
        timelinePlaying = false;
        AnimationFinished();
    }

    private bool PlayCloseTimeline(ClipPlayer timeline)
    {
        timelineTimeLeft = (float)timeline.Duration;
        if (timelineTimeLeft <= 0) return false;
        timelinePlaying = true;
        timeline.Play();
        return true;
    }
}
