namespace Game;

/// <summary>How the display shows one energy.</summary>
public sealed class Energy
{
    public EnergyType energyType;
    public float energyFillAmountMin;
    public float energyFillAmountMax;

    public float GetFillAmount(float t) => energyFillAmountMin + (energyFillAmountMax - energyFillAmountMin) * t;
}
