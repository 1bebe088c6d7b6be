namespace Game;

/// <summary>Questions about animators that the game asks often.</summary>
public static partial class AnimatorParameterCache
{
    private const int MaxControllers = 41;

    private static readonly AnimatorParameterSet None = new([]);
    private static readonly Dictionary<Controller, AnimatorParameterSet> Sets = new(ReferenceEqualityComparer.Instance);

    public static AnimatorParameterSet GetParameterSet(Animator animator)
    {
        if (animator.Controller.Live() is not Controller controller) return None;
        if (Sets.TryGetValue(controller, out AnimatorParameterSet? known)) return known;
        // Characters leave controllers of their own behind: now and then all go.
        if (Sets.Count >= MaxControllers) Sets.Clear();
        return Sets[controller] = new AnimatorParameterSet(animator.Parameters);
    }

    public static void ClearCache() => Sets.Clear();

    public static void ResetTriggers(Animator animator)
    {
        foreach (int trigger in GetParameterSet(animator).triggers) animator.ResetTrigger(trigger);
    }

    /// <summary>Sets the trigger alone: no other that was asked for before comes in between.</summary>
    public static void SetOnlyTrigger(Animator? animator, int id)
    {
        if (animator == null) return;
        ResetTriggers(animator);
        animator.SetTrigger(id);
    }

    public static void SetOnlyTrigger(Animator? animator, string name) => SetOnlyTrigger(animator, Animator.Id(name));

    /// <summary>Sets every parameter as the controller defines it, and no trigger.</summary>
    public static void ResetToDefaults(Animator animator)
    {
        AnimatorParameterSet set = GetParameterSet(animator);
        foreach (Parameter parameter in set.intParams) animator.SetInt(parameter.Id, (int)parameter.Default);
        foreach (Parameter parameter in set.floatParams) animator.SetFloat(parameter.Id, parameter.Default);
        foreach (Parameter parameter in set.boolParams) animator.SetBool(parameter.Id, parameter.Default != 0);
        ResetTriggers(animator);
    }

    /// <summary>Whether there is a trigger of that name; other parameters don't count.</summary>
    public static bool HasTrigger(Animator animator, string name) => GetParameterSet(animator).triggers.Contains(Animator.Id(name));

    public static bool HasParameter(Animator animator, int id)
    {
        AnimatorParameterSet set = GetParameterSet(animator);
        return Has(set.intParams, id) || Has(set.floatParams, id) || Has(set.boolParams, id) || set.triggers.Contains(id);
    }

    /// <summary>In seconds; 0 for a clip that the animator does not have.</summary>
    public static float GetClipLength(Animator animator, string clipName)
    {
        if (animator.Controller.Live() is not Controller controller) return 0;
        IReadOnlyList<ClipInfo> clips = controller.Clips;
        for (int i = 0; i < clips.Count; i++)
            if (clips[i].Name == clipName) return clips[i].Length;
        return 0;
    }

    private static bool Has(Parameter[] parameters, int id)
    {
        foreach (Parameter parameter in parameters)
            if (parameter.Id == id) return true;
        return false;
    }
}
