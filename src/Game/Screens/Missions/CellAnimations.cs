namespace Game;

public enum CellAnimationKind { ActivateCell, DeactivateCell }

public struct CellAnimations
{
    /// <summary>Has no effect: a clip's place in its list tells its kind.</summary>
    public CellAnimationKind cellAnimation;
    public Clip? cellAnimationClip;
}
