namespace Game;

/// <summary>The state of one energy in a run.</summary>
public struct RuntimeEnergy(EnergyType type)
{
    public EnergyType energyType = type;
    public float curValueFloat;
    public float valueMultiplier;
    /// <summary>Change a second while it recovers; negative drains.</summary>
    public float energyRecoveryRate;
    /// <summary>At or below this value the energy is used up, at or above the next one the stage is reached.</summary>
    public float loseGameAmount;
    public float winGameAmount;
    public int curValueInt;
    public bool win;
}
