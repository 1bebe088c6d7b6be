namespace Engine;

/// <summary>The scene objects of one host and the turns that their components get in a frame.</summary>
internal sealed partial class World
{
    private readonly CallList frames = new(static c => c.FrameOrder, static c => c.CallFrame(), "OnFrame");
    private readonly CallList lates = new(static c => c.LateOrder, static c => c.CallLate(), "OnLate");
    private readonly CallList guis = new(static _ => 0, static c => c.CallGui(), "OnGui");
    private readonly CallList overlays = new(static _ => 0, static c => { Overlay.Color = Color.White; c.CallOverlay(); }, "OnOverlay");
    private List<Component> unstarted = [];
    private List<Component> starting = [];

    public static World Current { get; set; } = new();

    /// <summary>The top-level nodes, in their order.</summary>
    public List<Node> Roots { get; } = [];

    /// <summary>The light that comes from everywhere in the current scene.</summary>
    public Color Ambient { get; set; } = Color.White;
    public float AmbientIntensity { get; set; } = 1;

    /// <summary>The node of this component was switched off, so what is bound to it ends.</summary>
    public event Action<Component>? SwitchedOff;

    public void Began(Component component)
    {
        Callbacks wants = component.Class.Callbacks;
        if ((wants & Callbacks.Start) != 0 && !component.Started) unstarted.Add(component);
        if ((wants & Callbacks.Frame) != 0) frames.Add(component);
        if ((wants & Callbacks.Late) != 0) lates.Add(component);
        if ((wants & Callbacks.Gui) != 0) guis.Add(component);
        if ((wants & Callbacks.Overlay) != 0) overlays.Add(component);
    }

    public void Ceased(Component component)
    {
        Callbacks wants = component.Class.Callbacks;
        if ((wants & Callbacks.Frame) != 0) frames.Remove(component);
        if ((wants & Callbacks.Late) != 0) lates.Remove(component);
        if ((wants & Callbacks.Gui) != 0) guis.Remove(component);
        if ((wants & Callbacks.Overlay) != 0) overlays.Remove(component);
    }

    public void NodeSwitchedOff(Component component) => SwitchedOff?.Invoke(component);

    /// <summary>The component is being removed: nothing that waits for it may call it any more.</summary>
    public void Forget(Component component)
    {
        if (component.HasDelays) DropDelays(component);
        SwitchedOff?.Invoke(component);
    }

    /// <summary>The first calls, in order of creation; what they bring to life has its first call in the same turn.</summary>
    public void RunStarts()
    {
        while (unstarted.Count > 0)
        {
            (unstarted, starting) = (starting, unstarted);
            starting.Sort(static (a, b) => a.InstanceId.CompareTo(b.InstanceId));
            foreach (Component component in starting)
            {
                if (component.Started || !component.IsRunning) continue;
                component.Started = true;
                try { component.CallStart(); }
                catch (Exception e) { Faults.Report(e, component, "OnStart"); }
            }
            starting.Clear();
        }
    }

    public void RunFrames() => frames.Run();
    public void RunLates() => lates.Run();
    /// <summary>Each component's call follows the given one for it.</summary>
    public void RunGuis(Action<Component> before) => guis.Run(before);
    public void RunOverlays()
    {
        if (Overlay.On) overlays.Run();
        else overlays.Settle();
    }

    /// <summary>Calls every component on active nodes, or on all, once, whether it is switched on or not.</summary>
    public void CallAll(Action<Component> call, string callback, bool inactive = false)
    {
        List<Component> all = ListPool<Component>.Rent();
        foreach (Node root in Roots) root.GetAllBelow(all, inactive);
        foreach (Component component in all)
        {
            if (component.IsRemoved) continue;
            try { call(component); }
            catch (Exception e) { Faults.Report(e, component, callback); }
        }
        ListPool<Component>.Return(all);
    }
}
