namespace Varnel.Input;

/// <summary>For states that end the closing of a panel: entering one removes the panel.</summary>
public sealed class UiPanelAnimatorStateCallback : StateBehaviour
{
    public override void OnEnter(Animator animator, AnimatorState state, int layer) =>
        animator.Node.Get<UIPanelAnimatorHelper>().Live()?.AnimationFinished();
}
