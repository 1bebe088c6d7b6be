using System.Text;

namespace Game;

/// <summary>The energies of a run: the gloves, and the progress of its mission.</summary>
public sealed partial class EnergyController : Component
{
    [IndexedBy(typeof(EnergyType))] public Energy[] energies = [];

    private readonly List<EnergyType> recoveringEnergies = [];

    public RuntimeEnergy[] runtimeEnergies { get; set; } = [];
    public UiCanvas_GamePlay? gameplayCanvas { get; set; }
    /// <summary>The letters of the word, blank where one is missing.</summary>
    public StringBuilder lettersCollected { get; set; } = new();
    public List<char> lettersLeft { get; set; } = [];
    /// <summary>No value changes, neither by itself nor from outside.</summary>
    public bool paused { get; set; }

    private static RunStatistics RunValues => Main.instance!.RuntimeStatisticsValues;

    public Energy GetEnergy(EnergyType type) => energies[(int)type];
    public RuntimeEnergy GetRuntimeEnergy(EnergyType type) => runtimeEnergies[(int)type];
    public bool IsEnergyPaused(EnergyType type) => runtimeEnergies[(int)type].valueMultiplier <= 0 || paused;

    public bool HasEnergyLeft(EnergyType type)
    {
        ref RuntimeEnergy energy = ref runtimeEnergies[(int)type];
        return type == EnergyType.Power && energy.curValueInt >= 0 || energy.curValueFloat > energy.loseGameAmount;
    }

    public void SetEnergyRecover(EnergyType type)
    {
        if (!recoveringEnergies.Contains(type)) recoveringEnergies.Add(type);
    }

    protected override void OnCreate()
    {
        runtimeEnergies = Array.ConvertAll(energies, energy => new RuntimeEnergy(energy.energyType));
        paused = true;
    }

    protected override void OnLate()
    {
        if (paused) return;
        // The end of a stage sets its energy up anew, and may add to the list.
        for (int i = 0; i < recoveringEnergies.Count; i++) Recover(recoveringEnergies[i]);
    }

    private void Recover(EnergyType type)
    {
        ref RuntimeEnergy energy = ref runtimeEnergies[(int)type];
        float change = energy.energyRecoveryRate * Time.Delta * energy.valueMultiplier;
        energy.curValueFloat = Math.Clamp(energy.curValueFloat + change, 0, 1);
        Changed(type, energy.curValueFloat);
    }
}
