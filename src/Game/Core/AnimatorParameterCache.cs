namespace Game;

/// <summary>Questions about animators that the game asks often.</summary>
public static partial class AnimatorParameterCache
{
    public static void ClearCache() => NotYet.Say();
    public static void ResetTriggers(Animator animator) => NotYet.Say();
    /// <summary>Every parameter as the controller defines it, and no trigger set.</summary>
    public static void ResetToDefaults(Animator animator) => NotYet.Say();
    /// <summary>Other parameters of that name don't count.</summary>
    public static bool HasTrigger(Animator animator, string name) => NotYet.Answer(false);

    /// <summary>In seconds; 0 for a clip that the animator does not have.</summary>
    public static float GetClipLength(Animator animator, string clipName)
    {
        if (animator.Controller.Live() is not Controller controller) return 0;
        IReadOnlyList<ClipInfo> clips = controller.Clips;
        for (int i = 0; i < clips.Count; i++)
            if (clips[i].Name == clipName) return clips[i].Length;
        return 0;
    }
}
