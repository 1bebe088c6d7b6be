namespace Game;

/// <summary>Flies through space along a trail of coins.</summary>
public sealed partial class SuperHeroController : MovementController
{
    public Vector3 FlyStartPosition;
}
