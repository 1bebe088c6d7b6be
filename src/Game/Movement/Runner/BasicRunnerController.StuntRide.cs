/*
 * Holds what a stunt ride needs while it lasts: its display, two effects, its coins and the handle
 * of its routine.
 */
namespace Game;

public sealed partial class BasicRunnerController
{
    /// <summary>Counts the flight down in the run's display.</summary>
    internal Node? StuntIndicator { get; set; }
    internal EffectPlayer? StuntFireEffect { get; set; }
    internal EffectPlayer? StuntSpeedLinesEffect { get; set; }
    /// <summary>
    /// The list itself cannot be replaced, only its contents, so it is never null.
    /// </summary>
    public List<StuntCoin> stuntCoins { get; } = [];
    public RoutineHandle StuntRideHandle { get; set; }

    internal IEnumerator<Wait> StuntVehicleRide() => NotYet.Routine();
    public void TryReleasingStuntCoins() => NotYet.Say();
}
