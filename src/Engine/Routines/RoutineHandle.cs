namespace Engine;

/// <summary>Refers to a routine; the default refers to none.</summary>
public readonly record struct RoutineHandle
{
    internal RoutineHandle(RunningRoutine routine) => Routine = routine;

    internal RunningRoutine? Routine { get; }

    public bool IsRunning => Routine is { Ended: false };
}
