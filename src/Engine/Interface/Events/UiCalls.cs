/*
 * Pairs each event interface with a ready delegate that calls its one method. The type of the
 * delegate also fixes T in UiEvents.Send, SendUp and HandlerOf, so the field that is passed
 * decides which components are looked for: Click finds those that are IPointerClick. Being static
 * and capturing nothing, the delegates are made once, and sending an event creates no new ones.
 */
namespace Engine;

/// <summary>The calls of all events, for <see cref="UiEvents"/>: <c>UiEvents.Send(node, e, UiCalls.Click)</c>.</summary>
public static class UiCalls
{
    /// <summary>
    /// Goes to the node under the pointer first, then to its parents in turn, skipping those
    /// already entered.
    /// </summary>
    public static readonly Action<IPointerEnter, PointerEvent> Enter = static (to, e) => to.OnPointerEnter(e);
    public static readonly Action<IPointerExit, PointerEvent> Exit = static (to, e) => to.OnPointerExit(e);
    public static readonly Action<IPointerDown, PointerEvent> Down = static (to, e) => to.OnPointerDown(e);
    public static readonly Action<IPointerUp, PointerEvent> Up = static (to, e) => to.OnPointerUp(e);
    public static readonly Action<IPointerClick, PointerEvent> Click = static (to, e) => to.OnPointerClick(e);
    public static readonly Action<IDragReady, PointerEvent> DragReady = static (to, e) => to.OnDragReady(e);
    public static readonly Action<IDragBegin, PointerEvent> DragBegin = static (to, e) => to.OnDragBegin(e);
    public static readonly Action<IDrag, PointerEvent> Drag = static (to, e) => to.OnDrag(e);
    public static readonly Action<IDragEnd, PointerEvent> DragEnd = static (to, e) => to.OnDragEnd(e);
    public static readonly Action<IDrop, PointerEvent> Drop = static (to, e) => to.OnDrop(e);
    public static readonly Action<ISelect, PointerEvent> Select = static (to, e) => to.OnSelect(e);
    public static readonly Action<IDeselect, PointerEvent> Deselect = static (to, e) => to.OnDeselect(e);
    public static readonly Action<IUpdateSelected, PointerEvent> UpdateSelected = static (to, e) => to.OnUpdateSelected(e);
}
