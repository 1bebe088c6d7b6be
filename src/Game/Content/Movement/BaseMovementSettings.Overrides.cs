/*
 * Changes the speeds while keeping the designers' values in the Orig fields. The first change
 * through a setter saves the old speed, and the multipliers always start from that saved speed.
 */
namespace Game;

public partial class BaseMovementSettings
{
    public void SetMovementSpeed(float value)
    {
        // NaN marks that nothing is saved yet. Without this check a second change would save an
        // already changed speed.
        if (float.IsNaN(OrigMovementSpeed)) OrigMovementSpeed = MovementSpeed;
        MovementSpeed = value;
    }

    /// <summary>Multiplies the designers' speed each time, so that factors never add up.</summary>
    public void MultiplyMovementSpeed(float factor)
    {
        // Sets the speed to itself only to have it saved. From 20, a factor of 1.5 gives 30, and a
        // later factor of 2 gives 40, not 60.
        SetMovementSpeed(MovementSpeed);
        MovementSpeed = OrigMovementSpeed * factor;
    }

    public void SetMaxMovementSpeed(float value)
    {
        if (float.IsNaN(OrigMaxMovementSpeed)) OrigMaxMovementSpeed = MaxMovementSpeed;
        MaxMovementSpeed = value;
    }

    public void MultiplyMaxMovementSpeed(float factor)
    {
        SetMaxMovementSpeed(MaxMovementSpeed);
        MaxMovementSpeed = OrigMaxMovementSpeed * factor;
    }
}
