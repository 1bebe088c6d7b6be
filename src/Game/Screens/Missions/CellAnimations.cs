namespace Game;

public enum CellAnimationKind { ActivateCell, DeactivateCell }

public struct CellAnimations
{
    public CellAnimationKind cellAnimation;
    public Clip? cellAnimationClip;
}
