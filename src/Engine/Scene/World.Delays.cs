/*
 * Calls component methods by name after a delay. Delay files a call in delays; RunDelays moves
 * those whose time has come to due, sorts them and invokes them one by one. Cancelling searches
 * both lists, so a method that runs can still stop a later call of the same pass.
 */
using System.Reflection;

namespace Engine;

internal sealed partial class World
{
    private readonly List<DelayedCall> delays = [];
    private readonly List<DelayedCall> due = [];
    private long lastDelay;

    /// <summary>
    /// The number settles equal times: of calls 7 and 8, both due at 2.0, 7 runs first. Sort alone
    /// would not keep that order.
    /// </summary>
    private static readonly Comparison<DelayedCall> ByDueTime =
        static (a, b) => a.Due != b.Due ? a.Due.CompareTo(b.Due) : a.Number.CompareTo(b.Number);

    private readonly record struct DelayedCall(double Due, long Number, Component Component, MethodInfo Method);

    public void Delay(Component component, string method, float seconds)
    {
        MainThread.Check();
        if (component.IsRemoved) return;
        if (component.Class.Method(method) is { } found)
        {
            // A negative delay counts as zero.
            delays.Add(new DelayedCall(Time.Now + Math.Max(seconds, 0), ++lastDelay, component, found));
            component.HasDelays = true;
        }
        else Log.Error(component.Node.Path + ": " + component.GetType().Name + " has no method " + method + " without arguments.");
    }

    public void CancelDelay(Component component, string method) =>
        Drop(delay => ReferenceEquals(delay.Component, component) && delay.Method.Name == method);

    private void DropDelays(Component component) => Drop(delay => ReferenceEquals(delay.Component, component));

    private void Drop(Predicate<DelayedCall> which)
    {
        delays.RemoveAll(which);
        due.RemoveAll(which);
    }

    /// <summary>The due calls, oldest due time first; a call asked for meanwhile waits for the next frame.</summary>
    public void RunDelays()
    {
        if (delays.Count == 0) return;
        // Backwards, so that RemoveAt shifts only entries already seen.
        for (int i = delays.Count - 1; i >= 0; i--)
        {
            if (!Time.Clock.Reached(delays[i].Due)) continue;
            due.Add(delays[i]);
            delays.RemoveAt(i);
        }
        due.Sort(ByDueTime);
        // Takes the first entry anew each time, because the invoked method may cancel others and
        // shrink the list.
        while (due.Count > 0)
        {
            DelayedCall next = due[0];
            due.RemoveAt(0);
            if (next.Component.IsRemoved) continue;
            // The method's own exception arrives unwrapped and is reported here, so the remaining
            // calls still get their turn.
            try { next.Method.Invoke(next.Component, BindingFlags.DoNotWrapExceptions, null, null, null); }
            catch (Exception e) { Faults.Report(e, next.Component, next.Method.Name); }
        }
    }
}
