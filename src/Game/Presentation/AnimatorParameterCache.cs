namespace Game;

/// <summary>Questions about animators that the game asks often.</summary>
public static partial class AnimatorParameterCache
{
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
