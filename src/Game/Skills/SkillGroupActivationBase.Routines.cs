namespace Varnel.Skills;

public abstract partial class SkillGroupActivationBase
{
    /// <summary>Advanced by the group itself, once a frame; what they wait for doesn't count.</summary>
    public List<IEnumerator<Wait>>? coroutines { get; set; }

    /// <summary>Not taken while another one holds the group up.</summary>
    public void AddRoutine(IEnumerator<Wait> routine, bool blocking, byte skillIndex)
    {
        if (lastCoroutineBlocking != 0) return;
        lastCoroutineBlocking = blocking ? (byte)1 : (byte)0;
        (coroutines ??= new(3)).Add(routine);
        LogSkill(skillIndex, SkillDebugFlags.Unsorted, $"Add coroutine {routine} blocking {blocking} ");
    }

    /// <summary>Whether no routine holds the group up.</summary>
    public bool UpdateRoutines()
    {
        if (coroutines is not { Count: > 0 } routines) return true;
        int newest = routines.Count - 1;
        for (int i = newest; i >= 0; i--)
        {
            IEnumerator<Wait> routine = routines[i];
            bool goesOn = Advance(routine);
            // It has ended the whole group.
            if (coroutines != routines) return true;
            if (goesOn) LogGroup(SkillDebugFlags.Unsorted, $"Coroutine ongoing {routine}");
            else
            {
                LogGroup(SkillDebugFlags.Unsorted, $"{(i == newest ? "Blocking coroutine" : "Coroutine")} done {routine}");
                // Only the newest can hold the group up.
                if (i == routines.Count - 1) lastCoroutineBlocking = 0;
                routines.RemoveAt(i);
            }
        }
        return lastCoroutineBlocking == 0;
    }

    internal void DropRoutines()
    {
        coroutines = null;
        lastCoroutineBlocking = 0;
    }

    private bool Advance(IEnumerator<Wait> routine)
    {
        try { return routine.MoveNext(); }
        catch (Exception e)
        {
            GameLog.LogException(GetType(), e);
            return false;
        }
    }
}
