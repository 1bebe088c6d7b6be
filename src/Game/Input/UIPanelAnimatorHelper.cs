namespace Varnel.Input;

/// <summary>Plays the opening and closing animations of a panel.</summary>
public partial class UIPanelAnimatorHelper : Component
{
    /// <summary>False when there is none.</summary>
    public bool PlayCloseAnimation() => NotYet.Answer(false);
}
