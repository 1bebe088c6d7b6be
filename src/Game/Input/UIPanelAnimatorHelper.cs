namespace Varnel.Input;

/// <summary>Plays the opening and closing animations of a panel.</summary>
public partial class UIPanelAnimatorHelper : Component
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
    /// <summary>Which of them it is, unless that is left to chance.</summary>
    public int closePanelAnimation;
    public bool randCloseAnimation;

    /// <summary>Opens the panel in another way. Only before its first frame.</summary>
    public void SetCustomInt(int value) => NotYet.Say();
    /// <summary>False when there is none.</summary>
    public bool PlayCloseAnimation() => NotYet.Answer(false);
    /// <summary>Clips can call it at their end.</summary>
    public void AnimationFinished() => NotYet.Say();
}
