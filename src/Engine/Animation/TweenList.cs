/*
 * Keeps the movements packed in the first places of an array. Add appends under a rising number,
 * Cancel only sets a number to 0, and Run steps the rest and lets Close drop the zeros at the end,
 * so that no place shifts while the loop or a call inside it is at work.
 */
namespace Engine;

/// <summary>All movements under way, in the order in which they were started.</summary>
internal sealed class TweenList
{
    private TweenRun[] runs = new TweenRun[20];
    private int count;
    private long last;

    public long Add(TweenRun run)
    {
        MainThread.Check();
        if (count == runs.Length) Array.Resize(ref runs, count * 2);
        run.Id = ++last;
        runs[count++] = run;
        return last;
    }

    public void Cancel(long id)
    {
        if (Find(id) is >= 0 and var at) runs[at].Id = 0;
    }

    public bool IsRunning(long id) => Find(id) >= 0;

    public void Run()
    {
        double now = Time.Now;
        // What the calls at the ends start has its first step in the next frame.
        int until = count;
        for (int i = 0; i < until; i++)
        {
            if (runs[i].Id == 0 || runs[i].Step(now, out bool arrived)) continue;
            // Cleared before the call, so that IsRunning is already false inside it.
            runs[i].Id = 0;
            if (!arrived || runs[i].Done is not { } done) continue;
            try { done(); }
            catch (Exception e) { Log.Exception(e, "the end of a tween"); }
        }
        Close();
    }

    private int Find(long id)
    {
        // Ended runs keep 0 until Close, so 0 must not find one of them.
        if (id != 0)
            for (int i = 0; i < count; i++)
                if (runs[i].Id == id) return i;
        return -1;
    }

    private void Close()
    {
        int to = 0;
        for (int i = 0; i < count; i++)
            if (runs[i].Id != 0) runs[to++] = runs[i];
        // Lets go of the nodes and calls that the freed places still refer to.
        Array.Clear(runs, to, count - to);
        count = to;
    }
}
