/*
 * Turns the layers' states and times into values on the nodes. Advance calls Bind first, which
 * ties the plan's targets to nodes, and WritePose last, which lays the layers over one another in
 * pose and writes the result out; in between, a transition that blends has KeepShown record where
 * it starts. One index, the slot, means the same target in targets, bound, pose and written, and
 * in a layer's From and Mixed while it blends.
 */
namespace Engine;

public sealed partial class Animator
{
    private ControllerPlan? plan;
    private TrackTarget[] targets = [];
    private BoundValue[] bound = [];
    private Vector4[] pose = [];
    private bool[] written = [];

    /// <summary>Finds the nodes again after the controller, its clips or the children may have changed.</summary>
    private void Bind()
    {
        ControllerPlan now = Controller!.Plan;
        // NodeSwitchedOff sets plan to null, so even an unchanged plan is then bound again.
        if (ReferenceEquals(now, plan)) return;
        plan = now;
        TrackTarget[] oldTargets = targets;
        BoundValue[] old = bound;
        if (!ReferenceEquals(now.Targets, targets))
        {
            targets = now.Targets;
            bound = new BoundValue[targets.Length];
            pose = new Vector4[targets.Length];
            written = new bool[targets.Length];
            // From and Mixed are numbered by the old slots, so a running blend cannot go on.
            foreach (AnimatorLayer layer in layers) layer.BlendLength = 0;
            // What the new plan no longer moves goes back to its rest.
            for (int i = 0; i < old.Length; i++)
                if (Array.IndexOf(targets, oldTargets[i]) < 0) old[i].Write(old[i].Rest);
        }
        for (int i = 0; i < targets.Length; i++)
        {
            int before = ReferenceEquals(old, bound) ? i : Array.IndexOf(oldTargets, targets[i]);
            BoundValue value = new(Node, targets[i]);
            if (before >= 0) value.KeepRestOf(old[before]);
            bound[i] = value;
        }
    }

    /// <summary>Keeps what is shown now as the beginning of a blend.</summary>
    private void KeepShown(AnimatorLayer layer, int to)
    {
        if (layer.From.Length != bound.Length)
        {
            layer.From = new Vector4[bound.Length];
            layer.Mixed = new bool[bound.Length];
        }
        // Read from the nodes, so a blend that breaks off another starts from the mixture on show.
        for (int i = 0; i < bound.Length; i++) layer.From[i] = bound[i].Read();
        // The first layer writes everything, others only what the clips on both sides of the blend write.
        if (layer == layers[0]) Array.Fill(layer.Mixed, true);
        else if (layer.BlendLength == 0) Array.Clear(layer.Mixed);
        Mark(layer.State.Clip);
        Mark(layer.Rules.States[to].Clip);

        void Mark(int clip)
        {
            if (clip < 0) return;
            foreach (int slot in plan!.Slots[clip]) layer.Mixed[slot] = true;
        }
    }

    private void WritePose()
    {
        Array.Clear(written);
        foreach (AnimatorLayer layer in layers) Lay(layer);
        // Switching nodes calls code, which may bind this animator anew.
        (BoundValue[] to, Vector4[] from, bool[] which) = (bound, pose, written);
        for (int i = 0; i < to.Length; i++)
            if (which[i]) to[i].Write(from[i]);
    }

    private void Lay(AnimatorLayer layer)
    {
        // The step ended a clip and entered a state without one: the clip's last moment is shown
        // once, unblended, as Ended is cleared below.
        bool over = layer.State.Clip < 0 && layer.Ended >= 0;
        int number = over ? layer.Ended : layer.State.Clip;
        layer.Ended = -1;
        Clip? clip = number < 0 ? null : plan!.Clips[number];
        if (layer == layers[0])
        {
            if (clip == null) return;       // everything is left to code
            // Slots without a track in this clip fall back to rest instead of keeping the last
            // state's value.
            for (int i = 0; i < bound.Length; i++) pose[i] = bound[i].Rest;
            Array.Fill(written, true);
        }
        if (clip != null)
        {
            float time = over ? clip.Length : clip.Wrap(layer.Time);
            int[] slots = plan!.Slots[number];
            for (int i = 0; i < slots.Length; i++)
            {
                pose[slots[i]] = bound[slots[i]].Of(clip.Tracks[i], time);
                written[slots[i]] = true;
            }
        }
        if (layer.BlendLength == 0 || over) return;
        // At 0.1 of 0.4 seconds, part is 0.25. In a higher layer, a slot that only the state left
        // behind moves blends toward what a lower layer wrote, if one did.
        float part = layer.BlendTime / layer.BlendLength;
        for (int i = 0; i < bound.Length; i++)
            if (layer.Mixed[i] && written[i]) pose[i] = bound[i].Mix(layer.From[i], pose[i], part);
    }
}
