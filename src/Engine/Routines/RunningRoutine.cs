/*
 * Drives one iterator from wait to wait. IsDue tells whether the present wait is over, Step
 * advances the iterator once and turns the wait it yields into a due value, and End disposes it.
 * An exception in a step is reported and ends the routine, since goesOn then stays false.
 */
namespace Engine;

/// <summary>An iterator with what decides on its next step.</summary>
internal sealed class RunningRoutine(IEnumerator<Wait> steps, Routines? scheduler, Component? bound, Segment segment, string? tag)
{
    private Wait wait;
    private double due;
    private int lastFrame;
    private bool stepping;
    private bool disposed;

    public Routines? Scheduler => scheduler;
    public Component? Bound => bound;
    public Segment Segment => segment;
    public string? Tag => tag;
    public bool Paused { get; set; }
    public bool Ended { get; private set; }

    /// <summary>
    /// The frame number of the last step bars a second one in the same frame, even after Frames(0),
    /// whose wait is over at once.
    /// </summary>
    public bool IsDue => !Ended && !Paused && lastFrame != Time.FrameCount && wait.Kind switch
    {
        WaitKind.Frames => Time.FrameCount >= due,
        WaitKind.Seconds => Time.Clock.Reached(due),
        WaitKind.RealSeconds => Time.Clock.ReachedReal(due),
        WaitKind.Other => !wait.Other.IsRunning,
        _ => true,
    };

    public void Step()
    {
        lastFrame = Time.FrameCount;
        stepping = true;
        bool goesOn = false;
        try { goesOn = steps.MoveNext(); }
        catch (Exception e)
        {
            if (bound is not null) Faults.Report(e, bound, "routine");
            else Log.Exception(e, "routine" + (tag is null ? "" : " " + tag));
        }
        stepping = false;
        if (!goesOn || Ended)
        {
            End();
            return;
        }
        wait = steps.Current;
        // Frames(3) yielded in frame 10 gives 13. The cast makes the sum a double; as a float it
        // would lose single frames above 16,777,216.
        due = wait.Kind switch
        {
            WaitKind.Frames => Time.FrameCount + (double)wait.Amount,
            WaitKind.Seconds => Time.Now + wait.Amount,
            WaitKind.RealSeconds => Time.RealNow + wait.Amount,
            _ => 0,
        };
    }

    /// <summary>Ends the routine; one that ends itself finishes its step first. Its finally blocks run.</summary>
    public void End()
    {
        Ended = true;
        // During a step only Ended is set; Step sees it after MoveNext and calls End again to
        // dispose.
        if (stepping || disposed) return;
        disposed = true;
        try { steps.Dispose(); }
        catch (Exception e) { Log.Exception(e, "end of a routine"); }
    }
}
