namespace Game;

public sealed partial class UiCanvas_GamePlay
{
    /// <summary>How the timing of a stunt is judged, from the lowest value on.</summary>
    public StuntThreshold[] stuntThresholds = [];

    /// <summary>The slider of a stunt rests at its final place until the runner clears this.</summary>
    public bool stuntViewFinalized { get; set; }
    internal RoutineHandle stuntRoutine { get; set; }

    public void StuntStarted(float timing, StuntType stuntType, Stunt stunt) => NotYet.Say();
    public void UpdateStuntView(float timing) => NotYet.Say();
    public void UpdateStuntViewFinal(float timing, Stunt stunt) => NotYet.Say();
    public int GetStuntIndex(float timing) => NotYet.Answer(0);
    public int GetStuntScore(float timing, StuntType stuntType) => NotYet.Answer(0);
}
