namespace Engine;

/// <summary>Something that happens at a time of a clip: a sound, or a call of a public method on the node or one below it.</summary>
internal sealed record ClipEvent(float Time, string On, string Call, object? Value, AudioClip? Sound)
{
    /// <summary>Empties a list in its order, until a call removes the component that plays the clip.</summary>
    public static void FireAll(List<ClipEvent> due, Component player)
    {
        while (due.Count > 0 && player != null)
        {
            ClipEvent next = due[0];
            due.RemoveAt(0);
            next.Fire(player.Node);
        }
    }

    private void Fire(Node root)
    {
        try
        {
            Node? node = TrackTarget.Find(root, On);
            if (node == null) Log.Warn(root.Path + ": a clip acts on " + On + ", which is not there.");
            else
            {
                if (Sound != null) Play(node, Sound);
                if (Call.Length > 0) Invoke(node);
            }
        }
        catch (Exception e) { Faults.Report(e, root, Call.Length > 0 ? Call : "clip"); }
    }

    private static void Play(Node node, AudioClip sound)
    {
        AudioSource? source = node.Get<AudioSource>();
        if (source == null) source = node.Add<AudioSource>();
        source.PlayOnce(sound);
    }

    /// <summary>Every component that has the method gets the call.</summary>
    private void Invoke(Node node)
    {
        bool done = false;
        for (int i = 0; i < node.Components.Count; i++)
        {
            Component component = node.Components[i];
            if (component.IsRemoved) break;    // by the one before it, with the node
            CallResult result = Value is null ? Calls.Invoke(component, Call) : Calls.Invoke(component, Call, Value);
            done |= result == CallResult.Done;
        }
        if (!done) Log.Warn(node.Path + ": a clip calls " + Call + ", which no component there takes.");
    }
}
