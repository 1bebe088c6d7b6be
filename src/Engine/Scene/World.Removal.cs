namespace Engine;

internal sealed partial class World
{
    private readonly List<(double Due, EngineObject Object)> doomed = [];

    /// <summary>A scene is being left: last callbacks run, and another one must not come in between.</summary>
    public bool IsClearing { get; private set; }

    /// <summary>Removes the object when the frame ends in which its time has come.</summary>
    public void Doom(EngineObject o, float seconds) => doomed.Add((seconds > 0 ? Time.Now + seconds : 0, o));

    public void RunRemovals()
    {
        if (doomed.Count == 0) return;
        // What a removal dooms goes in the same turn.
        for (int i = 0; i < doomed.Count; i++)
        {
            if (!doomed[i].Object.IsRemoved && !Time.Clock.Reached(doomed[i].Due)) continue;
            doomed[i].Object.RemoveNow();
            doomed.RemoveAt(i--);
        }
    }

    /// <summary>
    /// Ends the scene. Persistent nodes stay; one that hangs below a doomed node is taken to the top level first.
    /// </summary>
    public void Clear(bool persistentToo = false)
    {
        IsClearing = true;
        // Nodes that last callbacks make go with the scene too.
        for (int round = 0; round < Node.MostRounds && Roots.Exists(Goes); round++)
        {
            if (!persistentToo)
                foreach (Node root in Roots.FindAll(Goes)) Rescue(root);
            foreach (Node root in Roots.FindAll(Goes))
                if (!root.IsRemoved && Goes(root)) root.RemoveNow();
        }
        IsClearing = false;

        bool Goes(Node root) => persistentToo || !root.OwnPersistence;
    }

    private static void Rescue(Node doomed)
    {
        for (int i = 0; i < doomed.ChildCount;)
        {
            Node child = doomed.Child(i);
            if (child.OwnPersistence) child.SetParent(null);
            else Rescue(child);
            if (child.Parent == doomed) i++;
        }
    }
}
