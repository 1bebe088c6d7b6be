namespace Engine;

/// <summary>Brings pointer events to the components that take them. The calls stand ready in <see cref="UiCalls"/>.</summary>
public static class UiEvents
{
    /// <summary>To all running components on the node that take the event; false when there are none.</summary>
    public static bool Send<T>(Node? node, PointerEvent e, Action<T, PointerEvent> call) where T : class
    {
        if (node == null) return false;
        List<Component> takers = ListPool<Component>.Rent();
        for (int i = 0; i < node.Components.Count; i++)
            if (Takes<T>(node.Components[i])) takers.Add(node.Components[i]);
        bool any = takers.Count > 0;
        foreach (Component taker in takers)
        {
            if (!taker.IsRunning) continue;    // switched off by one before it
            try { call((T)(object)taker, e); }
            catch (Exception exception) { Faults.Report(exception, taker, typeof(T).Name); }
        }
        ListPool<Component>.Return(takers);
        return any;
    }

    /// <summary>To the nearest node, from this one upwards, that takes the event; it is returned.</summary>
    public static Node? SendUp<T>(Node? node, PointerEvent e, Action<T, PointerEvent> call) where T : class
    {
        Node? taker = HandlerOf<T>(node);
        Send(taker, e, call);
        return taker;
    }

    /// <summary>The node that <see cref="SendUp"/> would reach.</summary>
    public static Node? HandlerOf<T>(Node? node) where T : class
    {
        for (; node != null; node = node.Parent)
            for (int i = 0; i < node.Components.Count; i++)
                if (Takes<T>(node.Components[i])) return node;
        return null;
    }

    /// <summary>
    /// Tells the nodes that the pointer has left, then those it has come to. A node counts as entered while the pointer
    /// is over anything below it.
    /// </summary>
    public static void EnterExit(PointerEvent e, Node? now)
    {
        List<Node> inside = e.Inside;
        // Whoever forgot what was entered, or lost it, has left everything.
        bool all = e.Entered == null;
        for (int i = 0; i < inside.Count;)
        {
            Node node = inside[i];
            if (!all && node != null && IsAtOrAbove(node, now))
            {
                i++;
                continue;
            }
            inside.RemoveAt(i);
            Send(node, e, UiCalls.Exit);
        }
        e.Entered = now;
        for (Node? node = now; node != null; node = node.Parent)
        {
            if (inside.Contains(node)) continue;
            inside.Add(node);
            Send(node, e, UiCalls.Enter);
        }
    }

    /// <summary>From now on the pointer drags, and presses nothing.</summary>
    public static void BeginDrag(PointerEvent e)
    {
        Send(e.Dragged, e, UiCalls.DragBegin);
        e.Dragging = true;
        TakePress(e);
    }

    /// <summary>What can be dragged takes the press over: whatever was pressed is let go and gets no click.</summary>
    internal static void TakePress(PointerEvent e)
    {
        if (e.Pressed == e.Dragged) return;
        Send(e.Pressed, e, UiCalls.Up);
        e.MayClick = false;
        e.Pressed = e.RawPressed = null;
    }

    /// <summary>Ends the press with a click where it began, or with a drop, and the drag.</summary>
    public static void Release(PointerEvent e, Node? over)
    {
        Send(e.Pressed, e, UiCalls.Up);
        if (e.MayClick && e.Pressed != null && HandlerOf<IPointerClick>(over) == e.Pressed) Send(e.Pressed, e, UiCalls.Click);
        else if (e.Dragging) SendUp(over, e, UiCalls.Drop);
        e.MayClick = false;
        e.Pressed = e.RawPressed = null;
        if (e.Dragging) Send(e.Dragged, e, UiCalls.DragEnd);
        e.Dragging = e.Used = false;
        e.Dragged = null;
    }

    private static bool Takes<T>(Component component) => component is T && component.IsRunning;

    private static bool IsAtOrAbove(Node node, Node? other)
    {
        for (; other != null; other = other.Parent)
            if (other == node) return true;
        return false;
    }
}
