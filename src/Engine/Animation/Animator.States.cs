namespace Engine;

public sealed partial class Animator
{
    /// <summary>A trigger that a transition has taken; other layers may still take it in the same step.</summary>
    private const double Taken = 2;

    private readonly List<ClipEvent> due = [];
    private bool fresh = true;

    /// <summary>Goes to a state at once, without blending.</summary>
    public void Play(string state, int layer = 0, float normalizedTime = 0)
    {
        MainThread.Check();
        if (!Ready() || layer < 0 || layer >= layers.Length) return;
        AnimatorLayer at = layers[layer];
        int to = at.Rules.IndexOf(Id(state));
        if (to < 0)
        {
            Log.Warn(Node.Path + ": the controller " + Controller.Live()?.Name + " has no state " + state + ".");
            return;
        }
        at.Enter(to);
        at.Time = normalizedTime * LengthOf(at);
        if (normalizedTime > 0) at.Heard = at.Time;
        fresh = true;
    }

    /// <summary>A state without a clip counts as one second long.</summary>
    public AnimatorState State(int layer = 0)
    {
        if (!Ready() || layer < 0 || layer >= layers.Length) return default;
        AnimatorLayer at = layers[layer];
        double length = LengthOf(at), speed = SpeedOf(at);
        return new AnimatorState(at.State.Id, length > 0 ? (float)(at.Time / length) : 1,
            (float)(speed > 0 ? length / speed : length), at.BlendLength > 0);
    }

    /// <summary>Moves on by hand, also several times a frame.</summary>
    public void Advance(float seconds)
    {
        MainThread.Check();
        if (!Ready()) return;
        fresh = false;
        Bind();
        foreach (AnimatorLayer layer in layers) Advance(layer, seconds);
        for (int i = 0; i < values.Length; i++)
            if (values[i] == Taken && rules!.Parameters[i].Kind == ParameterKind.Trigger) values[i] = 0;
        WritePose();
        Tell();
    }

    /// <summary>Its part of a frame: what was played in this frame is shown from its first moment.</summary>
    internal void Turn() => Advance(fresh ? 0 : Unscaled ? Time.UnscaledDelta : Time.Delta);

    private void Advance(AnimatorLayer layer, double seconds)
    {
        Clip? clip = ClipOf(layer);
        double speed = SpeedOf(layer), time = layer.Time + seconds * speed;
        bool over = clip == null || !clip.Loops && time >= clip.Length;
        layer.BlendTime += (float)seconds;
        if (layer.BlendTime >= layer.BlendLength) layer.BlendLength = 0;

        if (Next(layer, over) is { } next)
        {
            // What is left of the step after the clip's end belongs to the next state.
            if (next.AtEnd && clip != null && speed > 0)
            {
                clip.Passed(layer.Heard, clip.Length, due);
                layer.Ended = layer.State.Clip;
                seconds = Math.Min(seconds, (time - clip.Length) / speed);
            }
            Change(layer, next, (float)seconds);
            clip = ClipOf(layer);
            time = seconds * SpeedOf(layer);
        }
        layer.Time = time;
        if (clip != null) clip.Passed(layer.Heard, time, due);
        layer.Heard = time;
    }

    private Transition? Next(AnimatorLayer layer, bool over)
    {
        foreach (Transition transition in layer.Rules.Transitions)
            if (transition.Leaves(layer.Number) && (over || !transition.AtEnd) && Holds(transition.Conditions)) return transition;
        return null;
    }

    private bool Holds(Condition[] conditions)
    {
        foreach (Condition condition in conditions)
            if (!condition.Holds(values[condition.Parameter])) return false;
        return true;
    }

    private void Change(AnimatorLayer layer, Transition transition, float begun)
    {
        foreach (int trigger in transition.Triggers) values[trigger] = Taken;
        bool blends = transition.Blend > begun;
        if (blends) KeepShown(layer, transition.To);
        layer.Enter(transition.To);
        if (!blends) return;
        layer.BlendLength = transition.Blend;
        layer.BlendTime = begun;
    }

    /// <summary>Tells of what has happened when the pose stands; what is called may change or remove the animator.</summary>
    private void Tell()
    {
        ClipEvent.FireAll(due, this);
        // Switched off with its node, it has gone back to its entry and tells of that when the node is on again.
        AnimatorLayer[] all = layers;
        for (int i = 0; i < all.Length && ReferenceEquals(all, layers) && this != null && Node.ActiveInTree; i++)
        {
            if (!all[i].Entered) continue;
            all[i].Entered = false;
            try { all[i].Behaviour?.OnEnter(this, State(i), i); }
            catch (Exception e) { Faults.Report(e, this, all[i].State.Name); }
        }
    }

    private Clip? ClipOf(AnimatorLayer layer) => layer.State.Clip < 0 ? null : Controller!.Plan.Clips[layer.State.Clip];
    private float LengthOf(AnimatorLayer layer) => ClipOf(layer).Live()?.Length ?? 1;

    private double SpeedOf(AnimatorLayer layer) =>
        layer.State.SpeedParameter < 0 ? layer.State.Speed : layer.State.Speed * values[layer.State.SpeedParameter];
}
