namespace Engine;

/// <summary>Code that a controller's state names, called when the state is entered.</summary>
public abstract class StateBehaviour
{
    public abstract void OnEnter(Animator animator, AnimatorState state, int layer);
}
