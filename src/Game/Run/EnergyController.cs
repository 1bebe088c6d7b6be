/*
 * Keeps the energy data of a run in two parallel arrays, energies and runtimeEnergies, both looked
 * up by the number of an EnergyType. GetEnergy and GetRuntimeEnergy index them directly, so both
 * arrays must be filled before either is called. The other methods use none of the fields: they go
 * to NotYet, with a fixed answer where a result is needed.
 */
using System.Text;

namespace Game;

/// <summary>The energies of a run: the gloves, and the progress of its mission.</summary>
public sealed partial class EnergyController : Component
{
    /// <summary>One for each <see cref="EnergyType"/>, in order.</summary>
    public Energy[] energies = [];

    /// <summary>
    /// Shares its order with energies, so the same index in both belongs to the same EnergyType;
    /// resize or reorder them together.
    /// </summary>
    public RuntimeEnergy[] runtimeEnergies { get; set; } = [];
    public UiCanvas_GamePlay? gameplayCanvas { get; set; }
    /// <summary>The letters of the word, blank where one is missing.</summary>
    public StringBuilder lettersCollected { get; set; } = new();
    public List<char> lettersLeft { get; set; } = [];
    public bool paused { get; set; }

    public void InitMission(MissionType type) => NotYet.Say();
    public void InitRuntimeEnergy(EnergyType type, float recoveryRate, float value, float multiplier, float loseAmount,
        float winAmount, int intValue) =>
        NotYet.Say();
    public void SetEnergyRecover(EnergyType type) => NotYet.Say();
    public void DisableEnergyRecover(EnergyType type) => NotYet.Say();
    public void DisableAllEnergiesRecover() => NotYet.Say();
    public void SetEnergyMultiplier(EnergyType type, float multiplier) => NotYet.Say();
    public void AddToEnergyValue(EnergyType type, int delta) => NotYet.Say();
    public void SetEnergyValue(EnergyType type, int value) => NotYet.Say();
    public void AddToEnergyValue(EnergyType type, float delta, bool clamp) => NotYet.Say();
    /// <summary>
    /// The type of the argument picks the overload: 5 goes to the int one, 5f comes here.
    /// </summary>
    public void SetEnergyValue(EnergyType type, float value) => NotYet.Say();
    public void AdjustEnergy(EnergyType type, float value) => NotYet.Say();
    /// <summary>
    /// The cast has no range check: a type numbered 3 needs at least four entries, and a number
    /// outside the array throws.
    /// </summary>
    public Energy GetEnergy(EnergyType type) => energies[(int)type];
    public RuntimeEnergy GetRuntimeEnergy(EnergyType type) => runtimeEnergies[(int)type];
    /// <summary>
    /// The fixed answer is true here but false for the two queries below, so energy counts as left,
    /// not paused and not maxed.
    /// </summary>
    public bool HasEnergyLeft(EnergyType type) => NotYet.Answer(true);
    public bool IsEnergyPaused(EnergyType type) => NotYet.Answer(false);
    public bool IsPowerMaxed => NotYet.Answer(false);
    public void UpdateEnergyFill(EnergyType type) => NotYet.Say();
    public void CheckMissionWinLose(EnergyType type) => NotYet.Say();
    public static EnergyType MissionTypeToEnergyType(MissionType type) => NotYet.Answer<EnergyType>(default);
    public void ProcessHeadOnCollisionEnergyLoss(LaneObjectType hit) => NotYet.Say();
    public void ProcessSideCollisionEnergyLoss() => NotYet.Say();
    public void ProcessFallingOffTrackEnergyLoss() => NotYet.Say();
}
