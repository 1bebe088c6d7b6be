namespace Engine;

/// <summary>Holds what is selected and runs the module that turns input into events.</summary>
[Order(frame: -950)]
public class EventSystem : Component
{
    public static EventSystem? Current { get; internal set; }

    /// <summary>In pixels.</summary>
    public float DragThreshold { get; set; } = 10;

    /// <summary>A change tells the old one, then the new one.</summary>
    [NotStored] public Node? Selected { get => throw new NotImplementedException(); set => throw new NotImplementedException(); }
}
