/*
 * Derives the speeds as a chain: the configured speed plus the steps gained, times
 * SpeedUpModifier, times SpeedFactor. OnFrame makes the forward step from the last of them, so a 0
 * in either factor stops the way forward.
 */
namespace Game;

public abstract partial class MovingObject
{
    /// <summary>0 where the configuration knows only one speed.</summary>
    public float SpeedIncreasePerStep => LaneObject.General.SpeedIncreaseSteps is > 1 and int steps
        ? (BaseSettings.MaxMovementSpeed - BaseSettings.MovementSpeed) / (steps - 1) : 0;

    /// <summary>
    /// From 10 to 20 in 6 steps each step adds 2, so 3 increases give 6 and a base speed of 16.
    /// </summary>
    public float SpeedIncreased => SpeedIncreasePerStep * GameStateFlags.GetRunStatistic(StatId.SpeedIncreaseCount);
    public float BaseMovementSpeed => BaseSettings.MovementSpeed + SpeedIncreased;
    public float TargetMovementSpeed => BaseMovementSpeed * SpeedUpModifier;
    public float CurrentMovementSpeed => TargetMovementSpeed * SpeedFactor;
    public float SpeedModifiedMult => BaseMovementSpeed / BaseSettings.MovementSpeed;

    // A lane object measures hits by these two.
    public float CharacterWidth => ActiveCollider.Live() switch
    {
        SphereCollider sphere => sphere.Radius,
        CapsuleCollider capsule => capsule.Height,
        BoxCollider box => box.Size.X / 2,
        _ => 0,
    };

    public float CharacterHeight => ActiveCollider.Live() switch
    {
        SphereCollider sphere => sphere.Radius,
        CapsuleCollider capsule => capsule.Radius,
        BoxCollider box => box.Size.Y,
        _ => 0,
    };
}
