namespace Varnel.Input;

/// <summary>
/// Has one handler for each action of the interface. Listeners queue their actions; one of them runs when all updates of the frame
/// are through, and the others are dropped. Code can run an action within a call.
/// </summary>
[Order(late: -200)]
public abstract class EventHandlerBase : Component
{
    private const byte MaxEventsPerFrame = 1, Blocked = 255;

    private readonly List<(ID Id, string? Arg, Node? Instance)> eventQueue = new(2);

    /// <summary>What each action does, by its number.</summary>
    protected UIActionHandler?[] handlers { get; } = new UIActionHandler?[(int)ID.LAST];

    /// <summary>Seconds for which clicks are dropped.</summary>
    public float inputPressDelay { get; set; } = 0.75f;
    /// <summary>How many actions have run in this frame; 255 holds back the rest.</summary>
    public byte eventHandledThisFrame { get; set; }

    public void eventReceived(ID id, string? arg) => EventReceivedTarget(id, arg, instance: null);

    public void EventReceivedTarget(ID id, string? arg, Node? instance)
    {
        if (inputPressDelay > 0) return;
        LogEvent("eventReceived id", id, arg, instance);
        eventQueue.Add((id, arg, instance));
    }

    /// <summary>Listeners call this by its name, unless they name another method.</summary>
    public void eventReceivedTarget(ID id, string? arg, Node? instance) => EventReceivedTarget(id, arg, instance);

    /// <summary>Runs the action within the call, whatever else happens in the frame.</summary>
    public void DefaultBehaviour(ID id, string? arg = "", Node? instance = null)
    {
        if ((uint)id >= (uint)handlers.Length) return;
        if (handlers[(int)id] is { } handler)
        {
            LogEvent("handle event id", id, arg, instance);
            if (eventHandledThisFrame < Blocked) eventHandledThisFrame++;
            handler(id, arg, instance);
        }
        if (InputHandler.instance.Live() is InputHandler input) input.inputUsedForFrame = Math.Max(input.inputUsedForFrame, 1);
    }

    /// <summary>Nothing that is queued in this frame runs: what it was meant for may be gone.</summary>
    public void BlockFrameEvents() => eventHandledThisFrame = Blocked;

    /// <summary>What works without any panel.</summary>
    protected void SetDefaultHandlers()
    {
        handlers[(int)ID.None] = static (_, _, _) => { };
        handlers[(int)ID.Button_Back] = static (_, _, _) => Main.instance.Live()?.HandleEscapeButton();
    }

    protected override void OnFrame() => inputPressDelay -= MainBase.unscaledDeltaTime;

    protected override void OnLate()
    {
        try
        {
            // A handler can queue more. Actions without a handler don't count.
            for (int i = 0; i < eventQueue.Count && eventHandledThisFrame < MaxEventsPerFrame; i++)
                DefaultBehaviour(eventQueue[i].Id, eventQueue[i].Arg, eventQueue[i].Instance.Live());
        }
        finally
        {
            eventQueue.Clear();
            eventHandledThisFrame = 0;
        }
    }

    private void LogEvent(string what, ID id, string? arg, Node? instance) => GameLog.Write(this, GameLogLevel.DInputs,
        $"{what} {id} arg {TextUtil.QuoteOrNull(arg)} instance {Tools.getFullPath(instance)} "
        + $"eventHandledThisFrame {eventHandledThisFrame}");

    // Nothing in the game calls this yet.

    public bool HaveHandler(ID id) => (uint)id < (uint)handlers.Length && handlers[(int)id] is not null;
}
