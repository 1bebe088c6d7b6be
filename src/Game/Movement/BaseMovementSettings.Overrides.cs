/*
 * Changes the speeds at run time while keeping the first values. Each setter calls Remember before
 * it writes, or the changed speed would be kept as the original.
 */
namespace Game;

public partial class BaseMovementSettings
{
    public void SetMovementSpeed(float value)
{
        Remember();
        MovementSpeed = value;
}

/// <summary>Always of the designers' speed, so that factors never add up.</summary>
public void MultiplyMovementSpeed(float factor)
{
        Remember();
        MovementSpeed = OrigMovementSpeed * factor;
}

public void SetMaxMovementSpeed(float value)
{
        Remember();
        MaxMovementSpeed = value;
}

public void MultiplyMaxMovementSpeed(float factor)
{
        Remember();
        MaxMovementSpeed = OrigMaxMovementSpeed * factor;
}

private void Remember()
{
        // NaN means not kept yet; it equals nothing, itself included, hence IsNaN.
        if (float.IsNaN(OrigMovementSpeed)) OrigMovementSpeed = MovementSpeed;
        if (float.IsNaN(OrigMaxMovementSpeed)) OrigMaxMovementSpeed = MaxMovementSpeed;
}
}
