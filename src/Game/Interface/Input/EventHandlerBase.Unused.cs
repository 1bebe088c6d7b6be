// Nothing in the game calls these yet.
namespace Varnel.Input;

public abstract partial class EventHandlerBase
{
    /// <summary>Listeners call it by this name.</summary>
    public void eventReceivedTarget(ID id, string? arg, Node? instance) => EventReceivedTarget(id, arg, instance);

    public bool HaveHandler(ID id) => (uint)id < (uint)handlers.Length && handlers[(int)id] is not null;
}
