namespace Engine;

/// <summary>Brings pointer events to the components that take them. Pass static lambdas: they allocate nothing.</summary>
public static class UiEvents
{
    /// <summary>To all running components on the node that take the event; false when there are none.</summary>
    public static bool Send<T>(Node? node, PointerEvent e, Action<T, PointerEvent> call) where T : class => throw new NotImplementedException();

    /// <summary>To the nearest node, from this one upwards, that takes the event; it is returned.</summary>
    public static Node? SendUp<T>(Node? node, PointerEvent e, Action<T, PointerEvent> call) where T : class => throw new NotImplementedException();

    /// <summary>The node that <see cref="SendUp"/> would reach.</summary>
    public static Node? HandlerOf<T>(Node? node) where T : class => throw new NotImplementedException();

    /// <summary>The leave and enter calls between what the pointer was over and what it is over now.</summary>
    public static void EnterExit(PointerEvent e, Node? now) => throw new NotImplementedException();
}
