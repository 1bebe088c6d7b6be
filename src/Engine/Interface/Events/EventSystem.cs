namespace Engine;

/// <summary>Holds what is selected and runs the module that turns input into events.</summary>
[Order(frame: -950)]
public class EventSystem : Component
{
    private static readonly List<EventSystem> Running = [];

    private readonly PointerEvent own = new();
    private Node? selected;

    /// <summary>The one that began to run last.</summary>
    public static EventSystem? Current => Running.Count > 0 ? Running[^1] : null;

    /// <summary>In pixels.</summary>
    public int DragThreshold { get; set; } = 10;

    /// <summary>A change tells the old one, then the new one.</summary>
    [NotStored]
    public Node? Selected
    {
        get => selected.Live();
        set
        {
            if (selected == value) return;
            Node? old = selected;
            selected = value;
            UiEvents.Send(old, own, UiCalls.Deselect);
            if (selected == value) UiEvents.Send(value, own, UiCalls.Select);
        }
    }

    protected override void OnFrame()
    {
        if (Current != this) return;
        for (int i = 0; i < Node.Components.Count; i++)
        {
            if (Node.Components[i] is not UiModule { IsRunning: true } module
                || !module.IsModuleSupported() || !module.ShouldActivateModule()) continue;
            module.Process();
            return;
        }
    }

    private protected override void RunningChanged(bool running)
    {
        if (running) Running.Add(this);
        else Running.Remove(this);
    }
}
