namespace Game;

public sealed partial class BasicRunnerController
{
    public bool LaneChangeInProgress { get; set; }
    public bool LaneChangeRequestPending { get; set; }
    /// <summary>The request is to be read again: he turns back.</summary>
    internal bool LaneChangeCancelRequested { get; set; }
    /// <summary>He hops on his way over.</summary>
    internal bool LaneChangeHop { get; set; }
    internal RoutineHandle LaneChangeLoopHandle { get; set; }

    public void ChangeLane(Lane lane, bool ignored) => NotYet.Say();
    internal VirtualCamera? GetLaneCamera(Lane lane) => NotYet.Answer<VirtualCamera?>(null);
    internal IEnumerator<Wait> LaneChangeLoop() => NotYet.Routine();
}
