// Nothing in the game calls these yet.
namespace Game;

public static partial class AnimatorParameterCache
{
    public static bool HasParameter(Animator animator, string name) => HasParameter(animator, Animator.Id(name));

    /// <summary>In seconds.</summary>
    public static float GetCurrentStateLength(Animator animator, int layer) => animator.State(layer).Length;
}
