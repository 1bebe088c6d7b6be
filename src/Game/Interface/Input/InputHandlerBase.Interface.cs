namespace Varnel.Input;

// The event system reads no input by itself: every pointer event of the interface is sent from here.
public abstract partial class InputHandlerBase
{
    /// <summary>Seconds within which a second press on the same thing counts as a repeated one.</summary>
    private const float RepeatTime = 0.3f;

    /// <summary>Tells the interface of the touch's present phase; true when the touch is over it.</summary>
    private bool DispatchUIPointerEvents(SwipeTouchRecord record)
    {
        if (MainBase.DummyEventSystemInstance.Live() is not EventSystem system || InputActionsBase.current.Live() is not { } actions
            || !actions.DoGraphicsRaycastsForInput(record)) return false;
        if (IsOverDebugWindow(record.currentPos)) return true;

        Tools.GraphicsRaycast(MainBase.ActiveCamera, record.currentPos);
        bool any = Tools.GraphicsRaycast_list.Count > 0;
        UiHit first = any ? Tools.GraphicsRaycast_list[0] : default;
        Tools.GraphicsRaycast_list.Clear();
        PointerEvent pointer = record.pointerEventData ??= new PointerEvent();
        if (!actions.DoGraphicsRaycastsCheckBeforeInputPhaseCheck(record, first.Node)) return false;

        pointer.Position = new Vector2(record.currentPos.X, record.currentPos.Y);
        switch (record.currentPhase)
        {
            case TouchPhase.Began:
                pointer.PressHit = first;
                if (any) BeginPointer(system, pointer, record, first.Node);
                CountPresses(pointer, record, first.Node);
                break;
            case TouchPhase.Moved or TouchPhase.Stationary: MovePointer(system, pointer, record, first.Node); break;
            default:
                // At few frames a second a stroke ends before it was seen to move.
                if (record.FrameDelta != default) DragPointer(system, pointer, record);
                EndPointer(pointer, record, first.Node);
                break;
        }
        return any;
    }

    private static void BeginPointer(EventSystem system, PointerEvent pointer, SwipeTouchRecord record, Node? hit)
    {
        pointer.MayClick = true;
        pointer.PressPosition = pointer.Position;
        pointer.Button = 0;
        if (UiEvents.HandlerOf<ISelect>(hit) != system.Selected) system.Selected = null;
        if (pointer.Entered != hit) UiEvents.EnterExit(pointer, hit);

        pointer.Pressed = UiEvents.SendUp(hit, pointer, UiCalls.Down);
        if (pointer.Pressed != null) record.target = pointer.Pressed;
        else pointer.Pressed = UiEvents.HandlerOf<IPointerClick>(hit);
        pointer.Dragged = UiEvents.HandlerOf<IDrag>(hit);
        UiEvents.Send(pointer.Dragged, pointer, UiCalls.DragReady);
        pointer.RawPressed = hit;
    }

    private void CountPresses(PointerEvent pointer, SwipeTouchRecord record, Node? hit)
    {
        if (hit != dragList.LastSelectedObject)
        {
            pointer.ClickCount = 1;
            dragList.ClickCountLastSelected = 0;
        }
        else if (record.timeCurrent - dragList.TimeLastSelect < RepeatTime) pointer.ClickCount = ++dragList.ClickCountLastSelected;
        else dragList.ClickCountLastSelected = 0;
        dragList.LastSelectedObject = hit;
        dragList.TimeLastSelect = record.timeCurrent;
    }

    private static void MovePointer(EventSystem system, PointerEvent pointer, SwipeTouchRecord record, Node? hit)
    {
        pointer.Delta = -record.FrameDelta;
        UiEvents.EnterExit(pointer, hit);
        DragPointer(system, pointer, record);
    }

    private static void DragPointer(EventSystem system, PointerEvent pointer, SwipeTouchRecord record)
    {
        if (pointer.Dragged == null) return;
        if (!pointer.Dragging && record.DistanceFromStart > system.DragThreshold) UiEvents.BeginDrag(pointer);
        if (pointer.Dragging) UiEvents.Send(pointer.Dragged, pointer, UiCalls.Drag);
    }

    private static void EndPointer(PointerEvent pointer, SwipeTouchRecord record, Node? hit)
    {
        if (pointer.Pressed != null) record.targetUp = pointer.Pressed;
        UiEvents.Release(pointer, hit);
        UiEvents.EnterExit(pointer, now: null);
    }

    /// <summary>
    /// Whatever still counts as pressed or entered is told the end, also when the interface was not asked about the release.
    /// </summary>
    private static void LetGo(SwipeTouchRecord record)
    {
        if (record.pointerEventData is { } pointer) EndPointer(pointer, record, hit: null);
    }

    /// <summary>The debug window lies above everything; minimised it covers the upper right corner.</summary>
    private bool IsOverDebugWindow(Vector3 point) => DebugWindow.instance.Live() is DebugWindow { showGUI: true } window
        && (!window.Minimized || window.lastWidth > screenWidth - point.X && window.lastHeight > screenHeight - point.Y);
}
