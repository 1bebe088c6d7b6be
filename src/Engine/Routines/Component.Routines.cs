namespace Engine;

public abstract partial class Component
{
    /// <summary>Runs a routine that ends with the component, or when its node is switched off.</summary>
    public RoutineHandle Run(IEnumerator<Wait> routine)
    {
        if (Node.ActiveInTree && !IsOver)
            return RoutineTurns.Current.Start(new RunningRoutine(routine, null, this, Segment.Frame, null));
        Log.Warn(Node.Path + ": " + GetType().Name + " is inactive and starts no routine.");
        routine.Dispose();
        return default;
    }
}
