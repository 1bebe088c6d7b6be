namespace Game;

public sealed partial class EnergyController
{
    public void AddToEnergyValue(EnergyType type, int delta)
    {
        long sum = (long)runtimeEnergies[(int)type].curValueInt + delta;
        // Whoever takes everything must not wrap round to plenty.
        SetEnergyValue(type, (int)Math.Clamp(sum, int.MinValue, int.MaxValue));
    }

    public void SetEnergyValue(EnergyType type, int value)
    {
        if (paused) return;
        runtimeEnergies[(int)type].curValueInt = value;
        Changed(type, value);
    }

    /// <summary>Changes the energy of a mission; the gloves are counted in whole numbers.</summary>
    public void AddToEnergyValue(EnergyType type, float delta, bool clamp)
    {
        if (paused || type == EnergyType.Power) return;
        ref RuntimeEnergy energy = ref runtimeEnergies[(int)type];
        energy.curValueFloat += delta;
        if (clamp) energy.curValueFloat = Math.Clamp(energy.curValueFloat, 0, 1);
        Changed(type, energy.curValueFloat);
    }

    /// <inheritdoc cref="AddToEnergyValue(EnergyType, float, bool)"/>
    public void SetEnergyValue(EnergyType type, float value)
    {
        if (paused || type == EnergyType.Power) return;
        runtimeEnergies[(int)type].curValueFloat = value;
        // The display writes the points of stunts itself.
        if (type == EnergyType.Mission_Get_StuntPoints) CheckMissionWinLose(type);
        else Changed(type, value);
    }

    /// <inheritdoc cref="AddToEnergyValue(EnergyType, float, bool)"/>
    public void AdjustEnergy(EnergyType type, float value) => SetEnergyValue(type, runtimeEnergies[(int)type].valueMultiplier * value);

    /// <summary>The price of a collision head on: the runner survives as many as he has gloves.</summary>
    public void ProcessHeadOnCollisionEnergyLoss(LaneObjectType hit)
    {
        if (LaneObject.General.IsFlagEnabled(GeneralConfigFlags.EnableInstakill)) SetEnergyValue(EnergyType.Power, int.MinValue);
        else
        {
            if (runtimeEnergies[(int)EnergyType.Power].curValueInt >= 1) UIController.instance!.PlayPowerDecreaseAnim();
            GameStateFlags.AddRunStatistic(StatId.GlovesUsed, 1);
            AddToEnergyValue(EnergyType.Power, -1);
        }
        LevelController.instance!.CheckHidableCollectablesVisibility(null);
    }

    private void Changed(EnergyType type, float value)
    {
        Show(type, value, runtimeEnergies[(int)type].winGameAmount);
        if (type != EnergyType.Power) CheckMissionWinLose(type);
    }

    // The run begins before its display is open.
    private void Show(EnergyType type, float value, float max) => gameplayCanvas.Live()?.UpdateBarFill(type, value, max);
}
