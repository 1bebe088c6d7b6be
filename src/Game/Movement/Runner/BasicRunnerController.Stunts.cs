namespace Game;

public sealed partial class BasicRunnerController
{
    public StuntAreaState InStuntArea { get; set; }
    public StuntPhase StuntState { get; set; }
    /// <summary>Where in its area a stunt began, from 0 to 1.</summary>
    public float StuntTiming { get; set; }
    internal float StuntAreaStart { get; set; }
    internal float StuntAreaEnd { get; set; }
    /// <summary>So far a stunt that comes too late is still looked for.</summary>
    internal float StuntAreaEndLate { get; set; }
    internal float StuntAreaX { get; set; }
    public LaneAsset? StuntLaneAsset { get; set; }
    internal Block? StuntBlock { get; set; }
    internal int StuntClipOverrideCount { get; set; }
    /// <summary>The next landing clears the road ahead.</summary>
    internal bool LandingImpactPending { get; set; }
    public RoutineHandle PerformStuntHandle { get; set; }

    public bool StuntInProgress => StuntState != StuntPhase.None;

    public float GetCurrentStuntTiming() => NotYet.Answer(0f);
    public int GetStuntAreaIndex() => NotYet.Answer(0);
    /// <summary>What a jump does: in a stunt area it is a stunt.</summary>
    internal void RequestJump() => NotYet.Say();
    internal IEnumerator<Wait> PerformStunt(bool waitForLanding) => NotYet.Routine();
    internal void HandleLanding() => NotYet.Say();
    public void EndStunt(bool impactOnLanding) => NotYet.Say();
    internal void FinishStunt() => NotYet.Say();
    public void StuntAreaExpired(bool cancelled, bool markUsed) => NotYet.Say();
    public void OverrideStuntClips(Clip[]? clips) => NotYet.Say();
    internal void ApplyStuntCamera() => NotYet.Say();
    internal void ResetStuntCamera() => NotYet.Say();
}
