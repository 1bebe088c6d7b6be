namespace Engine;

/// <summary>A scheduler of resumable routines: each gets at most one step a frame.</summary>
public sealed class Routines
{
    /// <summary>The scheduler that most of a program uses.</summary>
    public static Routines Shared { get; internal set; } = new();

    /// <summary>Starts a routine and performs its first step inside the call.</summary>
    public RoutineHandle Run(IEnumerator<Wait> routine, Segment segment = Segment.Frame, string? tag = null) =>
        RoutineTurns.Current.Start(new RunningRoutine(routine, this, null, segment, tag));

    public void Kill(RoutineHandle handle) => handle.Routine?.End();

    public void KillTag(string tag) =>
        RoutineTurns.Current.End(routine => routine.Scheduler == this && routine.Tag == tag);

    /// <summary>Ends all routines of this scheduler; those that components run are not among them.</summary>
    public void KillAll() => RoutineTurns.Current.End(routine => routine.Scheduler == this);

    /// <summary>Holds a routine; what it waits for goes on.</summary>
    public void Pause(RoutineHandle handle)
    {
        if (handle.Routine is { } routine) routine.Paused = true;
    }

    public void Resume(RoutineHandle handle)
    {
        if (handle.Routine is { } routine) routine.Paused = false;
    }

    /// <summary>Runs a routine to its end without giving up the frame; the pump lets finished work of others arrive.</summary>
    public static void ToEnd(IEnumerator<Wait> routine, Action pump)
    {
        using (routine)
        {
            while (routine.MoveNext())
            {
                Thread.Sleep(1);
                pump();
            }
        }
    }
}
