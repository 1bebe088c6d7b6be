/*
 * Publishes itself when created; on start it calls SetPanelHandlers, then SetDefaultHandlers.
 */
namespace Game;

public sealed partial class EventHandler : EventHandlerBase
{
    public static EventHandler? instance { get; private set; }

    protected override void OnCreate() => instance = this;

    protected override void OnStart()
    {
        SetPanelHandlers();
        SetDefaultHandlers();
    }
}
