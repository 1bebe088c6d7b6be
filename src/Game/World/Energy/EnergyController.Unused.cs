// Nothing in the game calls these yet. Tests let the runner die by a fall.
namespace Game;

public sealed partial class EnergyController
{
    public void UpdateEnergyFill(EnergyType type) =>
        Show(type, runtimeEnergies[(int)type].curValueFloat, energies[(int)type].energyFillAmountMax);

    /// <summary>Has no effect: a bump from the side costs nothing.</summary>
    public void ProcessSideCollisionEnergyLoss() { }
    public void ProcessFallingOffTrackEnergyLoss() => AddToEnergyValue(EnergyType.Power, -int.MaxValue);

    public bool IsPowerMaxed => runtimeEnergies[(int)EnergyType.Power].curValueInt >= LaneObject.General.MaxPower;

    public void SetEnergyMultiplier(EnergyType type, float multiplier) => runtimeEnergies[(int)type].valueMultiplier = multiplier;

    public void DisableEnergyRecover(EnergyType type) => recoveringEnergies.Remove(type);
    public void DisableAllEnergiesRecover() => recoveringEnergies.Clear();
}
