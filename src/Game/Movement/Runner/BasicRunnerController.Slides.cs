namespace Game;

public sealed partial class BasicRunnerController
{
    public bool SlideInProgress { get; set; }
    internal bool SlideRequestPending { get; set; }
    internal bool SlideStopRequested { get; set; }
    /// <summary>He rolls when he lands next.</summary>
    internal bool RollRequestPending { get; set; }
    // In seconds; he slides and rolls the same way at any speed.
    internal float SlideDuration { get; set; }
    internal float RollDuration { get; set; }
    internal float SlideClipLength { get; set; }
    internal RoutineHandle SlideLoopHandle { get; set; }

    internal void StopSlide() => NotYet.Say();
    internal void UpdateSlideDurations() => NotYet.Say();
    internal IEnumerator<Wait> SlideLoop() => NotYet.Routine();
}
