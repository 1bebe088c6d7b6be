namespace Engine;

/// <summary>All routines of a host in order of starting, whoever started them.</summary>
internal sealed class RoutineTurns
{
    private readonly List<RunningRoutine> all = [];

    public RoutineTurns(World world) => world.SwitchedOff += EndBound;

    public static RoutineTurns Current { get; set; } = new(World.Current);

    public IReadOnlyList<RunningRoutine> All => all;

    public RoutineHandle Start(RunningRoutine routine)
    {
        MainThread.Check();
        all.Add(routine);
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

    private void EndBound(Component component)
    {
        for (int i = 0; i < all.Count; i++)
            if (ReferenceEquals(all[i].Bound, component)) all[i].End();
    }
}
