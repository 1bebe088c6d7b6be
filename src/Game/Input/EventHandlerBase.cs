namespace Varnel.Input;

/// <summary>Collects the actions of the interface and runs them, one a frame.</summary>
[Order(late: -200)]
public abstract partial class EventHandlerBase : Component
{
    /// <summary>Seconds for which clicks are dropped.</summary>
    public float inputPressDelay { get; set; } = 0.75f;
    /// <summary>255 holds back the rest of the frame's actions.</summary>
    public byte eventHandledThisFrame { get; set; }

    public void eventReceived(ID id, string? arg) => EventReceivedTarget(id, arg, null);
    /// <summary>Listeners call it by this name.</summary>
    public void eventReceivedTarget(ID id, string? arg, Node? instance) => EventReceivedTarget(id, arg, instance);
    public void EventReceivedTarget(ID id, string? arg, Node? instance) => NotYet.Say();
    /// <summary>Runs the action within the call.</summary>
    public void DefaultBehaviour(ID id, string? arg = "", Node? instance = null) => NotYet.Say();
    public bool HaveHandler(ID id) => NotYet.Answer(false);
    public void BlockFrameEvents() => NotYet.Say();
}
