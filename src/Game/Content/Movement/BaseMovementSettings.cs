namespace Game;

public partial class BaseMovementSettings
{
    /// <summary>The bend of the world that this way of moving asks for.</summary>
    public CurveSettings CurveSettings = new();
    public float MovementSpeed = 20;
    public float MaxMovementSpeed = 40;
    /// <summary>The designers' speeds once something has changed them; no number before. A copy begins afresh.</summary>
    [NotStored] public float OrigMovementSpeed = float.NaN;
    [NotStored] public float OrigMaxMovementSpeed = float.NaN;

    // Nothing in the game reads these yet.
    public float HitInterruptDuration = 0.1f;
}
