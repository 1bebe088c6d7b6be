namespace Engine;

/// <summary>All routines of a host in order of starting, whoever started them.</summary>
internal sealed class RoutineTurns
{
    private readonly List<RunningRoutine> all = [];

    // Asked here, because a call of EndBound allocates, and most components that are switched off have no routines.
    public RoutineTurns(World world) => world.SwitchedOff += component =>
    {
        if (component.HasRoutines) EndBound(component);
    };

    /// <summary>How many have not ended.</summary>
    public int Running => all.Count(static routine => !routine.Ended);

    public static RoutineTurns Current { get; set; } = new(World.Current);

    public RoutineHandle Start(RunningRoutine routine)
    {
        MainThread.Check();
        all.Add(routine);
        if (routine.Bound is { } component) component.HasRoutines = true;
        routine.Step();
        return routine.Ended ? default : new RoutineHandle(routine);
    }

    public void Run(Segment segment)
    {
        int count = all.Count;
        for (int i = 0; i < count; i++)
            if (all[i].Segment == segment && all[i].IsDue) all[i].Step();
        all.RemoveAll(static routine => routine.Ended);
    }

    /// <summary>Ends all that run now; one that a finally block starts meanwhile lives on.</summary>
    public void End(Predicate<RunningRoutine> which)
    {
        int count = all.Count;
        for (int i = 0; i < count; i++)
            if (which(all[i])) all[i].End();
    }

    private void EndBound(Component component)
    {
        component.HasRoutines = false;
        End(routine => ReferenceEquals(routine.Bound, component));
    }
}
