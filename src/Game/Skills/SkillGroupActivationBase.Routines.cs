namespace Varnel.Skills;

public abstract partial class SkillGroupActivationBase
{
    /// <summary>Routines of its skills, which the group advances itself, once a frame; what they wait for doesn't count.</summary>
    public List<IEnumerator<Wait>>? coroutines { get; set; }

    /// <summary>Takes a routine, but none while another one holds the group up.</summary>
    public void AddRoutine(IEnumerator<Wait> routine, bool blocking, byte skillIndex)
    {
        if (lastCoroutineBlocking != 0) return;
        lastCoroutineBlocking = blocking ? (byte)1 : (byte)0;
        (coroutines ??= new(3)).Add(routine);
        LogSkill(skillIndex, SkillDebugFlags.Unsorted, $"Add coroutine {routine} blocking {blocking} ");
    }

    /// <summary>Advances the routines and answers whether none of them holds the group up.</summary>
    public bool UpdateRoutines()
    {
        if (coroutines is not { Count: > 0 } routines) return true;
        int newest = routines.Count - 1;
        for (int i = newest; i >= 0; i--)
        {
            IEnumerator<Wait> routine = routines[i];
            bool goesOn = Advance(routine);
            // The routine has ended the whole group.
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
